/*
 * Turns what a screen says about its companion into a bounded message for the stage's page, and
 * builds the play command that carries the same channel name. createCompanionSnapshot cuts the
 * text first, then measures word timings and cues against the cut text. The small checks give back
 * a usable value or nothing, and the snapshot then takes a default or leaves the field out. Unfit
 * cues are dropped one by one, while a single unfit word timing empties its whole list. No state
 * is kept between calls.
 */
import type { WordTiming } from '../audio/lesson/wordTiming';

export const COMPANION_CHANNEL = 'tembari-companion-v1';

export const PLAY_ACTIONS = ['wave', 'wander', 'tickle', 'boop', 'pat', 'highfive', 'hop'] as const;
export type PlayAction = (typeof PLAY_ACTIONS)[number];

export const COMPANION_REACTIONS = [
  'welcome', 'think', 'listen', 'encourage', 'approve', 'celebrate', 'gratitude', 'prayer', 'heart',
  'wonder', 'playful', 'calm', 'unsure', 'shy', 'surprised', 'laugh', 'quiet', 'stop',
  'frame', 'point-left', 'point-right', 'point-down', 'present', 'nervous', 'frustrated', 'sad', 'focus',
] as const;
export type CompanionReaction = (typeof COMPANION_REACTIONS)[number];

const baseStates = [
  'idle', 'greeting', 'waving', 'listening', 'waiting', 'thinking', 'curious', 'speaking', 'storytelling',
  'singing', 'hinting', 'pointing', 'inviting', 'questioning', 'observing', 'reassuring', 'celebrating', 'proud',
  'dancing', 'wandering', 'happy', 'sad', 'excited', 'surprised', 'wonder', 'playful', 'relieved',
] as const;
export type CompanionState = (typeof baseStates)[number] | `reaction-${CompanionReaction}`;
/**
 * The list that a state is checked against at run time. Reactions count only with their prefix:
 * 'reaction-think' is accepted, while 'think' falls back to 'idle'.
 */
export const companionStates: readonly CompanionState[] = [
  ...baseStates,
  ...COMPANION_REACTIONS.map((reaction) => `reaction-${reaction}` as const),
];

/**
 * A name that is not in this list becomes 'tavro' in the snapshot, 'fox' for example.
 */
const buddies = ['tavro', 'pelu', 'rupo', 'uvi', 'space-fox'] as const;
const hands = ['left', 'right', 'both'] as const;
const axes = ['x', 'y', 'z', 'horizontal', 'vertical', 'depth'] as const;

/**
 * Both coordinates are fractions from 0 to 1, ends included; a point with either one outside is
 * dropped whole.
 */
export interface StagePoint {
  x: number;
  y: number;
}

/** A gesture that belongs to a stretch of the spoken text. */
export interface TeachingCue {
  kind: string;
  /**
   * Offsets into the text in UTF-16 units, with endAt just after the last one. In 'Hi' a cue over
   * the whole text runs from 0 to 2.
   */
  at: number;
  endAt: number;
  value?: number;
  hand?: (typeof hands)[number];
  axis?: (typeof axes)[number];
  target?: string;
  targetPoint?: StagePoint;
}

export interface StoryCue {
  at: number;
  gesture: string;
}

/** What a screen says about its companion. Texts and numbers may come straight from a service, so none is trusted. */
export interface CompanionPresentation {
  buddyId: string;
  state?: string;
  text?: string;
  position?: number;
  duration?: number;
  playing?: boolean;
  timing?: readonly WordTiming[];
  speechEnergy?: number;
  gazeTarget?: StagePoint;
  utteranceId?: number | string;
  reactionKey?: number | string;
  teachingCues?: readonly TeachingCue[];
  storyCues?: readonly StoryCue[];
  storyMode?: boolean;
  teacherMode?: boolean;
  assessment?: boolean;
  helpLevel?: 'full' | 'cue' | 'independent';
  reducedMotion?: boolean;
  motionStyle?: 'expressive' | 'calm' | 'still';
}

/**
 * Both limits are included. NaN fails each comparison and Infinity exceeds a finite upper limit,
 * so what passes is an ordinary number; a numeric string fails the type test.
 */
const within = (value: unknown, low: number, high: number): value is number =>
  typeof value === 'number' && value >= low && value <= high;

/**
 * Compares exactly, case included, and returns the name from the list, which gives an unknown
 * value its narrow type.
 */
const oneOf = <Name extends string>(names: readonly Name[], value: unknown): Name | undefined =>
  names.find((name) => name === value);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Builds a new object from the two checked numbers, so further properties of the given point don't
 * reach the message.
 */
const stagePoint = (value: unknown): StagePoint | undefined =>
  isRecord(value) && within(value.x, 0, 1) && within(value.y, 0, 1) ? { x: value.x, y: value.y } : undefined;

/**
 * Numbers stay numbers, so 7 and '7' remain different keys. Null and undefined become the empty
 * string, and other values are turned into text of at most 120 units.
 */
const key = (value: unknown) => (typeof value === 'number' ? value : String(value ?? '').slice(0, 120));

