/*
 * Runs openVisit against a service that the test settles by hand, then compares the tickets that
 * were sent, in order.
 */
import { expect, test } from 'vitest';
import { openVisit } from './visitTicket';

/** A service whose answers come when the test says so. */
function visits() {
  const sent: (string | null)[] = [];
  let answer: (value: string | null) => void = () => {};
  const visit = openVisit((ticket) => {
    sent.push(ticket);
    return new Promise((resolve) => (answer = resolve));
  });
  const settle = async (value: string | null) => {
    answer(value);
    // A timer fires after the pending promise callbacks, so the visit has dealt with the answer
    // before the next claim.
    await new Promise((resolve) => setTimeout(resolve));
  };
  return { sent, settle, ...visit };
}

// The first claim has no ticket yet and sends nothing; the next two send one request. The null
// answer leaves the ticket in place for another try, and the counted one uses it up, so the last
// claim is silent.
test('a visit counts once, however often the child turns a page', async () => {
  const { sent, settle, claim } = visits();
  claim();
  await settle('ticket');
  claim();
  claim();
  await settle(null);
  claim();
  await settle('ticket');
  claim();
  expect(sent).toEqual([null, 'ticket', 'ticket']);
});

test('a ticket that comes after the child has left is never used', async () => {
  const { sent, settle, claim, leave } = visits();
  leave();
  await settle('ticket');
  claim();
  expect(sent).toEqual([null]);
});
