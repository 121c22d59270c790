/*
 * Plays animal calls out of one recording and limits how they overlap. `latest` holds the last
 * call of each index, with all hatchlings sharing one entry; it drives the pause between repeats,
 * the swap of takes and the fading of the older voice. `stop` empties it, so the next call starts
 * afresh.
 */
import type { Speaker, Voice } from '../../../lib/page/speaker';
import { SPECIES } from '../species';
import { CALL_TIMES } from './callTimes';

interface Call {
  index: number;
  young: boolean;
  pan: number;
  volume: number;
}

const repeatsAfter = 0.42;
const voicesAtOnce = 3;
const group = 'calls';

/** One recording holds two takes of each call. An animal never sounds twice at once; several answer one another. */
export function createCalls(speaker: Speaker<'calls'>) {
  const latest = new Map<number | 'hatchling', { at: number; take: number; voice: Voice | undefined }>();
  return {
    play({ index, young, pan, volume }: Call) {
      const key = young ? 'hatchling' : index;
      const before = latest.get(key);
      const at = speaker.now();
      // Returning before `latest` is written means the pause runs from the last call that went
      // through.
      if (before && at - before.at < repeatsAfter) return;
      const take = before ? 1 - before.take : index % 2;
      before?.voice?.fade();
      const sounding = speaker.voices(group);
      if (sounding.length >= voicesAtOnce) sounding[0]!.fade();

      const [from, lasts] = CALL_TIMES[young ? 'peep' : SPECIES[index]!.call][take]!;
      // Index 3 on take 0: 21 % 16 is 5, so 0.94 × 1.015, about 0.954.
      const rate = (young ? 1.1 : 0.83 + 0.022 * ((7 * index) % 16)) * (take ? 0.99 : 1.015);
      latest.set(key, { at, take, voice: speaker.play('calls', { group, volume, rate, pan: Math.min(0.8, Math.max(-0.8, pan)), part: () => ({ from, lasts }) }) });
    },
    stop() {
      latest.clear();
      speaker.hush(group);
    },
  };
}
