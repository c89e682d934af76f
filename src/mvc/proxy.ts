/** Holds a feature's records for as long as the player stays logged in, and builds its requests. */
export abstract class Proxy {
  /** Called when an account switch replaces the proxy. It must stop everything that the proxy has started, above all timers. */
  onRemove(): void {}
}
