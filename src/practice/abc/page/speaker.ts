/*
 * Plays the book's sounds straight through Web Audio. The first wake that may run makes the
 * context and starts to decode the clips; from then on a change of its state starts or stops the
 * tune and tells the book when it can be heard. Decoding takes time, so the tune and the clips
 * check after the wait whether they are still wanted. A silence stops what plays and raises round,
 * by which a sound still waiting knows that it is too late.
 */
import { bytesOf, heardPart, type HeardClip } from '../../../lib/page/clips';
import type { Speaker } from './book';
import { seam, tuneSeconds } from './tune';

interface SpeakerParts {
  /** Recordings by name, as Base64 texts. */
  sounds: Readonly<Record<string, string>>;
  music: string;
  /** Whether anything may sound now. */
  runs(): boolean;
  onAwake(): void;
}

const musicVolume = { first: 0.19, alone: 0.28, underWords: 0.07 };

/** The sounds of the book. A browser may let them be heard only after a touch: until then everything here is silent. */
export function createSpeaker({ sounds, music, runs, onAwake }: SpeakerParts) {
  let context: AudioContext | undefined;
  let round = 0;
  const clips = new Map<string, Promise<HeardClip>>();
  const playing = new Set<AudioBufferSourceNode>();
  let tune: Promise<AudioBuffer> | undefined;
  let musicSource: AudioBufferSourceNode | undefined;
  let musicGain: GainNode | undefined;

  const isAwake = () => context?.state === 'running';

  function wake() {
    // When nothing may run this does nothing at all, not even stop the tune: a caller that pauses
    // needs followMusic for that.
    if (!window.AudioContext || !runs()) return;
    if (!context) {
      context = new AudioContext();
      context.onstatechange = update;
      for (const [key, text] of Object.entries(sounds)) {
        const clip = context.decodeAudioData(bytesOf(text)).then(heardPart);
        // One that cannot be read is never heard; the book goes on.
        clip.catch(() => {});
        clips.set(key, clip);
      }
    }
    if (!isAwake()) void context.resume().catch(() => {});
    update();
  }

  function update() {
    void followMusic();
    if (isAwake() && runs()) onAwake();
  }

  async function followMusic() {
    if (!context || !isAwake() || !runs()) {
      musicSource?.stop();
      musicSource = undefined;
      return;
    }
    // Decoded once; later calls wait for the same promise.
    tune ??= context.decodeAudioData(bytesOf(music));
    const buffer = await tune.catch(() => null);
    // Two calls can wait here together; the first sets musicSource and the second then leaves, so
    // only one tune starts.
    if (!buffer || musicSource || !isAwake() || !runs()) return;
    const source = context.createBufferSource();
    musicSource = source;
    source.buffer = buffer;
    source.loop = true;
    source.loopStart = seam;
    source.loopEnd = seam + tuneSeconds;
    musicGain = context.createGain();
    musicGain.gain.value = musicVolume.first;
    source.connect(musicGain).connect(context.destination);
    source.start(0, seam);
  }

  const fadeMusic = (volume: number, within: number) => {
    // A time constant, not a length: from 0.28 to 0.07 within 0.03, the volume is still about 0.15
    // after 0.03 seconds.
    if (context) musicGain?.gain.setTargetAtTime(volume, context.currentTime, within);
  };

  async function play(key: string, volume: number, begun?: (clip: HeardClip) => void) {
    if (!context || !isAwake()) return;
    const asked = round;
    const clip = await clips.get(key)?.catch(() => null);
    if (!clip || asked !== round || !isAwake() || !runs()) return;
    const source = context.createBufferSource();
    const gain = context.createGain();
    gain.gain.value = volume;
    source.buffer = clip.buffer;
    source.connect(gain).connect(context.destination);
    source.onended = () => {
      playing.delete(source);
      // The end also comes when hush stops the source; by then round has moved on, and hush has
      // set the music itself.
      if (begun && asked === round) fadeMusic(musicVolume.alone, 0.23);
    };
    source.start(0, clip.from, clip.lasts);
    playing.add(source);
    if (!begun) return;
    fadeMusic(musicVolume.underWords, 0.03);
    begun(clip);
  }

  const speaker: Speaker = {
    get isAwake() {
      return isAwake();
    },
    get round() {
      return round;
    },
    now: () => (context?.currentTime ?? 0) * 1000,
    has: (key) => Object.hasOwn(sounds, key),
    say: (key, begun) => void play(key, 0.9, ({ lasts }) => begun(lasts * 1000)),
    play: (key, volume) => void play(key, volume),
    hush() {
      fadeMusic(musicVolume.alone, 0.12);
      round += 1;
      for (const source of playing) source.stop();
      playing.clear();
    },
  };
  return { speaker, wake, followMusic };
}
