/*
 * Drives `createProgressState` with promises that the tests settle by hand, so answers can arrive
 * in any order. They check what the caller receives apart from what `current()` shows, since the
 * two differ when requests overlap, fail or are cancelled.
 */
import { expect, test } from 'vitest';
import type { NurseryProgress } from './progressRecord';
import { createProgressState } from './progressState';

const record = (week: number): NurseryProgress => ({ preview: false, published_weeks: week, records: [] });

/**
 * `request` invokes its callback before its first await, so `calls` has the new entry as soon as
 * `request()` returns, at the index of its turn.
 */
function open() {
  const state = createProgressState('a child');
  const calls: { resolve: (progress: NurseryProgress) => void; reject: (error: Error) => void }[] = [];
  const request = () => state.request(() => new Promise((resolve, reject) => calls.push({ resolve, reject })));
  return { state, calls, request };
}

test('a late answer reaches its caller but not the screen', async () => {
  const { state, calls, request } = open();
  const [save, load] = [request(), request()];
  calls[1]!.resolve(record(2));
  expect(await load).toEqual(record(2));
  // Still loading, because the older save is under way although the newest answer is already
  // shown.
  expect(state.current()).toEqual({ progress: record(2), error: '', loading: true });
  calls[0]!.resolve(record(1));
  expect(await save).toEqual(record(1));
  expect(state.current()).toEqual({ progress: record(2), error: '', loading: false });
});

test('a failure stands beside the last good record, and an older one is not shown', async () => {
  const { state, calls, request } = open();
  const good = request();
  calls[0]!.resolve(record(1));
  await good;
  const [older, newer] = [request(), request()];
  calls[1]!.reject(new Error('older'));
  expect(await older).toBeNull();
  // The older failure gives its caller null, but its message stays hidden behind the newer
  // request.
  expect(state.current().error).toBe('');
  calls[2]!.reject(new Error('No week today.'));
  expect(await newer).toBeNull();
  expect(state.current()).toEqual({ progress: record(1), error: 'No week today.', loading: false });
});

test('a cancelled request says nothing', async () => {
  const { state, calls, request } = open();
  const load = request();
  state.cancel();
  // The answer still arrives after the cancel; the aborted signal makes the state drop it.
  calls[0]!.resolve(record(1));
  expect(await load).toBeNull();
  expect(state.current()).toEqual({ progress: null, error: '', loading: false });
});
