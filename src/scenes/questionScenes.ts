import type { LearningScene, ObjectGroup, QuestionScenes } from './learningScene';

type Amount = readonly [count: number, object: string];

const groups = (...amounts: readonly Amount[]): ObjectGroup[] => amounts.map(([count, object]) => ({ object, count }));
const counted = (...amounts: readonly Amount[]): LearningScene => ({ kind: 'groups', uniformUnits: true, groups: groups(...amounts) });
const growing = (...counts: readonly number[]): QuestionScenes => ({
  scene: { kind: 'growing-groups', groups: groups(...counts.map((count) => [count, 'block'] as const)) },
});

/** One thing, at the size of things that are counted. */
export const oneOf = (object: string) => counted([1, object]);

/**
 * The service compares these records member by member: what is left out stays out, and null is something else.
 */
export const numberScenes: ReadonlyMap<string, readonly QuestionScenes[]> = new Map(
  Object.entries<readonly QuestionScenes[]>({
    'w1-nursery-numbers': [
      { choices: [counted([2, 'apple']), counted([3, 'apple']), counted([1, 'apple'])] },
      { scene: counted([2, '⭐']) },
      { scene: counted([1, 'berry'], [2, 'berry']), choices: [counted([1, 'berry']), counted([2, 'berry']), null] },
    ],
    'w1-lkg-numbers': [
      { scene: counted([3, 'butterfly']) },
      { scene: { kind: 'pattern', sequence: ['1', '2', '3', '?'] } },
      { choices: [counted([1, '■']), counted([1, '●']), counted([1, '▲'])] },
    ],
    'w1-ukg-numbers': [
      { scene: counted([2, 'apple'], [1, 'apple']) },
      { scene: { kind: 'pattern', sequence: ['🔵', '🟡', '🔵', '🟡', '🔵', '?'] } },
      { scene: { kind: 'fingers', initial: 5, planted: 1 } },
    ],
    'w1-class-1-numbers': [
      { scene: counted([3, 'bird'], [2, 'bird']) },
      { scene: { kind: 'plant', initial: 7, planted: 2 } },
      { scene: counted([8, 'block'], [6, 'block']) },
    ],
    'w1-class-2-numbers': [
      { scene: { kind: 'join-tens', groups: groups([24, 'shell'], [13, 'shell']) } },
      { scene: { kind: 'share', object: 'grape', total: 12, friends: 2 } },
      { choices: [counted([1, '■']), counted([1, '●']), counted([1, '▲'])] },
    ],
    'w2-nursery-numbers': [
      { scene: counted([3, 'apple']) },
      { choices: [counted([2, '⭐']), counted([1, '⭐']), counted([3, '⭐'])] },
      { scene: counted([2, 'block'], [1, 'block']) },
    ],
    'w2-lkg-numbers': [
      { scene: { kind: 'pattern', sequence: ['1', '2', '3', '4', '?'] } },
      { choices: [counted([1, '▲']), counted([1, '■']), counted([1, '●'])] },
      { scene: { kind: 'take-away', object: 'stone', initial: 4, planted: 1, from: 'My pebbles', to: 'For my friend' } },
    ],
    'w2-ukg-numbers': [
      { scene: { kind: 'take-away', object: 'flower', initial: 5, planted: 2, from: 'Garden', to: 'Picked flowers' } },
      { scene: { kind: 'pattern', sequence: ['▲', '●', '▲', '●', '▲', '?'] } },
      { scene: counted([3, 'leaf'], [5, 'leaf']) },
    ],
    'w2-class-1-numbers': [
      { scene: counted([6, 'bird'], [3, 'bird']) },
      { scene: { kind: 'plant', initial: 10, planted: 4 } },
      { scene: { kind: 'join-tens', groups: groups([9, 'block'], [15, 'block'], [12, 'block']) } },
    ],
    'w2-class-2-numbers': [
      { scene: { kind: 'join-tens', groups: groups([32, 'shell'], [15, 'shell']) } },
      { scene: { kind: 'share', object: 'grape', total: 15, friends: 3 } },
      { scene: { kind: 'lend-packs', packs: 6, perPack: 10, loose: 1, take: 2 } },
    ],
  }),
);

/** Single questions of other activities, by activity and place. */
export const singleScenes: ReadonlyMap<string, QuestionScenes> = new Map(
  Object.entries({
    'w1-class-1-pattern/2': growing(1, 2, 3, 4),
    'w1-class-2-pattern/0': growing(2, 4, 6, 8),
    'w2-class-1-pattern/0': growing(3, 6, 9, 12),
    'w2-class-2-pattern/0': growing(3, 6, 9, 12),
  }),
);

/** What a language question speaks of, where its answers are no pictures themselves. */
export const spokenObjects: ReadonlyMap<string, string> = new Map(
  Object.entries({
    'w1-lkg-english/1': 'cat',
    'w1-lkg-hindi/1': 'lotus',
    'w1-ukg-hindi/2': 'flower',
    'w2-nursery-english/2': 'fish',
    'w2-nursery-hindi/2': 'fish',
    'w2-lkg-english/2': 'fish',
    'w2-lkg-hindi/2': 'fish',
    'w2-ukg-english/2': 'fish',
    'w2-ukg-hindi/2': 'fish',
  }),
);
