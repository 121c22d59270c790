/*
 * Checks which texts from the picker's page are accepted as messages.
 */
import { expect, test } from 'vitest';
import { readPickerMessage } from './messages';

/**
 * With three worlds only two can pop, so the steps 0 and 1 are valid and 2 is not. The padded
 * message has 101 characters, one too many.
 */
const ids = ['maths', 'abc', 'draw'];

test.each([
  ['{"type":"pop","value":0}', { type: 'pop', value: 0 }],
  ['{"type":"pop","value":1}', { type: 'pop', value: 1 }],
  ['{"type":"open","value":"abc"}', { type: 'open', value: 'abc' }],
  ['{"type":"pop","value":2}', null],
  ['{"type":"pop","value":0.5}', null],
  ['{"type":"pop","value":"0"}', null],
  ['{"type":"open","value":"space"}', null],
  ['{"type":"close"}', null],
  ['null', null],
  ['open', null],
  [`{"type":"open","value":"abc"}${' '.repeat(72)}`, null],
])('%s', (text, message) => expect(readPickerMessage(text, ids)).toEqual(message));
