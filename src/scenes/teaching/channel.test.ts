/*
 * Pins down which messages from the page get through the parser and which come back as null.
 */
import { expect, test } from 'vitest';
import { parseTeachingMessage, TEACHING_CHANNEL } from './channel';

/**
 * The message is spread last, so a case can bring its own channel, as `another-page` does.
 */
const said = (message: object) => parseTeachingMessage(JSON.stringify({ channel: TEACHING_CHANNEL, ...message }));

test.each([
  { type: 'ready', more: 'kept' },
  { type: 'beat', beat: 2 },
  { type: 'state', playing: true, time: 3.5 },
  { type: 'selection', index: 4, selected: [] },
  { type: 'selection', index: 0, selected: [0, 3] },
])('the app hears %o', (message) => {
  // Members that the schema doesn't know, such as `more`, must survive.
  expect(said(message)).toEqual({ channel: TEACHING_CHANNEL, ...message });
});

test.each([
  { type: 'beat', beat: '1' },
  { type: 'beat', beat: 3 },
  { type: 'beat', beat: 1.5 },
  { type: 'state', playing: true },
  { type: 'state', playing: true, time: null },
  { type: 'selection', index: -1, selected: [] },
  { type: 'selection', index: 0, selected: [0, 0] },
  { type: 'selection', index: 0, selected: [0, 5] },
  { type: 'selection', index: 0, selected: [0, 1, 2, 3, 4, 0] },
  { type: 'select', index: 0 },
  { type: 'ready', channel: 'another-page' },
])('the app doesn’t hear %o', (message) => {
  // Beats end at 2 and shells at 4, and no shell may be chosen twice.
  expect(said(message)).toBeNull();
});

test('what is no message at all is left alone', () => {
  // `{` fails while parsing, whereas `null` is valid JSON and fails at the schema.
  expect(['', 'ready', '{', 'null', null, undefined, 0].map(parseTeachingMessage)).toEqual(Array(7).fill(null));
});
