/*
 * Plays the jungle's recordings and a bed of looping, filtered noise through one speaker. A touch
 * has to reach nUnlock first, which wakes the speaker and starts the bed in silence. The regular
 * calls to mix then set its loudness from the river and the weather, while nSound places single
 * sounds by where they lie in the view. What may be heard depends on both the page being active
 * and the mute.
 */
import { jungleSounds } from '../../../../generated/media/jungleSounds';
import { createSpeaker, type Voice } from '../../../lib/page/speaker';
import type { Point } from '../../../lib/page/touch';
import { engine } from './engine';
import { camera } from './jungle';
import { state } from './keeping';

/** The jungle's recordings, each by its name. */
export const N_AUDIO_DATA = jungleSounds;

const together = 6;
/**
 * mix pairs these with the running voices by index, so the order must be the same in both. The
 * second layer grows softer by the river, down to 0.4 of its loudest.
 */
const layers = [
  { hertz: 900, sharpness: 0.6, rate: 0.9, loudest: 0.07, level: (river: number) => river },
  { hertz: 3900, sharpness: 0.7, rate: 0.6, loudest: 0.012, level: (river: number) => 1 - 0.6 * river },
  { hertz: 2600, sharpness: 0.5, rate: 1, loudest: 0.05, level: () => (state.weather === 'rain' || state.weather === 'storm' ? 1 : 0) },
] as const;

export function createSounds(mayPlay: () => boolean) {
  let muted = false;
  const mayHear = () => mayPlay() && !muted;
  const speaker = createSpeaker({ recordings: N_AUDIO_DATA, mayHear, softens: { threshold: -15, knee: 10, ratio: 4, attack: 0.006, release: 0.18 }, keeps: 24 });
  const last = new Map<string, number>();
  let ambience: (Voice | undefined)[] = [];

  const startAmbience = () =>
    layers.map(({ hertz, sharpness, rate }) =>
      speaker.sound(({ audio, to, noise }) => {
        const source = new AudioBufferSourceNode(audio, { buffer: noise(), loop: true, playbackRate: rate });
        source.connect(new BiquadFilterNode(audio, { type: 'bandpass', frequency: hertz, Q: sharpness })).connect(to);
        source.start();
        return [source];
      }, { volume: 0, group: 'ambience' }));

  return {
    nUnlock() {
      speaker.wake();
      // Every touch may come here, so the bed starts only when none of its voices is running;
      // otherwise the layers would pile up.
      if (mayHear() && !speaker.voices('ambience').length) ambience = startAmbience();
    },
    /** "animal:lion" is a lion's voice. What is far away sounds softer, and from its own side. */
    nSound(kind: string, { from, volume = 0.8, rate = 1 }: { from?: Point; volume?: number; rate?: number } = {}) {
      const name = kind.replace('animal:', '');
      const now = performance.now();
      // The same name is not repeated within 160 milliseconds. The -1000 lets a first sound
      // through even just after the page has loaded.
      if (!(name in N_AUDIO_DATA) || now - (last.get(name) ?? -1000) < 160 || speaker.voices().length > together + layers.length) return;
      last.set(name, now);
      const at = from ? engine.nMapPoint(camera, from.x, from.y) : { x: camera.width / 2, y: camera.height / 2 };
      const [across, down] = [(2 * at.x) / camera.width - 1, (2 * at.y) / camera.height - 1];
      // Full loudness up to 0.8 of the way from the middle to an edge, then softer: about 0.89 at
      // distance 1 and 0.19 at distance 2.
      const near = 1 / (1 + Math.max(0, Math.hypot(across, down) - 0.8) ** 2 * 3);
      speaker.play(name, { volume: volume * near, pan: Math.max(-0.8, Math.min(0.8, 0.7 * across)), rate: rate * (0.96 + 0.08 * Math.random()) });
    },
    /** The river can be heard where it is near. */
    mix() {
      // From 1 on the river's line to 0 at 1100 land units away; at 550 it is 0.5.
      const river = Math.max(0, 1 - Math.abs(camera.y - engine.nRiver(camera.x, engine.nRiverRow(camera.y))) / 1100);
      ambience.forEach((voice, index) => voice?.setVolume(layers[index]!.loudest * layers[index]!.level(river), 0.4));
    },
    hush: () => speaker.hush(),
    setMuted(next: boolean) {
      // Lifting the mute starts nothing by itself; the next nUnlock does.
      muted = next;
      if (muted) speaker.hush();
    },
  };
}

export type Sounds = ReturnType<typeof createSounds>;
