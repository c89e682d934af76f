/** Holds a feature's records for as long as the player stays logged in, and builds its requests. */
export abstract class Proxy {
  /** An account switch replaces the proxy: whatever it started, timers above all, ends here. */
  onRemove(): void {}
}
