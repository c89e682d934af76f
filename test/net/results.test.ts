/*
 * Checks in which order a request, its status and its result may come, and when the asker hears of
 * them. A test is a story in words: `play` turns each word into a call on a fresh `Questions` and
 * logs it together with what follows from it. The log, joined again, has to read like the story.
 */
import { expect, test, vi } from 'vitest';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { Questions } from '../../src/net/Questions.ts';
import type { SocketRequest } from '../../src/net/requests.ts';
import { later } from '../screen.ts';

/** Plays the steps of a script with a request that has a result, and notes when the asker hears of the answer. */
async function play(script: string): Promise<string> {
  const log: string[] = [];
  const questions = new Questions(
    () => true,
    () => log.push('sent'),
  );
  questions.enter();
  const request: SocketRequest = { id: Action.TRADE, placeID: 1 };
  const frame = { id: request.id, params: new Uint8Array([1]) };
  const answer = (code: Code) => questions.answer({ action: Action.TRADE, code, desc: null }, () => log.push('told'));
  const steps: Readonly<Record<string, () => unknown>> = {
    ask: () =>
      void questions.ask(request, frame, { isThere: () => true, wantsMore: true })!.outcome.then((outcome) => {
        // Only outcomes that are plain words, such as `lost` and `left`, go into the log. They
        // arrive through a promise, so they appear only once the step has waited.
        if (typeof outcome === 'string') log.push(outcome);
      }),
    status: () => answer(Code.SUCCESS),
    refusal: () => answer(Code.INVALID_ID),
    result: () => questions.hearResult(Response.TRADE_RESULT),
    news: () => questions.hearResult(Response.TRADE_DATA),
    cut: () => questions.breakOff(),
    login: () => {
      questions.giveUp();
      questions.enter();
    },
    leave: () => questions.leave(),
  };
  for (const step of script.split(' ')) {
    log.push(step);
    steps[step]?.();
    // A step such as `200ms` has no entry in `steps` and only waits. For the others `parseInt`
    // gives NaN, so they wait 0 ms, which lets promises settle before the next word is logged.
    await later(parseInt(step) || 0);
  }
  // Sending has to follow at once on asking. If something came in between, `sent` would stay in
  // the log and the comparison would fail.
  return log.join(' ').replaceAll('ask sent', 'ask');
}

test.each([
  ['the result comes first, as from the local world', 'ask result status told'],
  ['the answer comes first and waits for the result, whatever else comes', 'ask status news 200ms result told'],
  ['a refusal brings nothing', 'ask refusal told'],
  ['two of a kind, results first', 'ask ask result status told result status told'],
  ['two of a kind, answers first', 'ask ask status result told status result told'],
  ['two of a kind, and both answers before both results', 'ask ask status status result told result told'],
  ['two of a kind, and both results before both answers', 'ask ask result result status told status told'],
  ['two of a kind, of which one is refused', 'ask ask refusal told status result told'],
  ['the line breaks in between: the record tells what has become of it', 'ask status cut 5000ms login lost result'],
  ['the player leaves the server in between: the next one hears nothing of it', 'ask status leave left 5000ms result'],
])('%s', async (_, story) => {
  // The story is script and expectation in one. Without its outcomes, `ask refusal told` is played
  // as `ask refusal`, and `play` has to put `told` back in the same place.
  expect(await play(story.replaceAll(/ (told|lost|left)/g, ''))).toBe(story);
});

test('an answer whose result never comes is handed over all the same, and leaves a note', async () => {
  const noted = vi.spyOn(console, 'error').mockReturnValue();
  // Nothing is told after 2900 ms, but it is after 200 ms more, so the wait for a result has to
  // end between these two times.
  expect(await play('ask status 2900ms 200ms')).toBe('ask status 2900ms 200ms told');
  expect(noted).toHaveBeenCalledOnce();
});
