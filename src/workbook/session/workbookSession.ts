/** A child's way through one journey: each step is heard, then answered, and what was done and which help it had is noted. */
import type { CompanionId } from '../../content/companions';
import type { FeedbackOutcome, WorkbookLanguage, WorkbookRole, WorkbookSpeechSegment } from '../../content/workbook/narration';
import { stepsForActivity, WORKBOOK_EDITION, workbookSpeechPlan } from '../../content/workbook/steps';
import type { WorkbookAnswer } from '../answers/answer';
import type { WorkbookSurface } from '../answers/surface';
import { bindWorkbookSequence, validateWorkbookClip, type WorkbookClip } from '../voice/clip';
import type { OnWorkbookProgress, WorkbookAudio } from '../voice/workbookAudio';
import { noEvidence, wasTaught, withAdultHelp, withAnswer, withCompanionHelp, withHelpHeard, type WorkbookEvidence, type WorkbookSessionState } from './evidence';

export interface WorkbookSessionOptions {
  activityId: string;
  language: WorkbookLanguage;
  companion: CompanionId;
  /** Whether the child may still go on; asked before everything that happens. */
  authorized: () => boolean;
  surface: WorkbookSurface;
  audio: WorkbookAudio;
  /** Goes on from here. */
  initial?: WorkbookSessionState;
  /** Begins at this step instead of the first. */
  startStepIndex?: number;
  /** An earlier session has already taught what is asked here. */
  priorTeaching?: boolean;
  publish: (state: WorkbookSessionState) => void;
}

export type WorkbookSessionController = ReturnType<typeof createWorkbookSession>;

/**
 * Spread into a change wherever speech is cut off or starts anew, so no words of the old speech
 * stay on the screen.
 */
const silence = { spokenText: null, playbackSegmentIndex: null, speakingContentRole: null };
const newStep = { ...silence, phase: 'idle', role: 'prompt', promptHeard: false, responseLocked: false, mediaPositionMs: 0 } as const;

/**
 * Results that aren't listed, uncertain and unobserved, fall back to 'uncertain' when the speech
 * is planned.
 */
const outcomes: Partial<Record<WorkbookEvidence['result'], FeedbackOutcome>> = { unscored: 'unscored', target: 'target', not_yet: 'retry' };

const messageOf = (failure: unknown, otherwise: string) => (failure instanceof Error && failure.message) || otherwise;

const isPlace = (index: number, stepIds: readonly string[]) => Number.isInteger(index) && index >= 0 && index < stepIds.length;

/**
 * Takes up a saved state if it belongs to this activity and has one entry for each step, in the
 * same order. Only 'answer' survives as a phase; a deferred or half-spoken one becomes idle. The
 * epoch goes up by one, from 0 where none was saved, so taps meant for the earlier session are
 * dropped.
 */
function resumed(state: WorkbookSessionState, activityId: string, stepIds: readonly string[]): WorkbookSessionState {
  const { evidence, stepIndex, phase, responseEpoch = 0 } = state;
  const fits =
    state.activityId === activityId &&
    isPlace(stepIndex, stepIds) &&
    evidence.length === stepIds.length &&
    evidence.every(
      ({ stepId, attempts, mastery }, index) =>
        stepId === stepIds[index] && Number.isInteger(attempts) && attempts >= 0 && attempts <= 10_000 && mastery === false,
    );
  if (!fits) throw new Error('invalid_workbook_resume');
  return { ...state, ...silence, phase: phase === 'answer' ? 'answer' : 'idle', responseEpoch: responseEpoch + 1, mediaPositionMs: 0, error: null };
}

function begun(activityId: string, stepIds: readonly string[], stepIndex = 0): WorkbookSessionState {
  if (!isPlace(stepIndex, stepIds)) throw new Error('invalid_workbook_start');
  return { activityId, stepIndex, responseEpoch: 0, ...newStep, error: null, evidence: stepIds.map(noEvidence) };
}

