/** What a child’s short command asks of the practice, in English, Hindi or Hinglish. */
import { SCENES, type ExploreCheckpoint, type SceneId } from './record';

export interface ExploreIntentContext {
  /** Of the record that the child answers. */
  revision: number;
  scene?: SceneId;
  step?: ExploreCheckpoint['step'];
  maxTarget: number;
}

interface Slots {
  scene?: SceneId;
  place?: string;
  object?: string;
  guest?: string;
  target?: number;
}

/**
 * Looked through in this order, and the first one heard wins, so “stop again” is finish and not
 * repeat.
 */
const commands = {
  finish: ['finish', 'stop', 'बंद', 'खत्म', 'bas'],
  repeat: ['repeat', 'again', 'दोहराओ', 'phir'],
  hint: ['help', 'मदद', 'madad'],
  submit: ['done', 'पूरा', 'ho gaya'],
} as const;

export interface ExploreIntentPlan {
  revision: number;
  slots: Slots;
  intent: 'choose' | 'clarify' | 'voice_set' | keyof typeof commands;
  connector: 'continue' | 'repair';
}

const sceneWords: Readonly<Record<SceneId, readonly string[]>> = {
  picnic: ['picnic', 'पिकनिक'],
  garden: ['garden gathering', 'बगीचे में संग्रह'],
  play: ['play corner', 'खेल का कोना'],
};

const wordsOf: Readonly<Record<string, readonly string[]>> = {
  park: ['park', 'पार्क'],
  garden: ['garden', 'बगीचा'],
  sunny: ['sunny', 'धूप'],
  shady: ['shady', 'shade', 'छाया'],
  build: ['build', 'बनाएँ'],
  roll: ['roll', 'rolling', 'लुढ\u093cकाओ'],
  rabbit: ['rabbit', 'खरगोश', 'khargosh'],
  bird: ['bird', 'चिड\u093cिया', 'chidiya'],
  banana: ['banana', 'bananas', 'केला', 'केले', 'kela', 'kele'],
  apple: ['apple', 'apples', 'सेब', 'seb'],
  flower: ['flower', 'flowers', 'फूल', 'phool'],
  stone: ['stone', 'stones', 'पत्थर', 'patthar'],
  block: ['block', 'blocks', 'ब्लॉक'],
  ball: ['ball', 'balls', 'गेंद', 'gend'],
};

/**
 * The place in this list is the number itself, so the order must stay and no number may be
 * skipped.
 */
const numberWords = [
  ['zero', 'शून्य', '0'],
  ['one', 'एक', 'ek', '1'],
  ['two', 'दो', 'do', '2'],
  ['three', 'तीन', 'teen', '3'],
  ['four', 'चार', 'chaar', '4'],
  ['five', 'पाँच', 'पांच', 'paanch', '5'],
] as const;
const largestSpoken = numberWords.length - 1;

/** Beside one of these, “do” is English. */
const questionWords = ['what', 'where', 'why', 'how', 'we', 'you', 'should', 'can'];
const placingWords = ['put', 'pack', 'रखो', 'rakho'];

const lettersAtMost = 600;
/**
 * Marks count as letters, so that Hindi words too are found only whole. \b knows just Latin
 * letters, while this keeps दो from being heard in दोहराओ.
 */
const wordLetter = '[\\p{L}\\p{N}\\p{M}_]';

export function exploreIntent(text: string, { revision, scene, step, maxTarget }: ExploreIntentContext): ExploreIntentPlan {
  if (typeof text !== 'string' || text.length > lettersAtMost || !Number.isInteger(revision)) throw new Error('Use one short command');
  const said = text.toLowerCase().trim();
  const heard = (phrases: readonly string[]) =>
    phrases.some((phrase) => new RegExp(`(?<!${wordLetter})${phrase}(?!${wordLetter})`, 'u').test(said));

  let ambiguous = false;
  // Takes a single match. Several matches also set the shared flag, which turns the whole command
  // into clarify at the end; no match just leaves the slot unset.
  const only = <T>(found: readonly T[]) => {
    ambiguous ||= found.length > 1;
    return found.length === 1 ? found[0] : undefined;
  };
  const namedAmong = (names: readonly string[]) => only(names.filter((name) => heard(wordsOf[name]!)));

  const asking = heard(questionWords);
  // “what do we do” has question words, so “do” is dropped and no number is left, whereas “what do
  // we do, दो” still gives 2.
  const numbers = numberWords.flatMap((words, number) => (heard(words.filter((word) => word !== 'do' || !asking)) ? [number] : []));
  const named = only((Object.keys(SCENES) as SceneId[]).filter((id) => heard(sceneWords[id])));
  const where = named ?? scene;
  const found: Slots = {
    scene: named,
    place: where && namedAmong(SCENES[where].places),
    object: where && namedAmong(SCENES[where].objects),
    guest: namedAmong(SCENES.picnic.guests),
    target: only(numbers),
  };
  // Unset slots must go, since the number of keys left decides between choose and clarify.
  let slots: Slots = Object.fromEntries(Object.entries(found).filter(([, word]) => word !== undefined));
  let intent: ExploreIntentPlan['intent'] = Object.keys(slots).length ? 'choose' : 'clarify';

  const command = (Object.keys(commands) as (keyof typeof commands)[]).find((name) => heard(commands[name]));
  // A command drops the slots but not the flag: “done two three” still ends as clarify.
  if (command) [intent, slots] = [command, {}];
  // Reads numbers, not slots, which a command may just have emptied. While building, “help me put
  // two” is first hint with no slots, then voice_set with target 2.
  if (step === 'build' && numbers.length === 1 && heard(placingWords)) {
    intent = 'voice_set';
    slots = { ...slots, target: numbers[0] };
  }
  // Placing may name 0 to 5, whatever maxTarget is; choosing starts at 1. With maxTarget 3, “four”
  // alone therefore ends as clarify.
  const [least, most] = intent === 'voice_set' ? [0, largestSpoken] : [1, maxTarget];
  if (slots.target !== undefined && (slots.target < least || slots.target > most)) ambiguous = true;
  if (ambiguous) [intent, slots] = ['clarify', {}];
  return { revision, slots, intent, connector: intent === 'clarify' ? 'repair' : 'continue' };
}
