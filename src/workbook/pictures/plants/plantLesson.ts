/** No screen shows this yet. A lesson of its own over the plant model: watch the water enter the roots, show them, watch it to the leaf, find the roots again. */
import { PLANT_MODEL_MS } from './waterPath';

export interface PlantLessonState {
  /** Which question is asked: an answer to an older one is dropped. */
  questionEpoch: number;
  /**
   * The usual way is intro, watch, check, watch, transfer, done. Still pictures can put
   * teach-roots before the check.
   */
  phase: 'intro' | 'watch' | 'teach-roots' | 'check' | 'transfer' | 'done';
  elapsed: number;
  paused: boolean;
  /** Still pictures take the place of the moving water. */
  reduced: boolean;
  /**
   * While it is set, further answers are dropped until retry, replay or a new question clears it.
   */
  feedback: null | 'incorrect';
  guidedAttempts: number;
  transferAttempts: number;
  /**
   * Set by a hint, a wrong answer or a replay; nothing here sets it back to false.
   */
  guidedHelp: boolean;
  transferHelp: boolean;
  guidedCorrect: boolean;
  transferCorrect: boolean;
  replays: number;
}

/** Where the water has reached the stem, and the first question comes. */
const atStem = PLANT_MODEL_MS / 3;
/**
 * The picture one millisecond before the end lets the whole way be seen, since reaching the end
 * itself brings the last question.
 */
const stillTimes = [atStem, 2 * atStem, PLANT_MODEL_MS - 1, PLANT_MODEL_MS];
/**
 * A long gap between two ticks moves the water no further than this, so nothing is skipped unseen.
 */
const longestTick = 200;

const beginning: PlantLessonState = {
  questionEpoch: 0,
  phase: 'intro',
  elapsed: 0,
  paused: true,
  reduced: true,
  feedback: null,
  guidedAttempts: 0,
  transferAttempts: 0,
  guidedHelp: false,
  transferHelp: false,
  guidedCorrect: false,
  transferCorrect: false,
  replays: 0,
};

/**
 * Saved values lie over the beginning, but the lesson waits for play. The listener hears of
 * changes, not of this first state.
 */
export function createPlantLesson(listener: (state: PlantLessonState) => void, saved?: PlantLessonState) {
  let state: PlantLessonState = { ...beginning, ...saved, paused: true };
  // The listener gets a copy, so writing to it cannot alter the lesson.
  const change = (part: Partial<PlantLessonState>) => {
    state = { ...state, ...part };
    listener({ ...state });
  };
  const ask = (phase: 'check' | 'transfer', elapsed: number) =>
    change({ phase, elapsed, paused: true, feedback: null, questionEpoch: state.questionEpoch + 1 });
  // Time never runs back here, and it halts at a question: from 3900 a tick of 200 would give
  // 4100, but the check is asked at exactly 4000. After the check elapsed is no longer below
  // atStem, so the question does not come twice.
  const advance = (to: number) => {
    const elapsed = Math.min(PLANT_MODEL_MS, Math.max(state.elapsed, to));
    if (state.elapsed < atStem && elapsed >= atStem) ask('check', atStem);
    else if (elapsed === PLANT_MODEL_MS) ask('transfer', PLANT_MODEL_MS);
    else change({ phase: 'watch', elapsed });
  };
  const watching = () => state.phase === 'intro' || state.phase === 'watch';

  return {
    get state() {
      return { ...state };
    },
    play() {
      if (watching() && state.paused) change({ phase: 'watch', paused: false });
    },
    pause() {
      if (!state.paused) change({ paused: true });
    },
    tick(ms: number) {
      if (state.phase === 'watch' && !state.paused && !state.reduced && Number.isFinite(ms) && ms > 0) advance(state.elapsed + Math.min(longestTick, ms));
    },
    setReduced(reduced: boolean) {
      // The roots are shown with elapsed already at the stem. Going on from there would pass over
      // the first question, so the water starts again from 0.
      const movesAgain = !reduced && state.phase === 'teach-roots';
      change({ reduced, paused: true, ...(movesAgain && { phase: 'watch', elapsed: 0 }) });
    },
    startStillPictures() {
      if (state.reduced && watching() && state.elapsed < atStem) change({ phase: 'teach-roots', elapsed: atStem, paused: true });
    },
    nextPicture() {
      if (!state.reduced) return;
      // Elapsed already stands at the stem, where advance would not ask, so the question is put
      // directly.
      if (state.phase === 'teach-roots') ask('check', state.elapsed);
      else if (watching()) advance(stillTimes.find((time) => time > state.elapsed) ?? PLANT_MODEL_MS);
    },
    answer(part: string, questionEpoch = state.questionEpoch) {
      const { phase, feedback } = state;
      // Without an epoch the answer is taken to be for the question now open.
      if (questionEpoch !== state.questionEpoch || feedback || !['roots', 'stem', 'leaves'].includes(part)) return;
      const right = part === 'roots';
      if (phase === 'check') {
        const guidedAttempts = state.guidedAttempts + 1;
        // A right answer leaves the water paused at the stem until play or the next picture; a
        // wrong one keeps the question and waits for retry.
        change(right ? { guidedAttempts, guidedCorrect: true, phase: 'watch', paused: true } : { guidedAttempts, guidedHelp: true, feedback: 'incorrect' });
      } else if (phase === 'transfer') {
        const transferAttempts = state.transferAttempts + 1;
        change(right ? { transferAttempts, transferCorrect: true, phase: 'done', paused: true } : { transferAttempts, transferHelp: true, feedback: 'incorrect' });
      }
    },
    retry() {
      if (state.feedback) change({ feedback: null, questionEpoch: state.questionEpoch + 1 });
    },
    hint() {
      if (state.phase === 'check') change({ guidedHelp: true });
      if (state.phase === 'transfer') change({ transferHelp: true });
    },
    // Attempts are kept and both results are cleared. With still pictures it stays paused, as
    // ticks would not move it.
    replay() {
      change({
        questionEpoch: state.questionEpoch + 1,
        phase: 'watch',
        elapsed: 0,
        paused: state.reduced,
        feedback: null,
        replays: state.replays + 1,
        guidedHelp: true,
        transferHelp: state.transferHelp || state.phase === 'transfer' || state.phase === 'done',
        guidedCorrect: false,
        transferCorrect: false,
      });
    },
  };
}
