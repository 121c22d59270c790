/*
 * Plays the recordings that belong to the cues of an action. `play` picks a clip, makes room among
 * the voices and hands it to the speaker; if that gives no voice or fails later, a plain audio
 * element takes over. Both kinds of sound are tied to the id of their thing, so `hush` and
 * `fadeOthers` have to deal with both.
 */
import { createSpeaker } from '../../../lib/page/speaker';
import type { Cue } from '../cueScores';

interface Parts {
  /** Recordings by name, as Base64 texts. */
  recordings: Readonly<Record<string, string>>;
  mayHear(): boolean;
  /** From -1 to 1: where a thing stands in the view. */
  side(id: string): number;
}

const voicesAtOnce = 8;
/**
 * Scales the pan: a thing at the right edge sounds at 0.36, not fully right.
 */
const widest = 0.36;
const limiter = { threshold: -7, knee: 6, ratio: 5, attack: 0.005, release: 0.15 };

/** What is heard of the things: short recordings at fixed points of their movements. */
export function createSoundscape({ recordings, mayHear, side }: Parts) {
  const speaker = createSpeaker({ recordings, mayHear, volume: 0.82, softens: limiter, keeps: 48 });
  // Plain players with the id of their thing. Being in this map means that a player may still
  // sound.
  const players = new Map<HTMLAudioElement, string>();

  // Takes go round: with 3 choices, take 4 gives index 1.
  const clipOf = ([, choices]: Cue, take: number) => choices[take % choices.length]!;

  /** Where the audio context fails, a plain player does. */
  function playPlainly(id: string, clip: string, [, , level, span]: Cue) {
    const player = new Audio(`data:audio/mpeg;base64,${recordings[clip]}`);
    const finish = () => {
      if (players.delete(player)) player.pause();
    };
    // Entered before it starts, because starting takes time. A player stopped meanwhile is gone
    // from the map, and is paused as soon as it begins.
    players.set(player, id);
    player.volume = level * 0.78;
    player.onended = finish;
    player.play().then(() => (players.has(player) ? setTimeout(finish, span * 1000) : player.pause()), finish);
  }

  function stopPlayers(belongs: (id: string) => boolean) {
    // `delete` tells whether the player was still there; removing entries while going through a
    // `Map` is allowed.
    for (const [player, id] of players) if (belongs(id) && players.delete(player)) player.pause();
  }

  // Without an id everything falls silent.
  function hush(id?: string) {
    speaker.hush(id);
    stopPlayers((other) => id === undefined || other === id);
  }

  return {
    unlock: speaker.wake,
    hush,
    play(id: string, cue: Cue, take: number) {
      const clip = clipOf(cue, take);
      if (!mayHear() || !recordings[clip]) return;
      const [, , level, span] = cue;
      const sounding = speaker.voices();
      // At the limit the first voice listed gives way to the new one.
      if (sounding.length >= voicesAtOnce) sounding[0]!.stop();
      const asked = performance.now();
      const voice = speaker.play(clip, {
        group: id,
        volume: level,
        pan: side(id) * widest,
        edges: [0.006, 0.043],
        // What begins late joins in where it should be by now.
        part({ from, lasts }) {
          // A delay of up to 25 ms is let pass. After 125 ms `late` is 0.1, so a 0.8 s clip with a
          // span of 0.5 starts 0.1 s further in and lasts 0.4 s.
          const late = Math.max(0, (performance.now() - asked) / 1000 - 0.025);
          const left = Math.min(lasts, span) - late;
          // A rest of 16 ms or less isn't worth starting.
          return { from: from + late, lasts: left > 0.016 ? left : 0 };
        },
        failed: () => playPlainly(id, clip, cue),
      });
      if (!voice) playPlainly(id, clip, cue);
    },
    warm: (cues: readonly Cue[], take: number) => speaker.warm(cues.map((cue) => clipOf(cue, take))),
    fadeOthers(id: string) {
      for (const voice of speaker.voices()) if (voice.group !== id) voice.fade();
      // Plain players have no fade here and stop at once.
      stopPlayers((other) => other !== id);
    },
    suspend() {
      hush();
      speaker.suspend();
    },
  };
}
