/** Watches one run through an activity. Whatever goes wrong here, the child's learning goes on. */
import * as v from 'valibot';
import type { ClassLevel } from '../../account/profileRules';
import { lessonSpeechSegments } from '../../audio/lesson/lessonSpeech';
import { sha256Utf8 } from '../../lib/sha256';
import { observedItemId, weeklyObservationItemMatches, type ObservationItemSource } from './catalog';
import { uuid as uuidText, WEEKLY_OBSERVATION_LIMIT, type ObservationCatalogItem, type ObservationEvent, type PresentationCause, type PresentationKind } from './records';
import { createWeeklyObservationTransport, type ObservationTransportOptions, type WeeklyObservationTransport } from './transport';
import { createObservationTrial, type ActivityCompletionFlags, type ObservationTrial } from './trial';

export interface WeeklyObserverOptions extends Pick<ObservationTransportOptions, 'publicRequest' | 'authorizedRequest' | 'isCurrent'> {
  /** Empty where there is none. */
  owner: string;
  child_id: string;
  class_level: ClassLevel;
  session_id: string;
  activity_id: string;
  adminPreview: boolean;
  items: readonly ObservationItemSource[];
  uuid: () => string;
  /** Whether the screen asks this question now. */
  isItemCurrent: (place: number) => boolean;
}

/** How far a voice is in a line. */
export interface HintPlaybackStatus {
  line: string;
  /** The sentence being spoken, and the place in it. */
  text: string;
  position: number;
  playing: boolean;
  /** Another key for every time that it is said. */
  utteranceKey: string;
}

/**
 * What is kept for one question from its first note until the observer is dropped, even after the
 * child has moved on.
 */
interface ObservedQuestion {
  trial: ObservationTrial;
  metadata: ObservationCatalogItem;
  /** What can be seen now. */
  visible: Map<PresentationKind, { id: string; text: string; cause: PresentationCause }>;
  /**
   * One clock for each saying of a sentence. `position` is the last place seen, `playbackId` is
   * fixed at first sight, and `told` keeps a sentence from being noted twice.
   */
  clocks: Map<string, { position: number; playbackId: string; told: boolean }>;
  adultReported: boolean;
}

/**
 * Clocks are not removed, so this bounds them for each question. Beyond it a new sentence gets no
 * clock and is not noted, while those already known go on.
 */
const mostClocks = 128;

/** Whether a sentence is being said as part of the hint, and not of what comes before it. */
function saysHint(hint: string, { line, text }: HintPlaybackStatus) {
  // With the hint split into [A, B] and the line into [Q, A, B], `before` is [Q] and the tail
  // matches, so A and B count but Q does not.
  const sentences = lessonSpeechSegments(hint);
  const all = lessonSpeechSegments(line);
  const before = all.slice(0, Math.max(0, all.length - sentences.length));
  const endsWithHint = sentences.length > 0 && all.length >= sentences.length && sentences.every((sentence, place) => sentence === all[before.length + place]);
  // A sentence is known only by its text. One that stands twice in the hint, or also before it,
  // could be either, and so does not count: hint [A] in line [A, Q, A] gives false.
  return endsWithHint && sentences.filter((sentence) => sentence === text).length === 1 && !before.includes(text);
}

/**
 * Until `start` has set `ready`, `itemAt` finds nothing and every note gives null. Each question
 * gets its trial at its first note, and all trials share `transport` and the `leaving` signal, so
 * `invalidate` ends them together.
 */
