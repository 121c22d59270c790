/** Speaks a line sentence by sentence, fetching each while the one before it sounds. */
import { ApiError } from '../../api/ApiError';
import { errorSentence } from '../../lib/errorSentence';
import { lessonSpeechSegments } from './lessonSpeech';
import type { WordTiming } from './wordTiming';

type VoiceSource = 'generated' | 'saved' | 'device' | 'offline';

export interface LessonNarrationState {
  phase: 'idle' | 'loading' | 'speaking' | 'paused' | 'ended' | 'error';
  voiceSource: VoiceSource | null;
  /** The sentence that is being fetched or spoken. */
  text: string;
  words: readonly WordTiming[];
  /** Seconds. */
  position: number;
  duration: number;
  error: string | null;
}

export const emptyLessonNarration = (): LessonNarrationState => ({
  phase: 'idle',
  voiceSource: null,
  text: '',
  words: [],
  position: 0,
  duration: 0,
  error: null,
});

interface SpokenClip {
  text: string;
  words: readonly WordTiming[];
  /** Where the voice comes from, unless it is the service's recording. */
  voiceSource?: VoiceSource;
  generated?: boolean;
}

export type NarrationProgressReport = (position: number, duration: number, playing: boolean, voiceSource?: VoiceSource) => void;

interface Narration<Clip extends SpokenClip> {
  load: (sentence: string, signal: AbortSignal) => Promise<Clip>;
  /** Settles when the clip has been heard to its end. */
  play: (clip: Clip, signal: AbortSignal, onProgress: NarrationProgressReport) => Promise<void>;
  onState: (state: LessonNarrationState) => void;
}

/**
 * Runs one line at a time. `line` holds the AbortController of the current one, and speak, pause
 * and stop each abort it before they report a state of their own.
 */
export function createLessonNarrationController<Clip extends SpokenClip>({ load, play, onState }: Narration<Clip>) {
  let state = emptyLessonNarration();
  let line: AbortController | undefined;

  const report = (change: Partial<LessonNarrationState>) => {
    state = { ...state, ...change };
    onState(state);
  };
  const leave = () => {
    line?.abort();
    line = undefined;
  };

  // Needs at least one sentence, since the first is fetched without a check; speak has already
  // turned an empty list away.
  async function speakSentences(sentences: readonly string[], signal: AbortSignal) {
    const fetch = (sentence: string) => {
      const clip = load(sentence, signal);
      // A failure counts only when the sentence's turn comes.
      clip.catch(() => undefined);
      // The promise of load itself is returned, not the one that catch makes, so a failed fetch
      // still throws at `await next`.
      return clip;
    };
    let next = fetch(sentences[0]!);
    for (const [index, sentence] of sentences.entries()) {
      // voiceSource is left out here, so the source of the sentence before stays in the state
      // until the new clip names its own.
      report({ phase: 'loading', text: sentence, words: [], position: 0, duration: 0, error: null });
      const clip = await next;
      // By now a newer line, a pause or a stop may have reported its state, and a report from this
      // one would overwrite it.
      if (signal.aborted) return;
      const following = sentences[index + 1];
      // One sentence is fetched ahead at most. Of three, the second is asked for when the first
      // has arrived, and the third when the first was heard and the second has arrived.
      if (following !== undefined) next = fetch(following);
      // A source named by the clip wins. Without one, `generated: true` gives 'generated', and
      // false or absent gives 'saved'.
      const { text, words, voiceSource = clip.generated ? 'generated' : 'saved' } = clip;
      report({ text, words, voiceSource });
      await play(clip, signal, (position, duration, playing, source) => {
        if (signal.aborted) return;
        // Progress that isn't playing shows as 'loading'. The spread adds voiceSource when a
        // source is given, so an undefined one can't wipe out the known one.
        report({ phase: playing ? 'speaking' : 'loading', position, duration, ...(source && { voiceSource: source }) });
      });
      if (signal.aborted) return;
    }
  }

  return {
    /** True once the whole line was heard; false when it was empty, failed, or gave way to something else. */
    async speak(text: string): Promise<boolean> {
      leave();
      const current = new AbortController();
      line = current;
      try {
        const sentences = lessonSpeechSegments(text);
        if (!sentences.length) {
          report(emptyLessonNarration());
          return false;
        }
        await speakSentences(sentences, current.signal);
        if (current.signal.aborted) return false;
        report({ phase: 'ended' });
        return true;
      } catch (error) {
        // An abort often surfaces as an error from load or play. Whoever aborted has set the
        // state, so it is not shown as a failure.
        if (current.signal.aborted) return false;
        const { code, status } = error instanceof ApiError ? error : { code: 'playback', status: 0 };
        console.info('[Tembari narration]', JSON.stringify({ event: 'failed', code, status }));
        report({ phase: 'error', error: errorSentence(error, 'The companion voice could not play. Try again.') });
        return false;
      }
    },
    pause() {
      leave();
      // Text and position stay in the state, but the clip itself is aborted: speaking again starts
      // from the first sentence.
      report({ phase: 'paused' });
    },
    stop() {
      leave();
      report(emptyLessonNarration());
    },
  };
}
