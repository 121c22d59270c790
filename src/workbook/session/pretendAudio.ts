/*
 * Plays no sound: play reports its progress at once, then resolves, or waits while speaker.held is
 * true. Tests steer it through the shared speaker object, whose voice and held are read at each
 * call, and find the loads and stops noted there.
 */
import { pretendClip } from '../voice/pretendClip';
import type { WorkbookAudio, WorkbookProgress } from '../voice/workbookAudio';

export type Report = Partial<WorkbookProgress>;

/** For tests: a speaker that reports what it is told to. Held, it goes on sounding until it is let go or stopped. */
export function pretendAudio(reports?: readonly Report[]) {
  const speaker = { held: false, stops: 0, letGo: () => {}, tell: (_report: Report) => {}, voice: 'warm', loads: [] as string[] };
  const play = (count: number): WorkbookAudio['play'] => (_, signal, onProgress) =>
    new Promise((resolve, reject) => {
      const tell = (report: Report) => onProgress({ playing: true, positionMs: 0, ...report });
      signal.addEventListener('abort', () => reject(new Error('workbook_cancelled')));
      // Without given reports, play(1) tells of recording 0 and play(2) of 0 and 1. A callback
      // that throws here rejects the promise.
      for (const report of reports ?? Array.from({ length: count }, (_, segmentIndex) => ({ segmentIndex }))) tell(report);
      Object.assign(speaker, { letGo: resolve, tell });
      if (!speaker.held) resolve();
    });
  const audio: WorkbookAudio = {
    async loadSaved(text) {
      speaker.loads.push(text);
      return pretendClip(text, { voiceRevision: speaker.voice });
    },
    play: play(1),
    playSequence: (sequence, ...rest) => play(2)(sequence as never, ...rest),
    pause: () => true,
    resume: () => true,
    stop: () => void speaker.stops++,
  };
  return { speaker, audio };
}
