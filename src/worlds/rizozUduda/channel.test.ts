/*
 * Feeds texts to readMathsMessage and checks only whether each is accepted, with values on both
 * sides of the limits.
 */
import { expect, test } from 'vitest';
import { readMathsMessage } from './channel';

const message = (type: string, value: unknown = null, channel = 'tembari-maths-v1') => JSON.stringify({ channel, type, value });

// A bare message may carry an extra value, so the hint with null passes. The hint with 1500
// letters fails on the length of the whole text, which is checked before the JSON is parsed.
test.each([
  ['a finished lesson', message('complete', 50), true],
  ['a lesson that there is not', message('complete', 51), false],
  ['half a lesson', message('complete', 7.5), false],
  ['a lesson as text', message('complete', '3'), false],
  ['a line to say', message('say', 'a'.repeat(239)), true],
  ['a line that is too long', message('say', 'a'.repeat(240)), false],
  ['a miss', message('hint'), true],
  ['something else', message('save'), false],
  ['another channel', message('hint', null, 'tembari-companion-v1'), false],
  ['a message that is too long', message('hint', 'a'.repeat(1500)), false],
  ['no JSON', 'hint', false],
])('%s', (_, text, heard) => expect(readMathsMessage(text) !== null).toBe(heard));