/** Word timings are only good together: one that doesn't fit the text spoils them all. */
export function validateCompanionTiming(text: string, timing: unknown): WordTiming[] {
  // A word is a run without white space, so punctuation belongs to it. The match index counts
  // UTF-16 units, as the offsets in the timing must.
  const words = [...text.matchAll(/\S+/gu)];
  if (!Array.isArray(timing) || timing.length !== words.length || timing.length > 3000) return [];
  // The end of the previous word. A word may start exactly there, as 0.4 after 0.4, but not
  // earlier; this keeps the list in order and free of overlaps.
  let before = 0;
  const checked: WordTiming[] = [];
  for (const [index, word] of words.entries()) {
    const entry: unknown = timing[index];
    if (!isRecord(entry)) return [];
    const { at, endAt, start, end } = entry;
    // Strict equality does two jobs: it ties the entry to the word at the same place in the list,
    // and it proves that both offsets are numbers.
    if (at !== word.index || endAt !== word.index + word[0].length) return [];
    if (!within(start, before, 600) || !within(end, 0, 600) || end <= start) return [];
    before = end;
    checked.push({ at, endAt, start, end });
  }
  return checked;
}

/**
 * Gives a list of one or none, so that flatMap drops a bad cue without a separate filter. An unfit
 * kind or range costs the whole cue, while an unfit optional field costs only itself: a cue with
 * the hand 'foot' is kept without a hand.
 */
function teachingCue(cue: unknown, length: number): TeachingCue[] {
  if (!isRecord(cue) || typeof cue.kind !== 'string') return [];
  const { at, endAt } = cue;
  // An endAt equal to the length is allowed because it points just past the last unit. An empty
  // text lets no teaching cue through, since endAt must be greater than at.
  if (!within(at, 0, length) || !within(endAt, 0, length) || endAt <= at) return [];
  const hand = oneOf(hands, cue.hand);
  const axis = oneOf(axes, cue.axis);
  const targetPoint = stagePoint(cue.targetPoint);
  return [
    {
      kind: cue.kind.slice(0, 48),
      at,
      endAt,
      ...(within(cue.value, 0, 100_000) && { value: cue.value }),
      ...(hand && { hand }),
      ...(axis && { axis }),
      ...(typeof cue.target === 'string' && { target: cue.target.slice(0, 160) }),
      ...(targetPoint && { targetPoint }),
    },
  ];
}

/**
 * A story cue marks a single place rather than a stretch, so at may equal the text length, and at
 * 0 it fits even an empty text.
 */
const storyCue = (cue: unknown, length: number): StoryCue[] =>
  isRecord(cue) && typeof cue.gesture === 'string' && within(cue.at, 0, length)
    ? [{ at: cue.at, gesture: cue.gesture.slice(0, 48) }]
    : [];

/** Everything the stage's page may know, within bounds; equal inputs give equal JSON. */
export function createCompanionSnapshot(props: CompanionPresentation, active = true) {
  // The cut must come before timings and cues are checked. Measured against the full text, a cue
  // could point beyond the 20,000 units that are sent.
  const text = typeof props.text === 'string' ? props.text.slice(0, 20_000) : '';
  const gazeTarget = stagePoint(props.gazeTarget);
  // The fixed order of the fields keeps the JSON stable. The defaults 'full' and 'expressive' are
  // missing from the lists beside them because the fallback yields them anyway. A speechEnergy of
  // 0 is kept, since the condition is the result of the range check and not the number itself.
  return {
    channel: COMPANION_CHANNEL,
    type: 'update' as const,
    active,
    buddyId: oneOf(buddies, props.buddyId) ?? 'tavro',
    state: oneOf(companionStates, props.state) ?? 'idle',
    text,
    position: within(props.position, 0, 36_000) ? props.position : 0,
    duration: within(props.duration, 0, 36_000) ? props.duration : 0,
    playing: props.playing === true && active && text !== '',
    ...(within(props.speechEnergy, 0, 1) && { speechEnergy: props.speechEnergy }),
    ...(gazeTarget && { gazeTarget }),
    utteranceId: key(props.utteranceId),
    reactionKey: key(props.reactionKey),
    timing: validateCompanionTiming(text, props.timing),
    teachingCues: (props.teachingCues ?? []).slice(0, 100).flatMap((cue) => teachingCue(cue, text.length)),
    storyCues: (props.storyCues ?? []).slice(0, 100).flatMap((cue) => storyCue(cue, text.length)),
    storyMode: props.storyMode === true,
    teacherMode: props.teacherMode === true,
    assessment: props.assessment === true,
    helpLevel: oneOf(['cue', 'independent'], props.helpLevel) ?? 'full',
    reducedMotion: props.reducedMotion === true,
    motionStyle: oneOf(['calm', 'still'], props.motionStyle) ?? 'expressive',
  };
}
/**
 * Derived from the function, so a field added to the snapshot appears in the type as well.
 */
export type CompanionSnapshot = ReturnType<typeof createCompanionSnapshot>;

/**
 * Shares the channel name with the snapshot; a receiver can tell the two apart by type.
 */
export const playCommand = (action: PlayAction) => ({ channel: COMPANION_CHANNEL, type: 'play' as const, action });
