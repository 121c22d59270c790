/** Gives lessons that are mostly words a picture made of named things. */
import { illustratedScene } from '../../pictures/teachingObjects/illustratedScene';
import type { VisualPart, VisualPartOf } from '../visualPart';
import type { WrittenLesson } from './lesson';

/**
 * Just the fields that differ from question to question. The part's `type` and `label` are the
 * same for all of them and are added in illustrateDiscovery. Each number in `groups` is the size
 * of one group, so [3, 2] is three birds and then two.
 */
type ObjectGroups = Pick<VisualPartOf<'object-groups'>, 'object' | 'groups' | 'container'>;

/**
 * Keys are the lesson's id and the question's place, counted from 0: 'class-1-maths/3' is the
 * fourth question. Moving a question in its lesson means changing its key here, or the picture
 * lands on another question. The numbers must also agree with the written answer: [3, 2] belongs
 * to a question whose right choice is 5, and [4, 2] to one whose right choice is 6.
 */
const QUESTION_OBJECT_GROUPS: ReadonlyMap<string, ObjectGroups> = new Map(
  Object.entries({
    'nursery-maths/0': { object: 'apple', groups: [1] },
    'nursery-maths/1': { object: 'star', groups: [2] },
    'lkg-maths/0': { object: 'butterfly', groups: [3] },
    'ukg-maths/0': { object: 'apple', groups: [2, 1] },
    'class-1-maths/0': { object: 'bird', groups: [3, 2] },
    'class-1-maths/3': { object: 'bird', groups: [4, 2] },
    'class-3-maths/0': { object: 'apple', groups: [4, 4, 4], container: 'basket' },
    'class-3-maths/3': { object: 'apple', groups: [3, 3, 3, 3], container: 'basket' },
  }),
);

/** What the first three teaching steps show. */
const TEACHING_SCENE_OBJECTS: ReadonlyMap<string, readonly (readonly string[])[]> = new Map(
  Object.entries({
    'lkg-english': [[], ['dog', 'log'], []],
    'ukg-english': [['dog'], ['rain'], ['fox', 'box']],
    'class-1-english': [['green-ball'], ['cat', 'jump'], ['cup', 'cups']],
    'class-2-english': [['cold', 'coat'], ['children-play'], ['open-door', 'closed-door']],
    'class-3-english': [['seed', 'rain', 'sprout'], ['jump'], ['tree']],
    'class-4-english': [['sun', 'puddle'], ['cat', 'cats'], ['bags']],
    'class-5-english': [[], ['cold', 'children-play'], ['dry-soil']],
    'ukg-hindi': [['speech'], ['tap'], ['distance']],
    'class-1-hindi': [['banana'], ['speech'], []],
    'class-2-hindi': [['water-plant'], ['up-down'], ['child', 'children']],
    'class-3-hindi': [['run'], ['red-ball'], ['rain', 'wet-soil']],
    'class-4-hindi': [['run'], ['reading-child', 'reading-children'], ['rain', 'sprout']],
    'class-5-hindi': [['teamwork'], ['sun', 'umbrella'], ['tap', 'water']],
  }),
);

/**
 * `step` counts from 0. In 'class-1-english' step 1 gives one scene with the cat and the jumping
 * child, in that order. The order matters, because the cues in the lesson files point at a share
 * of the picture's width.
 */
export function teachingScene(lessonId: string, step: number): VisualPart | undefined {
  // A lesson that is not in the table and a step beyond its list both end as an empty list, so
  // neither needs a check of its own.
  const objects = TEACHING_SCENE_OBJECTS.get(lessonId)?.[step] ?? [];
  // An empty list means that the step gets no extra picture, as with the first step of
  // 'lkg-english'. Undefined tells illustrateDiscovery to leave such a step alone.
  return objects.length ? illustratedScene(objects, 'Picture to explore with your companion') : undefined;
}

/**
 * Builds a new lesson and leaves the written one untouched, which matters because the lesson
 * file's object is shared by everyone who imports it. discoveryLesson runs this before
 * reviewDiscovery and addMathsScenes, so both receive the pictures added here. Run it once per
 * lesson: a second pass would put each teaching scene in front again.
 */
export function illustrateDiscovery<Lesson extends WrittenLesson>(lesson: Lesson): Lesson {
  return {
    ...lesson,
    teaching: lesson.teaching.map((step, index) => {
      // The place in the list is the only link between a step and its scene. A step put in at the
      // front would shift all the pictures after it by one.
      const scene = teachingScene(lesson.id, index);
      // The scene goes in front of what the step already shows, so it also becomes the picture
      // that discoveryCover finds first. In 'class-1-hindi' the banana comes before the written
      // word.
      return scene ? { ...step, visual: [scene, ...step.visual] } : step;
    }),
    questions: lesson.questions.map((question, index) => {
      const things = QUESTION_OBJECT_GROUPS.get(`${lesson.id}/${index}`);
      // Here the picture replaces whatever the question had, unlike in the teaching steps. A
      // visual written in the lesson file for one of these questions would be dropped.
      return things ? { ...question, visual: [{ type: 'object-groups', ...things, label: 'Picture for this question' }] } : question;
    }),
  };
}

/** The first picture of a lesson; of a gallery its first view. */
export function discoveryCover({ teaching }: Pick<WrittenLesson, 'teaching'>): readonly VisualPart[] {
  // Takes the first visual of each step that is not text, and then the first of those, so steps
  // without a picture are passed over. If no step has one, `cover` is undefined and the result is
  // an empty list. Lessons that leave `visual` empty need illustrateDiscovery first, or there is
  // nothing to find.
  const [cover] = teaching.flatMap(({ visual }) => visual.filter(({ type }) => type !== 'text').slice(0, 1));
  if (!cover) return [];
  return [cover.type === 'gallery' ? { type: 'image', ...cover.views[0] } : cover];
}
