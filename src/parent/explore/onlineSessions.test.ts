/*
 * Feeds onlineSessions a mixed reply to check which entries count as sessions and which attempts
 * count as independent.
 */
import { expect, test } from 'vitest';
import { onlineSessions } from './onlineSessions';

const right = { validity: 'valid', modality: 'touch', firstValid: true, support: 'independent', correctness: 'correct' };

test('only what a child did alone by hand counts as that, and what is no session is left out', () => {
  // Four of these six are valid, and only the first is by touch, unprompted and right at once;
  // adult help brings even that one to 0.
  const attempts = [right, { ...right, modality: 'voice' }, { ...right, support: 'prompted' }, { ...right, firstValid: false }, { validity: 'invalid' }, null];
  expect(onlineSessions([null, 'one', { attempts }, { sessionId: 'a', attempts }, { sessionId: 'b', attempts, adultAssisted: true }, { sessionId: 'c' }])).toEqual([
    { sessionId: 'a', valid: 4, independent: 1, adultAssisted: false },
    { sessionId: 'b', valid: 4, independent: 0, adultAssisted: true },
    { sessionId: 'c', valid: 0, independent: 0, adultAssisted: false },
  ]);
  expect(onlineSessions({ sessions: [] })).toBeNull();
});
