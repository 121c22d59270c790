/*
 * Drives whole workbook sessions against the pretend speaker and checks the evidence, the phase
 * and what is published. Most tests write a child's moves as a short script of words, which begin
 * turns into controller calls one after the other. Where speech has to be caught midway, the
 * speaker is held, the call is left unawaited and the test polls until the phase is 'speaking'.
 */
import { expect, test } from 'vitest';
import { workbookInteraction } from '../../content/workbook/specs';
import { stepsForActivity } from '../../content/workbook/steps';
import type { WorkbookAnswer } from '../answers/answer';
import { workbookSurface } from '../answers/surface';
import type { WorkbookSessionState } from './evidence';
import { pretendAudio, type Report } from './pretendAudio';
import { createWorkbookSession, type WorkbookSessionOptions } from './workbookSession';

/**
 * Given reports replace the speaker's own for everything this session plays, the question
 * included. The options are spread last, so a test can swap the surface, the permission or the
 * starting state.
 */
function begin(activityId: string, options: Partial<WorkbookSessionOptions> = {}, reports?: readonly Report[]) {
  const { speaker, audio } = pretendAudio(reports);
  const published: WorkbookSessionState[] = [];
  const session = createWorkbookSession({
    activityId,
    language: 'en',
    companion: 'pelu',
    authorized: () => true,
    surface: workbookSurface(activityId),
    audio,
    publish: (state) => published.push(state),
    ...options,
  });
  const entry = () => session.state.evidence[session.state.stepIndex]!;
  // Builds an answer for the step the session is on at that moment, so the same word fits any step
  // of a script. A wrong one takes, for each part, the first choice that isn't among the correct
  // ones.
  const answer = (right: boolean): WorkbookAnswer => {
    const { kind, parts } = workbookInteraction(stepsForActivity(activityId)[session.state.stepIndex]!);
    if (kind === 'plant') return { part: right ? 'roots' : 'leaves' };
    return { values: Object.fromEntries(parts.map(({ id, correct, choices }) => [id, right ? correct : [choices.find((one) => !correct.includes(one.id))!.id]])) };
  };
  const moves = {
    hear: () => session.start(),
    hint: () => session.hint(),
    model: () => session.showModel(),
    feedback: () => session.feedback(),
    right: () => session.respond(answer(true)),
    wrong: () => session.respond(answer(false)),
    unclear: () => session.respond({}),
    retry: () => session.retry(),
    next: () => session.next(),
    skip: () => session.skip(),
    adult: () => session.adultHelp(),
    companion: () => session.companionHelp(),
  };
  return {
    session,
    speaker,
    audio,
    published,
    entry,
    async do(script: string) {
      // Each move is awaited, so speech has ended before the next move. A script would therefore
      // hang on a held speaker.
      for (const move of script.split(' ')) await moves[move as keyof typeof moves]();
    },
  };
}

/** A scored step, and one whose answers are only a guess. */
const scored = 'NUR01';
/**
 * On this one, 'right' and 'wrong' both end as unscored.
 */
const guessed = 'PL01';

// Each row plays a script on the first step and reads the evidence it leaves. Moves that aren't
// allowed leave no trace: 'right' before the question is heard stays 'N unobserved', and 'retry'
// after a target leaves the answer locked, so the 'wrong' after it isn't counted.
test.each([
  ['hear right', scored, 'I target'],
  ['right', scored, 'N unobserved'],
  ['hear right wrong', scored, 'I target'],
  ['hear right retry wrong', scored, 'I target'],
  ['hear hint right', scored, 'H1 target after hint'],
  ['hear model hint right', scored, 'M target after model, hint, taught'],
  ['hear wrong feedback retry right', scored, 'M target after feedback, taught'],
  ['hear wrong retry right', scored, 'I target'],
  ['hear wrong', scored, 'N not_yet'],
  ['hear unclear', scored, 'U uncertain'],
  ['hear unclear retry right', scored, 'I target'],
  ['hear hint unclear', scored, 'H1 uncertain after hint'],
  ['adult hear right', scored, 'A target'],
  ['hear right adult', scored, 'A target'],
  ['hear companion right', scored, 'H1 target'],
  ['hear right companion', scored, 'I target'],
  ['hear right hint feedback', scored, 'I target after hint, feedback (too late: hint, feedback)'],
  ['hear wrong', guessed, 'Unscored unscored'],
  ['hear wrong retry right feedback', guessed, 'Unscored unscored after feedback (too late: feedback)'],
  ['hear unclear', guessed, 'U uncertain'],
])('%s in %s: %s', async (script, activityId, expected) => {
  const journey = begin(activityId);
  await journey.do(script);
  const { code, result, helpDelivered, postResponseTeaching, earlierTeaching } = journey.entry();
  const help = helpDelivered.length ? ` after ${helpDelivered.join(', ')}` : '';
  const late = postResponseTeaching ? ` (too late: ${postResponseTeaching.join(', ')})` : '';
  expect(`${code} ${result}${help}${earlierTeaching ? ', taught' : ''}${late}`).toBe(expected);
});

