/*
 * Feeds sequences of app states, mixed with opening and closing the voice permission dialog, to
 * the tracker and counts the steps it reports as a return.
 */
import { expect, test } from 'vitest';
import { beginVoicePermissionDialog } from '../../account/voicePermissionDialog';
import { createReturns } from './returns';

// In the last row the first "background" falls under the open question and doesn't count; the
// second comes after the answer, so one return remains. In the third, "inactive" has already
// cleared the departure.
test.each([
  ['from the background', ['background', 'active'], 1],
  ['from under a call', ['inactive', 'active'], 0],
  ['from the background by way of the task list', ['background', 'inactive', 'active'], 0],
  ['from the system’s question', ['ask', 'background', 'answer', 'active'], 0],
  ['from the system’s question, and later from outside', ['ask', 'background', 'active', 'answer', 'background', 'active'], 1],
])('coming back %s', (_, steps, expected) => {
  const returned = createReturns('active');
  let answer = () => {};
  const returns = steps.filter((step) => {
    if (step === 'ask') answer = beginVoicePermissionDialog();
    else if (step === 'answer') answer();
    else return returned(step);
    return false;
  });
  answer();
  expect(returns).toHaveLength(expected);
});
