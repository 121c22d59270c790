import { bytesOf, heardPart, type HeardClip } from '../../../lib/page/clips';
import type { soundingLoops } from '../loops';
import { clips, flowing, type Clip } from '../sounds';

interface Parts {
  /** Recordings by name, as Base64 texts. */
  recordings: Readonly<Partial<Record<Clip, string>>>;
  isActive(): boolean;
  /** What should go round at this moment. */
  loops(): ReturnType<typeof soundingLoops>;
}

interface Running {
  clip: Clip;
  level: number;
  gain?: GainNode;
  source?: AudioBufferSourceNode;
}

const shotsAtOnce = 5;
/** A recording that goes round has no beginning of its own: it may be entered anywhere behind its silence. */
const seam = 0.15;

/** What is heard of the house. */
export function createSoundscape({ recordings, isActive, loops }: Parts) {
  let context: AudioContext | undefined;
  let master: GainNode | undefined;
  let muted = false;
  /** Raised by every silence, so that nothing still being decoded sounds after it. */
  let round = 0;
  const decoded = new Map<Clip, Promise<HeardClip>>();
  const running = new Map<string, Running>();
  const shots = new Set<AudioBufferSourceNode>();

  const mayHear = () => !muted && isActive();

  /** Called in every touch and key press: a browser lets nothing sound before. */
  function unlock() {
    if (!mayHear() || !window.AudioContext) return;
    if (!context) {
      context = new AudioContext();
      master = new GainNode(context, { gain: 0.73 });
      master.connect(new DynamicsCompressorNode(context, { threshold: -13, ratio: 5 })).connect(context.destination);
    }
    if (context.state === 'suspended') void context.resume().catch(() => {});
  }

  function read(clip: Clip) {
    const known = decoded.get(clip);
    if (known) return known;
    const reading = context!.decodeAudioData(bytesOf(recordings[clip]!)).then((buffer): HeardClip => (flowing.has(clip) ? { buffer, from: seam, lasts: clips[clip] } : heardPart(buffer)));
    decoded.set(clip, reading);
    reading.catch(() => decoded.delete(clip));
    return reading;
  }

  function start({ buffer, from, lasts }: HeardClip, level: number, goesRound: boolean) {
    const gain = new GainNode(context!, { gain: level });
    const source = new AudioBufferSourceNode(context!, { buffer, loop: goesRound, loopStart: from, loopEnd: from + lasts });
    source.connect(gain).connect(master!);
    source.onended = () => {
      gain.disconnect();
      shots.delete(source);
    };
    if (goesRound) source.start(0, from);
    else source.start(0, from, lasts);
    return { source, gain };
  }

  async function play(clip: Clip, level = 0.72) {
    if (!mayHear() || !context || !recordings[clip]) return;
    const asked = round;
    const heard = await read(clip).catch(() => null);
    if (!heard || asked !== round || !mayHear()) return;
    if (shots.size >= shotsAtOnce) {
      const [oldest] = shots;
      oldest!.stop();
      shots.delete(oldest!);
    }
    const { source, gain } = start(heard, level, false);
    shots.add(source);
    if (!flowing.has(clip)) return;
    // It would break off in full flow.
    const end = context.currentTime + heard.lasts;
    gain.gain.setValueAtTime(level, end - 0.25).linearRampToValueAtTime(0, end);
  }

  function stop(key: string) {
    running.get(key)?.source?.stop();
    running.delete(key);
  }

  async function goRound(key: string, clip: Clip, level: number) {
    const now = running.get(key);
    if (now?.clip === clip) {
      now.level = level;
      now.gain?.gain.setTargetAtTime(level, context!.currentTime, 0.05);
      return;
    }
    stop(key);
    const entry: Running = { clip, level };
    running.set(key, entry);
    const heard = await read(clip).catch(() => null);
    if (running.get(key) !== entry) return;
    if (heard && mayHear()) Object.assign(entry, start(heard, entry.level, true));
    else running.delete(key);
  }

  /** Brings everything that runs, flows or sings in line with the house and with where the child looks. */
  function refresh() {
    if (!context) return;
    const wanted = mayHear() ? loops() : new Map<string, never>();
    for (const key of running.keys()) if (!wanted.has(key)) stop(key);
    for (const [key, { clip, level }] of wanted) if (recordings[clip]) void goRound(key, clip, level);
  }

  function silence() {
    round += 1;
    for (const key of running.keys()) stop(key);
    for (const source of shots) source.stop();
    shots.clear();
  }

  return {
    unlock,
    play: (clip: Clip, level?: number) => void play(clip, level),
    refresh,
    mute(isMuted: boolean) {
      muted = isMuted;
      if (muted) return silence();
      unlock();
      refresh();
    },
    suspend() {
      silence();
      if (context?.state === 'running') void context.suspend().catch(() => {});
    },
    resume() {
      if (context) unlock();
      refresh();
    },
  };
}

export type Soundscape = ReturnType<typeof createSoundscape>;
