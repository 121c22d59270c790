/** The dance of one toy's letters, by a clock of its own: it goes on only while somebody watches and nobody holds it up. */
import { journey } from './journey';
import { danceBeats } from './letterPose';

type Phase = 'choose' | 'letter' | 'word' | 'travel';

/** What the dance gives to hear and to see. */
export interface Cues {
  /** Something about the letters is different now. */
  marked(): void;
  letter(letter: string): void;
  word(word: string): void;
  /** The word is whole, and its toy answers. */
  complete(word: string): void;
  /** The incoming letter touches down, for the first to the fourth time. */
  beat(letter: number, beat: number): void;
  touched(word: string): void;
  echoed(letter: string, index: number): void;
  /** The toy has left. */
  over(danced: number): void;
}

/** Milliseconds that nobody holds up. */
const guideTimes = { letter: 2150, word: 2700, travel: 820 } as const;

const touchLasts = 1150;
const touchRests = 430;
const echoLasts = 950;
const echoRests = 240;
const bumpLasts = 920;

const unheld = { held: false, reach: 0, offset: 0, until: 0, repeatAt: 0, echo: undefined as number | undefined, echoUntil: 0 };

export const createGuide = (cues: Cues) => ({
  cues,
  phase: 'choose' as Phase,
  visit: 0,
  letter: 0,
  /** Milliseconds spent in the phase. */
  age: 0,
  /** Milliseconds of all dances. */
  time: 0,
  /** From 1 to 0 while the toy answers its whole word. */
  bump: 0,
  inputAt: -Infinity,
  hand: { ...unheld },
});

export type Guide = ReturnType<typeof createGuide>;

export const wordOf = ({ visit }: Guide) => journey[visit]!.word;

export function startDance(guide: Guide, visit: number) {
  Object.assign(guide, { phase: 'letter', visit, letter: 0, age: 0, bump: 0 });
  letGo(guide);
  guide.cues.marked();
  guide.cues.letter(wordOf(guide)[0]!);
}

/** Nothing holds the dance any longer. */
export function letGo(guide: Guide) {
  guide.hand = { ...unheld };
}

/** Answers whether the toy felt it. */
export function touchToy(guide: Guide) {
  const { phase, time, hand, cues } = guide;
  if (phase === 'choose' || phase === 'travel' || time < hand.repeatAt) return false;
  hand.until = time + touchLasts;
  hand.repeatAt = time + touchRests;
  cues.touched(wordOf(guide));
  return true;
}

/** Whether a letter has come far enough to be heard again. */
export const hasArrived = ({ phase, letter }: Guide, index: number) => phase === 'word' || (phase === 'letter' && index <= letter);

export function echoLetter(guide: Guide, index: number) {
  const { time, hand, cues } = guide;
  if (!hasArrived(guide, index) || time - guide.inputAt < echoRests) return;
  guide.inputAt = time;
  hand.echo = index;
  hand.echoUntil = time + echoLasts;
  cues.marked();
  cues.echoed(wordOf(guide)[index]!, index);
}

/** A touched toy and a letter that is heard again hold the dance. */
export const isHeldUp = ({ time, hand }: Guide) => time < Math.max(hand.echoUntil, hand.until);

function advanceGuide(guide: Guide) {
  const { cues, phase, visit } = guide;
  const word = wordOf(guide);
  guide.age = 0;
  if (phase === 'travel') {
    guide.phase = 'choose';
    letGo(guide);
    return cues.over(visit);
  }
  if (phase === 'word') guide.phase = 'travel';
  else guide.letter += 1;
  if (guide.phase === 'letter' && guide.letter === word.length) {
    guide.phase = 'word';
    guide.bump = 1;
    cues.complete(word);
  }
  cues.marked();
  if (guide.phase === 'letter') cues.letter(word[guide.letter]!);
  if (guide.phase === 'word') cues.word(word);
}

/** So many milliseconds of a dance. */
export function stepGuide(guide: Guide, step: number) {
  const { hand, cues } = guide;
  if (guide.phase === 'choose') return;
  guide.time += step;
  if (hand.held && guide.time >= hand.until) touchToy(guide);
  hand.offset += (hand.reach - hand.offset) * (1 - Math.exp(-step / 85));
  const before = guide.age;
  if (!isHeldUp(guide)) guide.age += step;
  if (hand.echo !== undefined && guide.time >= hand.echoUntil) {
    hand.echo = undefined;
    cues.marked();
  }
  guide.bump = Math.max(0, guide.bump - step / bumpLasts);
  if (guide.phase === 'letter') {
    const beat = danceBeats.findIndex((contact) => before < contact && guide.age >= contact);
    if (beat >= 0) cues.beat(guide.letter, beat);
  }
  if (guide.age >= guideTimes[guide.phase as keyof typeof guideTimes]) advanceGuide(guide);
}
