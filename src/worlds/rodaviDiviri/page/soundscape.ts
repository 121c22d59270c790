import { bytesOf, heardPart, type HeardClip } from '../../../lib/page/clips';
import type { Cue } from '../cueScores';

interface Parts {
  /** Recordings by name, as Base64 texts. */
  recordings: Readonly<Record<string, string>>;
  mayHear(): boolean;
  /** From -1 to 1: where a thing stands in the view. */
  side(id: string): number;
}

interface Voice {
  id: string;
  element?: HTMLAudioElement;
  source?: AudioBufferSourceNode;
  gain?: GainNode;
  nodes?: readonly AudioNode[];
  timer?: ReturnType<typeof setTimeout>;
  fading?: boolean;
}

const voicesAtOnce = 8;
const clipsKept = 48;
const widest = 0.36;

/** What is heard of the things: short recordings at fixed points of their movements. */
export function createSoundscape({ recordings, mayHear, side }: Parts) {
  let context: AudioContext | undefined;
  let master: GainNode | undefined;
  const clips = new Map<string, Promise<HeardClip | null>>();
  const voices = new Set<Voice>();

  /** Called in every touch and key press: a browser lets nothing sound before. */
  function unlock() {
    if (!mayHear() || !window.AudioContext) return;
    try {
      if (!context) {
        context = new AudioContext({ latencyHint: 'interactive' });
        master = new GainNode(context, { gain: 0.82 });
        master.connect(new DynamicsCompressorNode(context, { threshold: -7, knee: 6, ratio: 5, attack: 0.005, release: 0.15 })).connect(context.destination);
      }
      if (context.state !== 'running') void context.resume().catch(() => {});
    } catch {
      context = undefined;
    }
  }

  /** The clip, ready to play; null when it can't be read, and then the next use tries again. */
  function decoded(key: string) {
    const known = clips.get(key);
    const reading =
      known ??
      context!
        .decodeAudioData(bytesOf(recordings[key]!))
        .then(heardPart)
        .catch(() => {
          clips.delete(key);
          return null;
        });
    clips.delete(key);
    clips.set(key, reading);
    const [oldest] = clips.keys();
    if (clips.size > clipsKept) clips.delete(oldest!);
    return reading;
  }

  const clipOf = ([, choices]: Cue, take: number) => choices[take % choices.length]!;

  function finish(voice: Voice) {
    if (!voices.delete(voice)) return;
    clearTimeout(voice.timer);
    voice.element?.pause();
    voice.source?.stop();
    for (const node of voice.nodes ?? []) node.disconnect();
  }

  function fade(voice: Voice) {
    if (voice.fading) return;
    voice.fading = true;
    if (!voice.gain || !context || !('cancelAndHoldAtTime' in voice.gain.gain)) return finish(voice);
    const now = context.currentTime;
    voice.gain.gain.cancelAndHoldAtTime(now).linearRampToValueAtTime(0, now + 0.045);
    clearTimeout(voice.timer);
    voice.timer = setTimeout(() => finish(voice), 60);
  }

  /** Where the audio context fails, a plain player does. */
  function playPlainly(voice: Voice, key: string, [, , level, span]: Cue) {
    const player = new Audio(`data:audio/mpeg;base64,${recordings[key]}`);
    voice.element = player;
    player.volume = level * 0.78;
    player.onended = () => finish(voice);
    player.play().then(
      () => {
        if (!voices.has(voice)) return player.pause();
        voice.timer = setTimeout(() => finish(voice), span * 1000);
      },
      () => finish(voice),
    );
  }

  async function play(id: string, cue: Cue, take: number) {
    const key = clipOf(cue, take);
    if (!mayHear() || !recordings[key]) return;
    if (voices.size >= voicesAtOnce) finish([...voices][0]!);
    const voice: Voice = { id };
    voices.add(voice);
    const asked = performance.now();
    if (!context) return playPlainly(voice, key, cue);
    if (context.state !== 'running') await context.resume().catch(() => {});
    const clip = await decoded(key);
    if (!voices.has(voice)) return;
    if (!clip) return playPlainly(voice, key, cue);

    const [, , level, span] = cue;
    // What begins late joins in where it should be by now.
    const late = Math.max(0, (performance.now() - asked) / 1000 - 0.025);
    const lasts = Math.min(clip.lasts, span) - late;
    if (lasts <= 0.016) return finish(voice);
    const now = context.currentTime;
    const gain = new GainNode(context, { gain: 0 });
    gain.gain.setValueAtTime(0, now);
    gain.gain.linearRampToValueAtTime(level, now + Math.min(0.006, 0.2 * lasts));
    gain.gain.setValueAtTime(level, now + lasts - Math.min(0.043, 0.22 * lasts));
    gain.gain.linearRampToValueAtTime(0, now + lasts);
    const source = new AudioBufferSourceNode(context, { buffer: clip.buffer });
    const panner = new StereoPannerNode(context, { pan: side(id) * widest });
    source.connect(gain).connect(panner).connect(master!);
    source.onended = () => finish(voice);
    Object.assign(voice, { source, gain, nodes: [source, gain, panner] });
    source.start(now, clip.from + late, lasts);
  }

  const hush = (id?: string) => [...voices].filter((voice) => id === undefined || voice.id === id).forEach(finish);

  return {
    unlock,
    hush,
    play: (id: string, cue: Cue, take: number) => void play(id, cue, take),
    warm(cues: readonly Cue[], take: number) {
      if (!context || !mayHear()) return;
      for (const cue of cues) if (recordings[clipOf(cue, take)]) void decoded(clipOf(cue, take));
    },
    fadeOthers: (id: string) => [...voices].filter((voice) => voice.id !== id).forEach(fade),
    suspend() {
      hush();
      if (context?.state === 'running') void context.suspend().catch(() => {});
    },
  };
}
