/*
 * Generates the message types from the schema anew and compares them, character by character, with
 * the file that is kept.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { messageTypes } from '../../scripts/messages.ts';

const read = (name: string) => readFileSync(new URL(`../../content/proto/${name}`, import.meta.url), 'utf8');

test('the types of the messages are those of the schema; else run `npm run messages`', () => {
  expect(messageTypes(read('merged.proto'))).toBe(read('messages.ts'));
});
