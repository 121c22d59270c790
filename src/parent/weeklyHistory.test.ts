import { expect, test, vi } from 'vitest';
import { ApiError } from '../api/ApiError';
import { createWeeklyHistoryClient, parseWeeklyHistory } from './weeklyHistory';

vi.mock('../platform/serviceOrigin', () => ({ serviceOrigin: 'https://api.tembari.example', allowsLocalService: false }));

/**
 * The letter matters: an id of digits alone is the same in upper case, and the case checks below
 * would prove nothing.
 */
const child = '0000000a-0000-4000-9000-000000000001';
const record = { version: 'weekly_history.v1', child_id: child, class_level: 'nursery', completed_count: 0 };

test('asks for the child in lower case and keeps only what the record is made of', async () => {
  const request = vi.fn(async () => ({ ...record, added_later: true }));
  expect(await createWeeklyHistoryClient(request)(child.toUpperCase(), 'nursery')).toEqual(record);
  expect(request).toHaveBeenCalledWith(`/api/learning/weekly/children/${child}/history?class_level=nursery`, expect.objectContaining({ method: 'GET' }));
  await expect(createWeeklyHistoryClient(request)('asha', 'nursery')).rejects.toMatchObject({ code: 'invalid_history_scope' });
  // Still one call: the malformed id was turned down before any request.
  expect(request).toHaveBeenCalledOnce();
});

// Each object row spoils one field of a good record. 2 ** 53 is the first whole number past the
// safe range, and '3' is not converted.
test.each([
  null,
  [record],
  { ...record, version: 'weekly_history.v2' },
  { ...record, child_id: child.toUpperCase() },
  { ...record, class_level: 'lkg' },
  { ...record, completed_count: 2.5 },
  { ...record, completed_count: -1 },
  { ...record, completed_count: '3' },
  { ...record, completed_count: 2 ** 53 },
])('%j is no record of this child and class', (reply) => {
  expect(() => parseWeeklyHistory(reply, child, 'nursery')).toThrow('could not be verified');
});

test('an abort wins over an answer that has arrived', async () => {
  const abort = new AbortController();
  const client = createWeeklyHistoryClient(async () => {
    // The signal fires while the request runs and a valid record still comes back, so only a check
    // after the await can reject it.
    abort.abort();
    return record;
  });
  await expect(client(child, 'nursery', abort.signal)).rejects.toMatchObject({ code: 'cancelled' });
});

test.each([
  [404, 'weekly_history_unavailable'],
  [501, 'weekly_history_unavailable'],
  [500, 'request_failed'],
])('a reply with status %i fails with %s', async (status, code) => {
  // No code is passed, so the 500 row also shows that such an error comes through unchanged.
  const client = createWeeklyHistoryClient(async () => Promise.reject(new ApiError('No.', status)));
  await expect(client(child, 'nursery')).rejects.toMatchObject({ status, code });
});
