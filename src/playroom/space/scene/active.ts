/** Places that never rest: lava, storm and dust are heard all the time, and rise after every touch. */
import type { Surface } from '../../../lib/page/pathArt';
import type { Speaker, Voice } from '../../../lib/page/speaker';
import { PLANET, type Place } from '../land/planets';
import type { SceneStyle } from '../land/styles';
import { rgba } from '../rules/colours';
import { hash } from '../rules/numbers';
import type { Scenery } from './scenery';

type WorldKind = 'lava' | 'storm' | 'dust';

/**
 * The first match wins: a volcano among the layers means lava on whatever planet, and a swirl on
 * Mars would mean storm, not dust. Without a match the place has neither sound nor wind.
 */
export function worldKind({ id, planet }: Place, { layers, features = [] }: SceneStyle): WorldKind | undefined {
  if (layers.some(({ kind }) => kind === 'volcano')) return 'lava';
  if (PLANET[planet]!.type === 'gas' || features.some(({ type }) => type === 'swirl' || type === 'storms' || type === 'hexagon')) return 'storm';
  return planet === 'mars' || id === 'sahara' ? 'dust' : undefined;
}

/**
 * The cutoff of the lowpass filter and the pace of the swelling, both in hertz: 0.19 is one swell
 * in about five seconds, 0.7 one in about 1.4.
 */
const beds = {
  lava: { muffled: 240, breathes: 0.7 },
  storm: { muffled: 850, breathes: 0.19 },
  dust: { muffled: 1500, breathes: 0.19 },
};

const group = 'surroundings';

/** The one sound that goes on as long as a child stays in such a place. */
export function createWorldAudio(speaker: Speaker<never>, kind: WorldKind | undefined) {
  let bed: Voice | undefined;
  return {
    /** Called in every touch, too: the first one opens the speaker. */
    start() {
      // Repeated touches don't pile up sounds: a new bed is made only when there is none, or when
      // the speaker no longer lists the old one.
      if (!kind || (bed && speaker.voices(group).includes(bed))) return;
      const { muffled, breathes } = beds[kind];
      bed = speaker.sound(
        ({ audio, to, noise }) => {
          const wind = new AudioBufferSourceNode(audio, { buffer: noise(), loop: true });
          const breath = new GainNode(audio, { gain: 0.65 });
          wind.connect(new BiquadFilterNode(audio, { type: 'lowpass', frequency: muffled })).connect(breath).connect(to);
          const swing = new OscillatorNode(audio, { frequency: breathes });
          // The swing is added to the gain's own 0.65, so the wind swells between 0.41 and 0.89
          // and never falls silent.
          swing.connect(new GainNode(audio, { gain: 0.24 })).connect(breath.gain);
          const sources: AudioScheduledSourceNode[] = [wind, swing];
          if (kind === 'lava') {
            // Goes past the breathing gain straight to the output, so the hum stays even while the
            // wind swells.
            const deep = new OscillatorNode(audio, { frequency: 44 });
            deep.connect(new GainNode(audio, { gain: 0.2 })).connect(to);
            sources.push(deep);
          }
          for (const source of sources) source.start();
          return sources;
        },
        { group, volume: 0.0001 },
      );
      // The voice is made almost silent and raised only now, so it doesn't burst in.
      bed?.setVolume(0.11, 0.8);
    },
    stop() {
      // The bed is forgotten at once, so a start within the next 800 milliseconds makes a new one
      // while the old one fades and is then stopped.
      const old = bed;
      bed = undefined;
      old?.setVolume(0.0001, 0.12);
      if (old) setTimeout(old.stop, 800);
    },
  };
}

/** Strokes of one width and strength are drawn together. */
const looks = 6;

/**
 * Sorted by strength and cut into six groups, faintest first. With 100 strokes the cuts fall at
 * 16, 33, 50, 66 and 83, as slice drops the fractions, so no stroke is lost or drawn twice.
 */
function streaksOf(count: number, faint: number) {
  const all = Array.from({ length: count }, (_, i) => ({ i, d: 0.3 + hash(i + 7), x: hash(i), y: hash(i + 80), strength: hash(i + 50) })).sort((one, other) => one.strength - other.strength);
  return Array.from({ length: looks }, (_, look) => ({
    opacity: faint + (0.2 * (look + 0.5)) / looks,
    width: 1 + 2 * hash(look),
    streaks: all.slice((look * count) / looks, ((look + 1) * count) / looks),
  }));
}

const driven = {
  dust: { colour: '#efc89e', speed: 90, length: 4, falls: 2, looks: streaksOf(100, 0.18) },
  storm: { colour: '#d7ecff', speed: 260, length: 25, falls: 4, looks: streaksOf(65, 0.1) },
};

/** Wind across the whole window, and dust above the ground. */
export function paintWind(surface: Surface, { app: { vw, vh, calm }, camera: { cx }, t, surge, power }: Scenery, kind: WorldKind | undefined) {
  if (kind !== 'dust' && kind !== 'storm') return;
  const { colour, speed, length, falls, looks: groups } = driven[kind];
  if (kind === 'dust') {
    const veil = surface.createLinearGradient(0, 0.3 * vh, 0, vh);
    veil.addColorStop(0, rgba('#dda06a', 0));
    veil.addColorStop(1, rgba('#dda06a', 0.13 + 0.16 * power));
    surface.fillStyle = veil;
    surface.fillRect(0, 0.3 * vh, vw, 0.7 * vh);
  }
  // A calm page keeps the still veil but gets no moving strokes.
  if (calm) return;
  const wide = 1.4 * vw;
  surface.lineCap = 'round';
  for (const { opacity, width, streaks } of groups) {
    surface.strokeStyle = rgba(colour, opacity);
    surface.lineWidth = kind === 'dust' ? width : 1;
    surface.beginPath();
    for (const { i, d, x: start, y: height } of streaks) {
      // The second remainder brings negative values back into range. In a window 1000 wide, -100
      // becomes 1300 and is drawn at 1100: strokes run from -200 to 1200 and jump back out of
      // sight.
      const x = ((((wide * start + (t + surge) * speed * d - 0.05 * cx) % wide) + wide) % wide) - 0.2 * vw;
      const y = vh * height + 7 * Math.sin(t + i);
      surface.moveTo(x, y);
      surface.lineTo(x + length * d, y - falls);
    }
    surface.stroke();
  }
}
