/** Looks a lesson through before children see it: its introduction, some of its pictures, and what keeps a child safe. */
import { nounPictureKind } from '../../pictures/pictureKinds';
import { eaglePicture, trianglePicture } from '../../pictures/reviewedPictures';
import { illustratedScene } from '../../pictures/teachingObjects/illustratedScene';
import type { VisualPart } from '../visualPart';
import type { DiscoveryLesson, DiscoveryQuestion, DiscoveryTeachingStep, WrittenLesson } from './lesson';

/**
 * Keyed by lesson id. An entry replaces the general introduction completely, so the lesson's goal
 * doesn't appear in it.
 */
const INTRODUCTIONS: ReadonlyMap<string, string> = new Map(
  Object.entries({
    'nursery-maths': 'Let’s count pictures together, and touch each one. Then it’s your turn!',
    'nursery-english': 'Let’s look at animals and food! Point, say the name, and try it with me.',
    'nursery-hindi': 'चलो, तस्वीरें देखें और उनके नाम बोलें! पहले साथ-साथ पहचानेंगे, फिर तुम्हारी बारी।',
    'lkg-maths': 'Let’s count, find one more, and play with shapes. Look first, then try your own idea!',
    'lkg-english': 'Let’s say what we see, and listen to how it sounds. Then it’s your turn!',
    'lkg-hindi': 'चलो, सुनें कि शब्द किस आवाज़ से शुरू होता है। रंग भी पहचानेंगे, और तुम भी करके देखना!',
    'ukg-maths': 'Let’s put groups together, take one away, and follow a row of colours. Try it with me!',
    'ukg-english': 'Let’s push sounds together until they make a word, and listen for rhymes. Look at the pictures, and try!',
    'ukg-hindi': 'चलो, अक्षर और आवाज़ें जोड़कर शब्द पढ़ें! पहले साथ-साथ, फिर तुम्हारी बारी।',
  }),
);

/**
 * The general text takes in the goal as a sentence of its own, so a goal without its full stop
 * would run into the next one. Any language other than "hi" gets the English form.
 */
const introduction = ({ id, language, goal }: WrittenLesson) =>
  INTRODUCTIONS.get(id) ??
  (language === 'hi' ? `चलो, साथ सीखें। ${goal} पहले संकेत देखें, फिर अपना विचार आज़माएँ।` : `Let’s explore together. ${goal} Look for clues, then try your idea.`);

const fivePlaces = ['Ten thousands', 'Thousands', 'Hundreds', 'Tens', 'Ones'];
/**
 * Digits and headings pair up by position, highest place first, so both lists need the same
 * length. Zeros must be written out: [5, 4, 0, 0, 6] is 54,006, and leaving one out would shift
 * the digits to wrong headings.
 */
const placeValue = (digits: readonly number[], places: readonly string[] = fivePlaces): readonly VisualPart[] => [{ type: 'place-value', digits, places, label: 'Read each digit under its place heading' }];
const tensAndOnes = (tens: number, ones: number) => placeValue([tens, ones], ['Tens', 'Ones']);

const river: readonly VisualPart[] = [{ type: 'image', src: '/assets/lesson-options/river-v1.webp', label: 'A river flowing along a channel through the land' }];
const snake: readonly VisualPart[] = [{ type: 'image', src: '/assets/real-media/snake.webp', label: 'Look closely at this snake’s body and covering' }];

/** Changes the entries at some places; a place that the list lacks stays out. */
const changed = <Entry>(entries: readonly Entry[], changes: Readonly<Record<number, (entry: Entry) => Partial<Entry>>>) =>
  entries.map((entry, place) => (changes[place] ? { ...entry, ...changes[place](entry) } : entry));

/**
 * Returns just the fields that change. They are laid over the lesson one level deep, so a fix for
 * a nested object such as `worked` has to copy its other fields itself.
 */
type Fix = (lesson: WrittenLesson) => Partial<WrittenLesson>;
/**
 * Called first with the changes and later with the lesson. The keys are places counted from 0, so
 * 2 means the third step.
 */
const steps = (changes: Readonly<Record<number, (step: DiscoveryTeachingStep) => Partial<DiscoveryTeachingStep>>>) => ({ teaching }: WrittenLesson) => ({ teaching: changed(teaching, changes) });
const questions = (changes: Readonly<Record<number, (question: DiscoveryQuestion) => Partial<DiscoveryQuestion>>>) => ({ questions: asked }: WrittenLesson) => ({ questions: changed(asked, changes) });
/**
 * Ignores the old entry and replaces its pictures completely. It fits steps, questions and guide
 * entries alike, since each has a `visual`; to keep the old pictures, spread them as the lkg-maths
 * fix does.
 */
