/*
 * Plays absences against the learning gate with fake timers, a mocked app state and a stubbed
 * refresh. Each test opens a gate that follows one account record, moves the clock and the app
 * state, then looks at which record counts as stale and whether a refresh was asked for. The app
 * must be active before a gate is created, because the gate reads that state once at creation.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setAppActive } from '../platform/__mocks__/appState';
import type { AccountContext } from './accountContext';
import { createLearningGate } from './learningGate';
import { beginVoicePermissionDialog } from './voicePermissionDialog';

const refresh = vi.fn(async () => {});
/**
 * Each call builds a new context, but passing the same record again does not restart the gate's
 * minute, which hangs on the record's identity.
 */
const contextWith = (account: object, busy = false) => ({ account, ready: true, busy, refresh }) as unknown as AccountContext;
const record = { children: [] };
let stop: () => void;

function openGate() {
  const gate = createLearningGate();
  stop = gate.start();
  gate.follow(contextWith(record), 'asha');
  return gate;
}

beforeEach(() => {
  vi.useFakeTimers();
  refresh.mockClear();
  setAppActive(true);
});
afterEach(() => {
  stop();
  vi.useRealTimers();
});

test('a short absence changes nothing; after a minute the account is checked once the child is back', async () => {
  const gate = openGate();
  vi.advanceTimersByTime(50_000);
  setAppActive(false);
  setAppActive(true);
  expect(gate.staleAccount()).toBeNull();

  // 50 and 10 seconds make exactly 60, and the limit itself already counts as too long.
  vi.advanceTimersByTime(10_000);
  setAppActive(false);
  expect(gate.staleAccount()).toBe(record);
  expect(refresh).not.toHaveBeenCalled();
  setAppActive(true);
  // Lets the finished refresh run its follow-up, which would show a second call if one were still
  // due.
  await vi.advanceTimersByTimeAsync(0);
  expect(refresh).toHaveBeenCalledOnce();
});

test('the check waits for an action that is under way', async () => {
  const gate = openGate();
  gate.follow(contextWith(record, true), 'asha');
  vi.advanceTimersByTime(60_000);
  setAppActive(false);
  setAppActive(true);
  expect(refresh).not.toHaveBeenCalled();
  gate.follow(contextWith(record), 'asha');
  expect(refresh).toHaveBeenCalledOnce();
});

test('the microphone question is no absence, unless the app is still away when it closes', () => {
  const gate = openGate();
  vi.advanceTimersByTime(60_000);
  const close = beginVoicePermissionDialog(new AbortController().signal);
  setAppActive(false);
  setAppActive(true);
  close();
  expect(gate.staleAccount()).toBeNull();

  // Nobody closes this dialog. The gate ignores the app leaving while it is open, so the record
  // can only become stale because the dialog ends by itself within the minute.
  beginVoicePermissionDialog(new AbortController().signal);
  setAppActive(false);
  vi.advanceTimersByTime(60_000);
  expect(gate.staleAccount()).toBe(record);
});