export function createWeeklyActivityObserver(options: WeeklyObserverOptions) {
  const { owner, child_id, class_level, session_id, activity_id, items, uuid, isItemCurrent } = options;
  const leaving = new AbortController();
  const questions = new Map<number, ObservedQuestion>();
  let ready = false;

  const isCurrent = () => !leaving.signal.aborted && options.isCurrent();
  const transport = openTransport();

  function openTransport(): WeeklyObservationTransport | null {
    // Without a transport `start` answers false and nothing is noted, which is how a preview or a
    // child without an owner runs unobserved.
    if (options.adminPreview || !owner || !v.is(uuidText, child_id) || !v.is(uuidText, session_id)) return null;
    const { publicRequest, authorizedRequest } = options;
    try {
      return createWeeklyObservationTransport({
        child_id,
        session_id,
        class_level,
        activity_id,
        publicRequest,
        authorizedRequest,
        isCurrent,
        // Of a question that was seen before, or in another run, this log knows nothing.
        journalCoverage: () => 'partial',
      });
    } catch {
      return null;
    }
  }

  // The gate that every note passes. Places count from 0 and item ids from 1, so place 0 is looked
  // up as `:q1`.
  const itemAt = (place: number) => (ready && isCurrent() && items[place] ? transport?.item(observedItemId(activity_id, place)) : undefined);

  function questionAt(place: number, metadata: ObservationCatalogItem) {
    const known = questions.get(place);
    if (known) return known;
    // `metadata` comes from `itemAt`, which finds nothing without a transport, so there is one
    // here. Both functions are taken off the object and must work without `this`.
    const { capability, send } = transport!;
    const trial = createObservationTrial({ ...metadata, session_id }, { capability, uuid, isCurrent, transport: send });
    trial.markCoveragePartial();
    const made: ObservedQuestion = { trial, metadata, visible: new Map(), clocks: new Map(), adultReported: false };
    questions.set(place, made);
    return made;
  }

  // Turns a rejected flush into partial coverage, which lets `record` drop the promise without an
  // unhandled rejection.
  const flushTrial = (trial: ObservationTrial) => trial.flush(leaving.signal).then(() => undefined, trial.markCoveragePartial);

  /** Notes one thing that happened, and sends it without anybody waiting for it. */
  function record(place: number, note: (question: ObservedQuestion) => ObservationEvent | null, anyTime = false): ObservationEvent | null {
    const metadata = anyTime || isItemCurrent(place) ? itemAt(place) : undefined;
    if (!metadata) return null;
    let trial: ObservationTrial | undefined;
    try {
      const question = questionAt(place, metadata);
      trial = question.trial;
      // At the limit the note is not tried at all; the gap shows only as partial coverage.
      const full = trial.snapshot().events.length >= WEEKLY_OBSERVATION_LIMIT;
      if (full) trial.markCoveragePartial();
      const event = full ? null : note(question);
      if (event) void flushTrial(trial);
      return event;
    } catch {
      // `trial` is still unset if `questionAt` itself threw, and then there is no log to mark.
      trial?.markCoveragePartial();
      return null;
    }
  }

  const presenters = { hint: 'hintPresented', explanation: 'explanationPresented', model: 'modelPresented' } as const;

  return {
    /** Begins only when the service means the very questions that the child is asked. */
    async start(): Promise<boolean> {
      if (!transport || !isCurrent()) return false;
      if (!(await transport.negotiate(leaving.signal)) || !isCurrent()) return false;
      // Has to come before the check below: while `ready` is false `itemAt` gives undefined, and
      // no question could match.
      ready = true;
      // One question that differs ends the observing of the whole activity, not just of that
      // question.
      const known = items.every((item, place) => {
        const metadata = itemAt(place);
        return metadata !== undefined && weeklyObservationItemMatches(item, metadata);
      });
      if (known) return true;
      ready = false;
      transport.invalidate();
      return false;
    },
    enabled: (place: number) => itemAt(place) !== undefined,

    hintRequested: (place: number) => record(place, ({ trial }) => trial.hintRequested()),

    presented: (place: number, kind: PresentationKind, text: string, cause: PresentationCause) =>
      record(place, ({ trial, metadata, visible }) => {
        const known = metadata.presentations[kind];
        // The text on the screen must have the digest that the catalogue gives for its kind. A
        // kind without an entry fails here too, so `known` is defined further down.
        if (known?.text_sha256 !== sha256Utf8(text)) {
          trial.markCoveragePartial();
          return null;
        }
        const shown = visible.get(kind);
        // Drawing the same text again for the same cause is no new presentation. After `hidden`,
        // or with another cause, it gets a new id and its own event.
        if (shown?.text === text && shown.cause === cause) return null;
        const id = uuid();
        const event = trial[presenters[kind]]({ presentation_id: id, hint_revision: known.revision, text_sha256: known.text_sha256, delivery: 'visual', cause });
        // Kept only once noted, because `hintPlayback` refers to this id and the trial refuses
        // audio for a presentation it does not know.
        if (event) visible.set(kind, { id, text, cause });
        return event;
      }),
    hidden: (place: number, kind: PresentationKind) => void questions.get(place)?.visible.delete(kind),

    /** A sentence of the hint counts as heard once its voice was seen to move on. */
    hintPlayback: (place: number, status: HintPlaybackStatus) =>
      record(place, ({ trial, visible, clocks }) => {
        const { line, text, position, playing, utteranceKey } = status;
        const hint = visible.get('hint');
        if (!hint || !playing || !(Number.isFinite(position) && position >= 0) || !utteranceKey || !saysHint(hint.text, status)) return null;
        // A hint shown anew or another utterance gives another key, so the same sentence can be
        // noted again when it is said again.
        const key = [hint.id, utteranceKey, sha256Utf8(line), sha256Utf8(text)].join('/');
        const clock = clocks.get(key);
        if (!clock) {
          if (clocks.size < mostClocks) clocks.set(key, { position, playbackId: uuid(), told: false });
          return null;
        }
        // A first status at 0 only sets the clock, a second at 0 notes nothing, and one at 0.4
        // notes the start. A step back is stored as well, so an untold sentence that restarts
        // counts once it moves on.
        const advanced = position > clock.position;
        clock.position = position;
        if (!advanced || clock.told) return null;
        const event = trial.hintAudioStarted({ presentation_id: hint.id, playback_id: clock.playbackId });
        // If the trial noted nothing, the clock stays untold and the next advance tries again.
        clock.told = event !== null;
        return event;
      }),

    responseSubmitted: (place: number, choice_index: number) => record(place, ({ trial }) => trial.respond({ choice_index })),

    adultHelpReported: (place: number, role: 'parent' | 'learner') =>
      record(place, (question) => {
        const event = question.adultReported ? null : question.trial.adultHelpReported(role);
        question.adultReported ||= event !== null;
        return event;
      }),

    /** Told when the questions are already behind the child. */
    completionRequested: (place: number, flags: ActivityCompletionFlags) => record(place, ({ trial }) => trial.completionRequested(flags), true),

    async flush() {
      // One question after another; a failed one does not keep the rest from being sent, since
      // `flushTrial` absorbs the failure.
      for (const { trial } of questions.values()) await flushTrial(trial);
    },
    snapshot: (place: number) => questions.get(place)?.trial.snapshot() ?? null,

    /** For good: every request under way ends. */
    invalidate() {
      ready = false;
      // Aborting first makes `isCurrent` false before the transport and the trials are told.
      leaving.abort();
      transport?.invalidate();
      for (const { trial } of questions.values()) trial.invalidate();
    },
  };
}

export type WeeklyActivityObserver = ReturnType<typeof createWeeklyActivityObserver>;