export function createWorkbookSession(options: WorkbookSessionOptions) {
  const { activityId, language, companion, authorized, surface, audio, initial, startStepIndex, priorTeaching = false, publish } = options;
  const steps = stepsForActivity(activityId);
  const stepIds = steps.map(({ id }) => id);
  // Checked before any state exists: answers are read by the surface, so its edition, activity and
  // order of steps must be the same as here.
  if (surface.edition !== WORKBOOK_EDITION || surface.activityId !== activityId || surface.stepIds.join() !== stepIds.join()) {
    throw new Error('workbook_surface_incomplete');
  }

  let state = initial ? resumed(initial, activityId, stepIds) : begun(activityId, stepIds, startStepIndex);
  /** What sounds or is about to. Whoever stops it lets go of it. */
  let playback: AbortController | null = null;
  /** One voice speaks from the first word to the last. */
  let voice: string | undefined;

  const step = () => steps[state.stepIndex]!;
  const entry = () => state.evidence[state.stepIndex]!;
  const isOver = () => state.phase === 'finished' || state.phase === 'deferred' || state.phase === 'closed';

  // Replaces the state and never alters the old object, so what was published earlier stays as it
  // was. The new state is in place before publish is called.
  function change(part: Partial<WorkbookSessionState>) {
    state = { ...state, ...part };
    publish(state);
  }

  // Gives the change for the current step's evidence. When a helper hands back the very same
  // entry, as for help already heard, it gives nothing and the evidence array stays the same
  // object.
  const noted = (next: WorkbookEvidence) =>
    next === entry() ? {} : { evidence: state.evidence.map((entry, index) => (index === state.stepIndex ? next : entry)) };

  // A stopped play may still reject or report later. It then finds that playback is no longer its
  // own and stays silent, so playback must be cleared here and not by the play itself.
  function stopPlayback() {
    playback?.abort();
    playback = null;
    audio.stop();
  }

  function end(part: Partial<WorkbookSessionState> & Pick<WorkbookSessionState, 'phase'>) {
    stopPlayback();
    change(part);
  }

  /** A session that may not go on closes here. */
  function mayAct(epoch?: number) {
    // Asked first, so a finished or deferred session isn't closed afterwards for lack of
    // permission.
    if (isOver()) return false;
    if (!authorized()) {
      end({ ...silence, phase: 'closed', error: 'access_required' });
      return false;
    }
    // Without an epoch the call is taken as meant for now.
    return epoch === undefined || epoch === state.responseEpoch;
  }

  // Leaves the evidence, promptHeard and the lock alone, so the child can try the voice again
  // without losing an answer. It doesn't silence the speaker; whoever needs that stops it first.
  function fail(failure: unknown, otherwise: string) {
    playback = null;
    change({ ...silence, phase: 'error', error: messageOf(failure, otherwise) });
  }

  async function load({ text }: WorkbookSpeechSegment, signal: AbortSignal) {
    const clip = await audio.loadSaved(text, language, companion, signal);
    // Returned unchecked because the caller drops it. Going on would let an abandoned load settle
    // the voice for the whole session.
    if (signal.aborted) return clip;
    validateWorkbookClip(clip, { text, language, companion });
    // The first valid clip decides; later ones must match it.
    voice ??= clip.voiceRevision;
    if (clip.voiceRevision !== voice) throw new Error('workbook_sequence_voice_mismatch');
    return clip;
  }

  // Plans the speech, stops the old one, loads all recordings and then plays them, ending in
  // 'answer' or 'error'. After each wait it makes sure it is still the current attempt, since a
  // newer play, a skip or a close may have taken over.
  async function play(role: WorkbookRole, epoch?: number) {
    if (!mayAct(epoch)) return;
    // Made first: without a plan, whatever is being said goes on.
    const { text, segments } = workbookSpeechPlan(step(), role, language, outcomes[entry().result] ?? 'uncertain');
    stopPlayback();
    const attempt = new AbortController();
    const { signal } = attempt;
    playback = attempt;
    // More than a question: through mayAct it closes the session when permission is gone.
    const isCurrent = () => playback === attempt && mayAct();
    change({ ...silence, phase: 'loading', role, mediaPositionMs: 0, error: null });

    let last = -1;
    const follow: OnWorkbookProgress = ({ playing, positionMs, segmentIndex = 0 }) => {
      if (!isCurrent() || state.phase === 'paused') return;
      const segment = segments[segmentIndex];
      // Checked even when nothing sounds yet, so a bad index or position fails while still
      // loading.
      if (!segment || !Number.isFinite(positionMs) || positionMs < 0) throw new Error('workbook_sequence_invalid_progress');
      if (!playing) return;
      // A report may stay on the same recording or move to the next one. After 0 it may be 0 or 1;
      // at the start, with last at -1, only 0 will do.
      if (segmentIndex !== last && segmentIndex !== last + 1) throw new Error('workbook_sequence_order_unverified');
      last = segmentIndex;
      // Help and the question count from the first sound on, not from the end. An acknowledgement
      // adds no evidence, so feedback is noted once its next recording starts.
      change({
        ...(segment.kind !== 'acknowledgement' && noted(withHelpHeard(entry(), role))),
        phase: 'speaking',
        spokenText: segments.slice(0, segmentIndex + 1).map((heard) => heard.text).join(' '),
        mediaPositionMs: positionMs,
        playbackSegmentIndex: segmentIndex,
        speakingContentRole: segment.kind,
        promptHeard: state.promptHeard || role === 'prompt',
      });
    };

    try {
      // Everything is loaded before the first word, so a missing recording can't break off the
      // speech halfway.
      const clips: WorkbookClip[] = [];
      for (const segment of segments) {
        clips.push(await load(segment, signal));
        if (!isCurrent()) return;
      }
      const sequence = bindWorkbookSequence(text, clips);
      if (clips.length === 1) await audio.play(clips[0]!, signal, follow);
      else if (audio.playSequence) await audio.playSequence(sequence, signal, follow);
      else throw new Error('workbook_sequence_unavailable');
      if (!isCurrent()) return;
      // Playback that ends during a pause counts as broken off, and the child isn't sent on to
      // answer.
      if (state.phase === 'paused') throw new Error('workbook_playback_interrupted');
      // With two recordings, last must have reached 1; a play that resolves without having sounded
      // to the last one is an error.
      if (last < segments.length - 1) throw new Error('workbook_playback_not_started');
      playback = null;
      change({ phase: 'answer', speakingContentRole: null });
    } catch (failure) {
      // A stopped attempt also lands here with its rejection, and must not turn its successor's
      // state into an error.
      if (isCurrent()) fail(failure, 'workbook_audio_unavailable');
    }
  }

  /** Pauses or goes on, unless the speech ends in the meantime. */
  async function hold(from: 'speaking' | 'paused', phase: 'speaking' | 'paused', ask: () => boolean | Promise<boolean>, failed: string, epoch?: number) {
    if (!mayAct(epoch) || state.phase !== from) return;
    const held = playback;
    // The speaker may take its time to reply. By then the speech may have ended or been replaced,
    // and the reply no longer applies, whether it is a yes or a failure.
    const isSame = () => playback === held && state.phase === from && mayAct();
    try {
      if ((await ask()) && isSame()) change({ phase });
    } catch (failure) {
      if (!isSame()) return;
      stopPlayback();
      fail(failure, failed);
    }
  }

  // The part holds evidence for the step being left, worked out before the index moves. With three
  // steps, index 2 finishes and keeps its place; earlier ones open the next step. Both raise the
  // epoch, so a second tap on the old button does nothing.
  function goOn(part: Partial<WorkbookSessionState> = {}) {
    const responseEpoch = state.responseEpoch + 1;
    if (state.stepIndex === steps.length - 1) end({ ...part, phase: 'finished', spokenText: null, responseEpoch });
    else end({ ...part, ...newStep, stepIndex: state.stepIndex + 1, responseEpoch });
  }

  return {
    get state() {
      return state;
    },
    start: (epoch?: number) => play('prompt', epoch),
    replay: (epoch?: number) => play(state.role, epoch),
    hint: (epoch?: number) => play('hint', epoch),
    showModel: (epoch?: number) => play('model', epoch),
    feedback: (epoch?: number) => play('feedback', epoch),
    pause: (epoch?: number) => hold('speaking', 'paused', () => audio.pause(), 'workbook_pause_failed', epoch),
    resume: (epoch?: number) => hold('paused', 'speaking', () => audio.resume(), 'workbook_resume_failed', epoch),

    respond(answer: WorkbookAnswer, epoch?: number) {
      if (!mayAct(epoch) || state.phase !== 'answer' || !state.promptHeard || state.responseLocked) return;
      // Includes this step, so feedback heard after a first try counts for the second. Hints
      // don't.
      const earlierTeaching = priorTeaching || state.evidence.slice(0, state.stepIndex + 1).some(wasTaught);
      // The result and the lock go out in one change, so no other answer fits in between.
      change({ ...noted(withAnswer(entry(), surface.interpret(step(), answer), earlierTeaching)), responseLocked: true });
    },
    retry(epoch?: number) {
      if (!mayAct(epoch) || state.phase !== 'answer' || !state.responseLocked || entry().result === 'target') return;
      // What was shown makes room for the question.
      change({ responseLocked: false, responseEpoch: state.responseEpoch + 1, role: 'prompt' });
    },
    next(epoch?: number) {
      if (!mayAct(epoch) || state.phase !== 'answer') return;
      // A step whose model was heard may be left without an answer.
      if (!state.responseLocked && !entry().helpDelivered.includes('model')) return;
      if (surface.requiresTeaching?.(step()) && !wasTaught(entry())) return;
      goOn();
    },
    skip(epoch?: number) {
      if (!mayAct(epoch)) return;
      // Without an attempt, the code a hint or model had set goes back to N, while the list of
      // help heard stays. After an attempt the entry is left as it is.
      goOn(entry().attempts === 0 ? noted({ ...entry(), code: 'N', result: 'unobserved' }) : {});
    },
    /** Leaves this step for another day. */
    defer(epoch?: number) {
      if (mayAct(epoch)) end({ phase: 'deferred', spokenText: null });
    },
    adultHelp(epoch?: number) {
      if (mayAct(epoch)) change(noted(withAdultHelp(entry())));
    },
    /** The companion is about to hear a question. */
    suspendForHelp() {
      if (!mayAct()) return;
      stopPlayback();
      const { phase } = state;
      if (phase === 'loading' || phase === 'speaking' || phase === 'paused') {
        change({ ...silence, phase: 'idle', promptHeard: false, mediaPositionMs: 0 });
      }
    },
    /** The companion has answered one. */
    companionHelp() {
      if (mayAct()) change(noted(withCompanionHelp(entry())));
    },
    // Called for its effect alone: it closes the session if permission has been lost.
    recheck: () => void mayAct(),
    close() {
      // Needs no permission, and leaves a finished or deferred session as it ended.
      if (!isOver()) end({ ...silence, phase: 'closed' });
    },
  };
}
