import { lockUntil } from '../app/waiting.ts';
import { Box } from '../kit/index.ts';

interface Answer {
  readonly name: string;
}

/** For each kind of answer: whether one is awaited, and by whom. No part of any page, so that opening one anew frees nothing. */
const turns = new Map<string, { readonly gate: Box; readonly asker: object }>();

/** A page's way to send a request that other pages send too. Its answers don't say whose they are, so all take turns. */
export class Asker<What> {
  readonly #answer: Answer;
  #what: What | undefined;

  constructor(answer: Answer) {
    this.#answer = answer;
  }

  /** Sends nothing while any page awaits such an answer. `locked` takes no taps until this one has come. */
  ask(what: What, send: () => void, ...locked: readonly Box[]): void {
    if (turns.get(this.#answer.name)?.gate.locked) return;
    const gate = new Box();
    turns.set(this.#answer.name, { gate, asker: this });
    this.#what = what;
    for (const node of [gate, ...locked]) lockUntil(node, this.#answer);
    send();
  }

  /** What was asked for, if the answer that has just come is this page's. */
  answered(): What | undefined {
    const what = turns.get(this.#answer.name)?.asker === this ? this.#what : undefined;
    this.#what = undefined;
    return what;
  }
}
