/** How the pitch moves through a sentence. The speech program reads everything like a plain statement. */
import { smooth } from '../../src/lib/easing';


export interface Sound {
  name: string;
  /** In seconds. */
  start: number;
  end: number;
}

export interface SpokenWord {
  /** As written, with its punctuation. */
  text: string;
  sounds: readonly Sound[];
}

const isVowel = ({ name }: Sound) => /^[aeiou]/.test(name);
const light = new Set(
  'a an the and or but of to in on at it is are was be am do does did can will has have had he she we i you they them us me him my your his her its our their for from with as so if by up'.split(' '),
);
const plain = ({ text }: SpokenWord) => text.toLowerCase().replace(/[^a-z]/g, '');
const pausing = /[,;:]$/;
const asks = new Set('who whose what which where when why how'.split(' '));

/** The vowel that carries a word's weight: the first that isn't hurried over. */
const heart = ({ sounds }: SpokenWord) => {
  const vowels = sounds.filter(isVowel);
  const length = ({ start, end }: Sound) => end - start;
  const longest = Math.max(...vowels.map(length));
  return vowels.find((vowel) => vowel.name !== 'ax' && length(vowel) > 0.4 * longest) ?? vowels[0];
};

type Curve = (time: number) => number;

const hill = (vowel: Sound, height: number): Curve => {
  const [middle, reach] = [(vowel.start + vowel.end) / 2, 0.14 + (vowel.end - vowel.start) / 2];
  return (time) => height * smooth(1 - Math.abs(time - middle) / reach);
};
const slope = (from: number, to: number, height: number): Curve => (time) => height * smooth((time - from) / (to - from));

/** In semitones above what the program makes of the sentence. */
export function melody(words: readonly SpokenWord[]): Curve {
  const spoken = words.filter(heart);
  const phrase = spoken.slice(spoken.findLastIndex((word, index) => index < spoken.length - 1 && pausing.test(word.text)) + 1);
  // Without a weighty word it is "you did it" and "where is it".
  const last = phrase.findLast((word) => !light.has(plain(word))) ?? phrase.at(-2) ?? phrase[0];
  if (!last) return () => 0;
  const [peak, end] = [heart(last)!, spoken.at(-1)!.sounds.at(-1)!.end];
  const weighty = spoken.filter((word) => word !== last && !light.has(plain(word))).map((word) => heart(word)!);
  const mark = /[?!]/.exec(words.at(-1)!.text)?.[0];
  const open = spoken.slice(0, 3).some((word) => asks.has(plain(word)));

  const curves: Curve[] = [];
  // Before a comma the voice stays up: there is more to come.
  for (const word of spoken.slice(0, -1).filter(({ text }) => pausing.test(text))) {
    const done = word.sounds.at(-1)!.end;
    curves.push(slope(heart(word)!.start, done, 2), slope(done, done + 0.05, -2));
  }
  if (mark === '?') {
    const question = spoken.find((word) => asks.has(plain(word)));
    curves.push(...weighty.map((vowel) => hill(vowel, 1)));
    if (open && question) curves.push(hill(heart(question)!, 2.5));
    curves.push(slope(peak.start, end, open ? 4 : 7));
  } else if (mark === '!') {
    curves.push(() => 1, ...weighty.map((vowel, index) => hill(vowel, index ? 2 : 3.5)), hill(peak, 4), slope(peak.end - 0.03, end + 0.05, -2.5));
  } else {
    curves.push(...weighty.map((vowel, index) => hill(vowel, index ? 1 : 2)), hill(peak, 1.5), slope(peak.end - 0.03, end + 0.05, -1.5));
  }
  return (time) => curves.reduce((sum, curve) => sum + curve(time), 0);
}
