/** The ideas that are best seen moving: small things that are counted, joined, compared, planted or shared out. */
import type { WrittenLesson } from './lesson';

export interface TeachingModelSpec {
  kind: 'count' | 'add' | 'compare' | 'take' | 'share';
  /** How many there are at first, or in the first group. */
  a: number;
  /** The second group, what is taken away, or the friends who share. */
  b: number;
  object: string;
  /** The very sentence that the model was made for. */
  expected: string;
}

const model = (kind: TeachingModelSpec['kind'], a: number, b: number, expected: string, object = 'ball'): TeachingModelSpec => ({ kind, a, b, object, expected });

export const TEACHING_MODELS: ReadonlyMap<string, TeachingModelSpec> = new Map(
  Object.entries({
    'nursery-maths/0': model('count', 2, 0, 'Touch each counter once. Say “one, two”. There are two counters.'),
    'nursery-maths/1': model('count', 3, 0, 'I touch one counter, then the next, then the next: one, two, three.'),
    'nursery-maths/2': model('compare', 1, 3, 'This group has one. This group has three. Three is more than one.'),
    'lkg-maths/0': model('count', 4, 0, 'Four counters: one, two, three, four. The last number tells how many.'),
    'ukg-maths/0': model('add', 1, 1, 'One counter and one more make two. Count the joined group.'),
    'class-1-maths/0': model('add', 2, 1, 'Two counters and one more make three. Start at two and count on one.'),
    'class-1-maths/1': model('take', 4, 1, 'Four seeds, then plant one. Four minus one leaves three.', 'seed'),
    'class-1-maths/2': model('compare', 5, 3, 'Five is greater than three. There are more counters in the first group.'),
    'class-2-maths/1': model('share', 6, 2, 'Share six counters between two friends. Give one to each in turn: three each.'),
  }),
);

/** A step whose words have changed goes back to its pictures. */
export function discoveryTeachingModel({ id, teaching }: Pick<WrittenLesson, 'id' | 'teaching'>, step: number): TeachingModelSpec | null {
  const found = TEACHING_MODELS.get(`${id}/${step}`);
  return found && teaching[step]?.text === found.expected ? found : null;
}