// An index that stays at 0 means next was refused: nothing was answered and no model heard, or a
// guess still lacks its explanation. Finishing keeps the last index, so three skips end at '2
// finished' and what follows is ignored.
test.each([
  ['hear next', scored, '0 answer'],
  ['hear right next', scored, '1 idle'],
  ['hear wrong next', scored, '1 idle'],
  ['model next', scored, '1 idle'],
  ['hear right next', guessed, '0 answer'],
  ['hear right feedback next', guessed, '1 idle'],
  ['skip skip', scored, '2 idle'],
  ['skip skip hear right next', scored, '2 finished'],
  ['skip skip skip hear skip', scored, '2 finished'],
])('%s in %s ends at %s', async (script, activityId, expected) => {
  const { do: run, session } = begin(activityId);
  await run(script);
  expect(`${session.state.stepIndex} ${session.state.phase}`).toBe(expected);
});

test('a skipped step keeps what was shown on it, and has nothing to show without an attempt', async () => {
  const { do: run, session } = begin(scored);
  await run('hear wrong skip hear hint skip');
  // The first step had an attempt, so its not_yet survives the skip. The second had only a hint,
  // which had made its code H1; skipping without an attempt sets it back to N.
  expect(session.state.evidence.map(({ code, result }) => `${code} ${result}`)).toEqual(['N not_yet', 'N unobserved', 'N unobserved']);
  await run('hear right');
  // A hint on an earlier step is no teaching, so this stays false.
  expect(session.state.evidence[2]).toMatchObject({ code: 'I', earlierTeaching: false });
});

const first = { segmentIndex: 0 };

/** What the speaker reports, and what comes of it after a wrong answer's feedback of two recordings. */
test.each<[string, Report[], string | null]>([
  ['both are heard', [first, { segmentIndex: 0, positionMs: 90 }, { segmentIndex: 1 }], null],
  ['nothing sounds', [], 'workbook_playback_not_started'],
  ['it only loads', [{ playing: false }], 'workbook_playback_not_started'],
  ['the second stays silent', [first], 'workbook_playback_not_started'],
  ['the second comes first', [{ segmentIndex: 1 }], 'workbook_sequence_order_unverified'],
  ['it goes back', [first, { segmentIndex: 1 }, first], 'workbook_sequence_order_unverified'],
  ['there is no such recording', [{ segmentIndex: 2 }], 'workbook_sequence_invalid_progress'],
  ['no place is known', [{ positionMs: NaN }], 'workbook_sequence_invalid_progress'],
])('of two recordings, %s', async (_, reports, error) => {
  // The question and the wrong answer come from a session with an ordinary speaker, since the odd
  // reports would spoil the question too. Its state, locked with not_yet, is handed on, and only
  // the feedback meets the reports.
  const initial = begin(scored);
  await initial.do('hear wrong');
  const { do: run, session } = begin(scored, { initial: initial.session.state }, reports);
  await run('feedback');
  expect(session.state).toMatchObject({ phase: error ? 'error' : 'answer', error });
});

test('a kind word is no help yet; the hint after it is', async () => {
  const { do: run, session, speaker, entry } = begin(scored);
  await run('hear wrong');
  speaker.held = true;
  // Not awaited, because a held speaker doesn't let the call end.
  void session.feedback();
  await expect.poll(() => session.state.phase).toBe('speaking');
  const { spokenText, speakingContentRole } = session.state;
  expect(speakingContentRole).toBe('hint');
  expect(spokenText).toMatch(/^Let’s look again\. ./);
  // The sentence now heard is a hint, yet it belongs to the feedback. The evidence notes the role
  // that was asked for, so the code is M and not H1.
  expect(entry()).toMatchObject({ code: 'M', helpDelivered: ['feedback'] });
});

test('another voice is refused, and the same one is welcome again', async () => {
  const { do: run, session, speaker } = begin(scored);
  await run('hear');
  speaker.voice = 'cold';
  await run('hint');
  // The question had been heard in the first voice, and the failure doesn't take that back.
  expect(session.state).toMatchObject({ phase: 'error', error: 'workbook_sequence_voice_mismatch', promptHeard: true });
  speaker.voice = 'warm';
  // The refused voice didn't replace the first one, so a clip in the first voice passes again,
  // straight from the error phase.
  await run('hint');
  expect(session.state.phase).toBe('answer');
});

