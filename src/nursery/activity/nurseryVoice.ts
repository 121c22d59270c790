/*
 * Finds the sound for a clip id, plays it, and publishes what is being said as state that a screen
 * can subscribe to. `play` stops the clip before it, and `sayClip` picks a clue sound, a packaged
 * recording or the narration service, in that order. Every attempt has its own abort controller,
 * which is how a late result is told from the current one. Nothing plays until `setActive(true)`
 * has been called.
 */
import type { AudioSource } from 'expo-audio';
import type { FamilyScope } from '../../account/family';
import { createLessonNarrationController, type NarrationProgressReport } from '../../audio/lesson/narrationController';
import { createVoicePlace, type VoicePlace } from '../../audio/lesson/voicePlace';
import type { WordTiming } from '../../audio/lesson/wordTiming';
import { nurseryRecording, NURSERY_RECORDINGS } from '../../audio/packaged/nurseryRecordings';
import { getLessonNarration } from '../../audio/served/lessonNarration';
import { playClip } from '../../audio/speaker/playClip';
import type { NurseryActivity } from '../../content/nursery/activity';
import { nurseryScripts, type NurseryScript } from '../../content/nursery/clips';
import { errorSentence } from '../../lib/errorSentence';
import { createState } from '../../lib/state';

/** Sounds that a child is asked to recognise. */
const soundClues: Readonly<Record<string, AudioSource>> = {
  'nursery-cue-bell': require('../../../assets/sounds/bell.wav'),
  'nursery-cue-clap': require('../../../assets/sounds/clap.wav'),
};

const says = {
  interrupted: 'The recording was interrupted. Tap Hear again.',
  stalled: 'The recording stopped. Tap Hear again.',
  silent: 'Tap Hear again to replay the recording.',
};

export interface NurseryVoiceState {
  /** The clip that was asked for last. */
  id: string;
  /** Its sentence of the moment. */
  text: string;
  /**
   * Empty for packaged recordings, which come without word timings.
   */
  words: readonly WordTiming[];
  playing: boolean;
  error: string;
}

const sound = (source: AudioSource | { prefix: string; data: Uint8Array }, signal: AbortSignal, onProgress: NarrationProgressReport) =>
  playClip({ source, signal, says, stallMs: 20_000, onProgress });

/** Speaks the clips of one activity, one at a time, and only while the child is there to hear them. */
export function createNurseryVoice(activity: NurseryActivity, family: FamilyScope | null) {
  // Scripts are gathered for this one activity, so an id from elsewhere finds no script here.
  const scripts = nurseryScripts([activity]);
  const { current, change: report, subscribe } = createState<NurseryVoiceState>({
    id: '',
    text: '',
    words: [],
    playing: false,
    error: '',
  });
  const place = createVoicePlace();
  let active = false;
  // Stays set after a clip ends by itself and is cleared by `stop`; `playAfterwards` depends on
  // that difference.
  let attempt: AbortController | undefined;
  // The promise of the newest `play`. It turns failures into false, so waiting for it does not
  // throw.
  let latest: Promise<boolean> | undefined;

  /** The service speaks one sentence at a time. */
  async function speakFromService({ text, companion, language }: NurseryScript, signal: AbortSignal) {
    // Only the service needs a profile; clues and packaged recordings play without one.
    if (!family) throw new Error('Choose your learning profile to hear this activity.');
    // The controller reports trouble through `onState`. It is kept here and thrown after `speak`,
    // so that `play` treats it like any other failure.
    let failure: string | null = null;
    const voice = createLessonNarrationController({
      load: (sentence, loading) =>
        getLessonNarration(sentence, companion, language === 'en' ? 'en' : 'hi', { 'X-Tembari-Child': family.child }, loading, {
          audioPolicy: 'saved_first_dynamic',
          authoredAudio: { feature: 'nursery_expansion', contentScope: 'practice', authorizationScope: `${family.owner}/${family.child}` },
        }),
      play: ({ bytes }, playing, onProgress) => sound({ prefix: 'nursery', data: bytes }, playing, onProgress),
      onState({ phase, text: sentence, words, position, duration, error }) {
        // A state that arrives after the abort would overwrite the text of the clip that has taken
        // over.
        if (signal.aborted) return;
        failure = error;
        place.change({ position, duration });
        report({ text: sentence, words, playing: phase === 'speaking' });
      },
    });
    // Links the shared `stop` to this controller, which would otherwise speak on.
    signal.addEventListener('abort', voice.stop);
    await voice.speak(text);
    if (failure) throw new Error(failure);
  }

  async function sayClip(id: string, signal: AbortSignal) {
    const packaged = (source: AudioSource, text: string) => {
      report({ text, words: [] });
      return sound(source, signal, (position, duration, playing) => {
        place.change({ position, duration });
        report({ playing });
      });
    };
    const clue = soundClues[id];
    // The empty text keeps the answer off the screen while the child listens.
    if (clue) return packaged(clue, '');
    const script = scripts.get(id);
    // A recording listed under the id wins. Otherwise one is sought by companion, language and
    // wording, so a packaged sentence is found even when its id is not listed.
    const recording = NURSERY_RECORDINGS[id] ?? (script && nurseryRecording(script.companion, script.language, script.text));
    if (recording) return packaged(recording.source, recording.text);
    if (script) return speakFromService(script, signal);
    throw new Error('This recording is unavailable. You can keep reading and tapping.');
  }

  function stop() {
    // Aborting comes first, while the controller is still at hand. Its clip then ends as unheard
    // and reports nothing more.
    attempt?.abort();
    attempt = undefined;
    if (current().playing) report({ playing: false });
  }

  async function play(id: string): Promise<boolean> {
    stop();
    // Comes after `stop`, so a request made while inactive still silences what was playing.
    if (!active) return false;
    const { signal } = (attempt = new AbortController());
    place.change({ position: 0, duration: 0 });
    report({ id, error: '' });
    try {
      await sayClip(id, signal);
      // A clip that was cut off counts as unheard even when `sayClip` returns without an error.
      if (signal.aborted) return false;
      report({ playing: false });
      return true;
    } catch (error) {
      // An aborted clip is no failure to show: by now the state may belong to its successor.
      if (!signal.aborted) report({ playing: false, error: errorSentence(error, says.silent) });
      return false;
    }
  }

  return {
    current,
    subscribe,
    place: place as VoicePlace,
    // Becoming active again does not resume a clip that was cut off; it has to be asked for anew.
    setActive(now: boolean) {
      active = now;
      if (!now) stop();
    },
    stop,
    /** True once the whole clip was heard. */
    play: (id: string) => (latest = play(id)),
    /** A sound that comes again and again lets everything finish, and is left out when it still rings or something else follows. */
    async playAfterwards(id: string) {
      if (current().playing && current().id === id) return;
      // Suppose an instruction is playing as attempt A when the bell is asked for. If it ends by
      // itself, the attempt is still A and the bell rings. After a `stop` the attempt is
      // undefined, and after another `play` it is a new one, so the bell is left out. Of two cues
      // waiting on A, the first starts a new attempt and the second is dropped.
      const before = attempt;
      await latest;
      if (attempt === before) await (latest = play(id));
    },
  };
}
