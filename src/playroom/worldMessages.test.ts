/*
 * Gives raw texts to handleWorldMessage and compares the calls that come out. Each callback is a
 * recorder that writes to one list, so an empty list proves that a message was dropped, and extra
 * calls or arguments fail a test too.
 */
import { expect, test, vi } from 'vitest';
import { handleWorldMessage } from './worldMessages';

/** What the app does about a message. */
function heard(text: string, world: 'space' | 'mechanical' | 'duradovu' = 'space') {
  const calls: unknown[] = [];
  const note = (name: string) => (...given: unknown[]) => void calls.push([name, ...given]);
  handleWorldMessage(text, world, {
    ready: note('ready'), fail: note('fail'), leave: note('leave'), pause: note('pause'), play: note('play'), keepSpace: note('keepSpace'), visit: note('visit'),
    keepScene: note('keepScene'), findRoom: note('findRoom'), keepRoom: note('keepRoom'), keepMute: note('keepMute'), islandOpened: note('islandOpened'), stay: note('stay'),
  });
  return calls;
}

/**
 * The inner value is a string that itself holds JSON, so the message carries JSON within JSON.
 */
const memory = { 'tembari-space-world-v1': '{"found":{},"visited":{"mars":1}}' };

// JSON allows spaces at its end, so the padding changes nothing but the length: 196,608 characters
// pass and one more is dropped. A text of null parses well, but has no type to act on.
test.each([
  ['{"type":"world-ready"}', [['ready']]],
  ['{"type":"exit"}', [['leave']]],
  ['{"type":"world-play"}', [['play']]],
  ['{"type":"world-pause"}', [['pause']]],
  ['{"type":"parent"}', [['visit', '/parent?section=profile']]],
  [JSON.stringify({ type: 'world-memory', value: memory }), [['keepSpace', memory]]],
  ['{"type":"world-memory","value":{"other":"{}"}}', []],
  ['{"type":"loadChunk","key":"3,-2"}', [['findRoom', '3,-2']]],
  ['{"type":"saveChunk","key":"3,-2","value":{"index":5}}', [['keepRoom', '3,-2', { index: 5 }]]],
  ['{"type":"save","scene":{"version":1}}', []],
  ['{"type":"exit"}'.padEnd(196_608), [['leave']]],
  ['{"type":"exit"}'.padEnd(196_609), []],
  ['{"type":"constructor"}', []],
  ['null', []],
  ['not JSON', []],
])('%.60s', (text, answer) => {
  expect(heard(text)).toEqual(answer);
});

// The same text is kept when it comes from space, so here the world alone decides.
test('only Space World keeps what was found in space', () => {
  expect(heard(JSON.stringify({ type: 'world-memory', value: memory }), 'mechanical')).toEqual([]);
});

// The same page may send far longer texts, and its world-play is ignored. Of what it saves, only a
// valid mute gets through.
test.each([
  ['{"type":"world-play"}', []],
  ['{"type":"world-back-handled"}', [['stay']]],
  ['{"type":"glow-island-opened","value":"comet"}', [['islandOpened', 'comet']]],
  ['{"type":"glow-save","value":{"key":"mute","data":"true"}}', [['keepMute', 'true']]],
  ['{"type":"glow-save","value":{"key":"mute","data":"maybe"}}', []],
  ['{"type":"glow-save","value":{"key":"toys","data":"[]"}}', []],
  ['{"type":"glow-save"}', []],
  ['{"type":"exit"}'.padEnd(1_600_000), [['leave']]],
  ['{"type":"exit"}'.padEnd(1_600_001), []],
])('Duradovu: %.60s', (text, answer) => {
  expect(heard(text, 'duradovu')).toEqual(answer);
});

// The value would be a valid mute, so glow-save can fail here only because the world is space.
test.each(['world-back-handled', 'glow-island-opened', 'glow-save'])('%s means nothing elsewhere', (type) => {
  expect(heard(JSON.stringify({ type, value: { key: 'mute', data: 'true' } }))).toEqual([]);
});

// The name becomes plain Error, the line of -3 becomes 0, and the stack is left out of the log.
test('a page that breaks is told of by its place alone', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(heard('{"type":"world-error","value":{"name":"Asha’s error","line":-3,"column":7,"stack":"Asha"}}')).toEqual([['fail']]);
  expect(warn).toHaveBeenCalledExactlyOnceWith('[Tembari world runtime] space Error line=0 column=7');
});
