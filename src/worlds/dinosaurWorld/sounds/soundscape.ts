/*
 * Turns requests for sound into animal calls, foley or gesture tones, above a bed of looping noise
 * in three filtered layers. The first request that may be heard builds the bed at volume 0; `mix`
 * then sets its levels from where the eye looks, and has to be called again whenever they should
 * follow. `suspend` drops the bed, and the next request builds a new one.
 */
import { clamp } from '../../../lib/clamp';
import { createSpeaker, type Voice } from '../../../lib/page/speaker';
import { distance, type Point } from '../land/bounds';
import { VENT } from '../land/ridge';
import { wetness } from '../land/wetness';
import type { Eye, Senses } from '../rules/world';
import { createCalls } from './calls';
import { createFoley, type FoleyName } from './foley';
import { drips, gestureParts, type Gesture } from './gestures';

interface Parts {
  recording: string;
  eye: Eye;
  /** Not muted, in the foreground and seen. */
  mayHear(): boolean;
  /** Frames are drawn, too: no guide covers the land. */
  mayCall(): boolean;
}

/**
 * All three loop noise: `rate` is its playback speed, `hertz` and `Q` shape the band that passes.
 * Each name is also a key of the levels from `ambienceAt`.
 */
const layers = [
  { name: 'river', rate: 0.91, hertz: 970, Q: 0.65, settles: 0.24 },
  { name: 'leaves', rate: 0.67, hertz: 480, Q: 0.86, settles: 0.24 },
  { name: 'ridge', rate: 0.43, hertz: 138, Q: 0.75, settles: 0.4 },
] as const;

/** How loud river, leaves and volcano are where the child looks. */
function ambienceAt({ x, y }: Point, time: number) {
  // A higher value softens the river and lifts the leaves: at 5 they stand at 0.25 and 0.45 before
  // sway and scaling. Neither drops below 0.14.
  const shore = wetness(x, y);
  const wind = 0.8 + 0.2 * Math.sin(0.39 * time + 0.0008 * x);
  const current = 0.91 + 0.09 * Math.sin(0.53 * time + 0.001 * y);
  // Reaches 0 at 510 units from the vent. It is squared below, so halfway there only a quarter of
  // the full level is left.
  const ridge = clamp(1 - distance({ x, y }, VENT) / 510, 0, 1);
  return {
    river: clamp(1.45 - 0.24 * shore, 0.14, 1) * current * 0.085,
    leaves: clamp(0.09 * shore, 0.14, 0.72) * wind * 0.037,
    ridge: ridge * ridge * 0.082,
  };
}

/** Everything that is heard. */
export function createSoundscape({ recording, eye, mayHear, mayCall }: Parts) {
  const speaker = createSpeaker({ recordings: { calls: recording }, mayHear, softens: { threshold: -15, knee: 10, ratio: 4, attack: 0.006, release: 0.18 } });
  const { wake, isAwake, strike } = speaker;
  const calls = createCalls(speaker);
  const foley = createFoley(speaker);
  // Empty means not started: both `sound` and `needsTouch` go by this.
  let ambience: readonly { voice: Voice | undefined; layer: (typeof layers)[number] }[] = [];
  let greeted = false;

  function startAmbience() {
    ambience = layers.map((layer) => {
      const voice = speaker.sound(
        ({ audio, to, noise }) => {
          const source = new AudioBufferSourceNode(audio, { buffer: noise(), loop: true, playbackRate: layer.rate });
          source.connect(new BiquadFilterNode(audio, { type: 'bandpass', frequency: layer.hertz, Q: layer.Q })).connect(to);
          source.start();
          return [source];
        },
        { volume: 0 },
      );
      return { voice, layer };
    });
    // `greeted` outlives `suspend`, so a rebuilt bed brings neither the drips nor the warming
    // again.
    if (greeted) return;
    greeted = true;
    strike(drips);
    speaker.warm(['calls']);
  }

  return {
    sound(...[kind, index = 0, origin, { strength, pitch, gain = 0.87 } = {}]: Parameters<Senses['sound']>) {
      if (!mayHear()) return;
      wake();
      if (!ambience.length) startAmbience();
      if (kind === 'ambience') return;
      // 0 is the middle of the view and ±1 its edges. At scale 2 and width 800, 100 units to the
      // right give 0.5.
      const across = origin ? ((origin.x - eye.x) * eye.scale) / (eye.width / 2) : 0;
      const down = origin ? ((origin.y - eye.y) * eye.scale) / (eye.height / 2) : 0;
      if (kind === 'call' || kind === 'hatchling') {
        // Full until halfway to the edge; at the edge it is 0.8 × gain, and it never sinks below
        // 0.25 × gain.
        const volume = Math.max(0.25, 1 - 0.4 * Math.max(0, Math.abs(across) - 0.5)) * gain;
        if (mayCall()) calls.play({ index, young: kind === 'hatchling', pan: across, volume });
      } else if (kind.startsWith('fx/')) {
        // Fades with distance in both directions: 1.35 from the middle leaves 0.48, and about 2.27
        // leaves nothing.
        const near = Math.max(0, 1 - 0.52 * Math.max(0, Math.hypot(across, down) - 0.35));
        foley.play(kind.slice(3) as FoleyName, { strength, pitch, pan: across, gain: near });
      } else strike(gestureParts(kind as Gesture, index));
    },
    /** The first touch opens the sound, and a touch after a pause resumes it. */
    needsTouch: () => !ambience.length || !isAwake(),
    mix(running: boolean) {
      if (!isAwake()) return;
      const levels = ambienceAt(eye, speaker.now());
      for (const { voice, layer } of ambience) voice?.setVolume(running ? levels[layer.name] : 0, layer.settles);
    },
    hushCalls: calls.stop,
    suspend() {
      calls.stop();
      speaker.suspend();
      ambience = [];
    },
  };
}
