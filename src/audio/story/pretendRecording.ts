/*
 * Runs the real story player on a pretend track, without sound or file. An interval moves the
 * position while the track plays; the test moves time with `pass`, reads the state with `now` and
 * reports events with `tell`. Fake timers must be on before `recording` is called, as the interval
 * starts there.
 */
import { vi } from 'vitest';
import { createStoryPlayer, narrationStatus, type Track, type TrackStatus } from './storyPlayer';

/** For tests: a recording, and its player, that run with the test's clock. */
export function recording({ seconds = 20, loads = true, active = (): boolean => true } = {}) {
  const log: string[] = [];
  let report: (status: TrackStatus) => void = () => {};
  let status: TrackStatus = { position: 0, duration: seconds, playing: false, buffering: false, finished: false, interrupted: false, loaded: loads, reset: false };
  const tell = (change: Partial<TrackStatus>) => {
    status = { ...status, ...change };
    report(status);
    // Interruption and reset are moments, not states: they are cleared once reported, so that the
    // next report does not repeat them.
    status = { ...status, interrupted: false, reset: false };
  };
  // Each 10 ms adds 0.01 s whatever the rate, which is only logged. The listener hears nothing of
  // these steps until the last one.
  const clock = setInterval(() => {
    if (!status.playing) return;
    status = { ...status, position: Math.min(seconds, status.position + 0.01) };
    if (status.position >= seconds) tell({ playing: false, finished: true });
  }, 10);
  const track: Track = {
    status: () => status,
    listen: (next) => {
      const before = report;
      report = next;
      return () => (report = before);
    },
    play: (rate) => {
      log.push(`play ${status.position.toFixed(1)} at ${rate}`);
      status = { ...status, playing: true, finished: false };
    },
    pause: () => void (status = { ...status, playing: false }),
    seek: async (position) => void (status = { ...status, position, finished: false }),
    reload: () => log.push('reload'),
    release: () => clearInterval(clock),
  };
  const player = createStoryPlayer({ open: () => track, readySpeaker: async () => {}, appIsActive: active });
  const close = player.open('story.mp3');
  const now = () => [narrationStatus(player.current()), Math.round(player.current().position)];
  return { ...player, close, log, now, tell, pass: (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000) };
}