test('speech can be paused; whoever stops it hears no more of it', async () => {
  const { session, speaker, published } = begin(scored);
  speaker.held = true;
  void session.start();
  await expect.poll(() => session.state.phase).toBe('speaking');
  await session.pause();
  // A report that arrives during the pause is dropped, so the position stays at 0 and the phase
  // doesn't jump back to speaking.
  speaker.tell({ positionMs: 900 });
  expect(session.state).toMatchObject({ phase: 'paused', mediaPositionMs: 0 });
  await session.resume();
  speaker.tell({ positionMs: 900 });
  expect(session.state).toMatchObject({ phase: 'speaking', mediaPositionMs: 900 });

  session.suspendForHelp();
  // The question was cut off, so it has to be heard again before an answer counts.
  expect(session.state).toMatchObject({ phase: 'idle', promptHeard: false, spokenText: null });
  const { length } = published;
  speaker.tell({ positionMs: 1000 });
  speaker.letGo();
  // Gives the rejected play time to run to its end; nothing may be published by it.
  await new Promise((resolve) => setTimeout(resolve));
  expect(published).toHaveLength(length);
});

test('speech that ends while a pause is on its way leaves the child free to answer', async () => {
  const { session, speaker, audio } = begin(scored);
  speaker.held = true;
  let paused = (_paused: boolean) => {};
  // Keeps the pause unanswered until the test calls paused, so the speech can end first.
  audio.pause = () => new Promise((resolve) => (paused = resolve));
  const spoken = session.start();
  await expect.poll(() => session.state.phase).toBe('speaking');
  const pausing = session.pause();
  speaker.letGo();
  await spoken;
  // The speech has ended by now, so this late yes must not turn 'answer' into 'paused'.
  paused(true);
  await pausing;
  expect(session.state.phase).toBe('answer');
});

test('a tap that was meant for an earlier answer does nothing', async () => {
  const { do: run, session } = begin(scored);
  await run('hear wrong retry');
  const { responseEpoch } = session.state;
  // The retry raised the epoch from 0 to 1, so these three carry 0 and are turned away.
  session.respond({}, responseEpoch - 1);
  session.next(responseEpoch - 1);
  session.skip(responseEpoch - 1);
  expect(session.state).toMatchObject({ stepIndex: 0, responseEpoch, responseLocked: false });
});

test('a session goes on where it was left, and says nothing more once it is over', async () => {
  const before = begin(scored);
  await before.do('hear right next hear');
  const answering = begin(scored, { initial: before.session.state, startStepIndex: 0 });
  // The handed-over state wins over startStepIndex, so it is step 1 and not 0. The epoch was 1
  // after next and rises to 2 on resuming.
  expect(answering.session.state).toMatchObject({ stepIndex: 1, phase: 'answer', promptHeard: true, responseEpoch: 2 });
  await answering.do('right');
  expect(answering.entry().code).toBe('I');

  before.speaker.held = true;
  void before.session.hint();
  await expect.poll(() => before.session.state.phase).toBe('speaking');
  // Speech can't be taken up halfway: the new session is idle, but still knows that the hint was
  // the last thing asked for.
  expect(begin(scored, { initial: before.session.state }).session.state).toMatchObject({ phase: 'idle', spokenText: null, role: 'hint' });
  expect(() => begin(guessed, { initial: before.session.state })).toThrow('invalid_workbook_resume');
  expect(() => begin(scored, { startStepIndex: 3 })).toThrow('invalid_workbook_start');
  expect(() => begin(scored, { surface: workbookSurface(guessed) })).toThrow('workbook_surface_incomplete');

  before.session.defer();
  expect(before.published.at(-1)).toMatchObject({ phase: 'deferred', stepIndex: 1 });
  const { length } = before.published;
  // After deferring, no move and no close publishes anything, so the last state anyone saw remains
  // the deferred one.
  await before.do('hear hint right next skip adult companion');
  before.session.close();
  expect(before.published).toHaveLength(length);
});

test('whoever may not go on is stopped at once, with all that was done', async () => {
  let allowed = true;
  const { do: run, session, speaker, published } = begin(scored, { authorized: () => allowed, priorTeaching: true });
  await run('hear right');
  // Nothing was taught in this session; priorTeaching alone sets it.
  expect(session.state.evidence[0]!.earlierTeaching).toBe(true);
  speaker.held = true;
  void session.hint();
  await expect.poll(() => session.state.phase).toBe('speaking');
  allowed = false;
  // The permission is asked for again at the next progress report, which is enough to close the
  // session without a tap.
  speaker.tell({});
  expect(published.at(-1)).toMatchObject({ phase: 'closed', error: 'access_required', evidence: [{ code: 'I' }, {}, {}] });
  expect(speaker.stops).toBeGreaterThan(0);
});