const shows = (visual: readonly VisualPart[]) => () => ({ visual });

/**
 * Several fixes for one lesson run in the listed order, each on the result of the one before. They
 * find steps and questions by place alone, so moving one inside a lesson means changing its number
 * here too. A lesson may lack `guide` or `worked`; such a fix then returns an empty object and
 * changes nothing.
 */
const FIXES: ReadonlyMap<string, readonly Fix[]> = new Map(
  Object.entries<readonly Fix[]>({
    'lkg-maths': [steps({ 2: ({ text, visual }) => ({ text: `${text} A triangle has three straight sides and three corners.`, visual: [...visual, trianglePicture] }) })],
    'evs-la-c4-ch01-g01': [
      questions({
        3: () => ({
          prompt: 'Every morning at nine, a big boat takes people and bicycles across the river. At ten it comes back. How do they travel?',
          explanation: 'A ferry takes people across the water. Go only with a grown-up you know, and follow the safety rules there. Never step into floodwater.',
        }),
      }),
      steps({ 2: ({ text }) => ({ text: `${text} Never step into floodwater. If water covers the way, stay back and tell a grown-up.` }) }),
    ],
    'maths-c5-ch01-g1': [
      steps({ 0: shows(tensAndOnes(1, 0)), 1: shows(tensAndOnes(4, 2)), 2: shows(tensAndOnes(4, 0)) }),
      questions({ 0: shows(placeValue([1, 2, 3, 4, 5])), 1: shows(placeValue([1, 4, 7, 1, 6])), 2: shows(placeValue([1, 7, 0, 8, 7])), 3: shows(placeValue([5, 4, 0, 0, 6])) }),
      ({ worked }) => (worked ? { worked: { ...worked, visual: tensAndOnes(4, 2), revealedVisual: tensAndOnes(4, 2) } } : {}),
    ],
    'gk-c3-ch02-g1': [steps({ 2: shows(river) }), ({ guide }) => (guide ? { guide: changed(guide, { 2: shows(river) }) } : {})],
    'evs-la-c5-ch01-g10': [questions({ 2: shows([eaglePicture]), 3: shows([illustratedScene(['dog', 'flower'], 'An animal exploring near a flower')]) })],
    'evs-la-c5-ch02-g01': [questions({ 0: shows(snake), 2: shows(snake) })],
    'maths-c2-ch01-g1': [() => ({ away: 'With a grown-up, put some large blocks into equal groups. Then tell how you counted them.' })],
  }),
);

/**
 * The anchors matter: [12] stands for one digit, 1 or 2, so "class-12" doesn't match.
 */
const early = /^(?:nursery|lkg|ukg|class-[12])$/;

/** The first lessons about words ask with pictures of these very words. */
function pictured(question: DiscoveryQuestion): DiscoveryQuestion {
  const kind = nounPictureKind(question.scene);
  // A label without a picture kind drops out of the list here, which is how the next line notices
  // a gap.
  const answers = question.choices.flatMap(({ label }) => nounPictureKind(label) ?? []);
  // The scene's word wins. Without it, the answers count only as a full set: if two of three
  // labels have a kind, the lengths 2 and 3 differ and no picture is made, because a partial row
  // could hint at the answer.
  const kinds = kind ? [kind] : answers.length === question.choices.length ? answers : [];
  return kinds.length ? { ...question, visual: [illustratedScene(kinds, question.prompt)] } : question;
}

/**
 * Applies the fixes first and the word pictures last, so a word picture replaces even a `visual`
 * that a fix has set. The introduction is made from the lesson as written: a fix that changes the
 * goal would not show up there.
 */
export function reviewDiscovery(lesson: WrittenLesson): DiscoveryLesson {
  // The lesson is the starting value, so an id without fixes passes through unchanged.
  const fixed = (FIXES.get(lesson.id) ?? []).reduce<WrittenLesson>((so, fix) => ({ ...so, ...fix(so) }), lesson);
  // Both tests must hold: "ukg-hindi" in grade "ukg" passes, while "science-c1-ch02-g1" fails on
  // its ending although class-1 is an early grade.
  const aboutWords = early.test(lesson.grade) && /(?:english|hindi)$/.test(lesson.id);
  return { ...fixed, intro: introduction(lesson), questions: aboutWords ? fixed.questions.map(pictured) : fixed.questions };
}
