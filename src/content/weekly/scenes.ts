/** Short ways to write the pictures of an activity, for its row. */
import { activityScenes } from '../../../generated/media/activityScenes';
import type { ObjectGroup, SceneOf } from '../learningScene';

type Amount = readonly [count: number, object: string];

const things = (amounts: readonly Amount[]): readonly ObjectGroup[] => amounts.map(([count, object]) => ({ object, count }));

/** Things to count: `counted([3, 'apple'], [2, 'apple'])` shows two groups. */
export const counted = (...amounts: readonly Amount[]): SceneOf<'groups'> => ({ kind: 'groups', uniformUnits: true, groups: things(amounts) });

/** The same, but a thing that is alone is drawn large. */
export const grouped = (...amounts: readonly Amount[]): SceneOf<'groups'> => ({ kind: 'groups', groups: things(amounts) });

/** One thing, at the size of things that are counted. */
export const oneOf = (object: string) => counted([1, object]);

/** A row that goes on; “?” is its gap. */
export const row = (...sequence: readonly string[]): SceneOf<'pattern'> => ({ kind: 'pattern', sequence });

/** Rows of blocks that grow; the next one is asked for. */
export const growing = (...counts: readonly number[]): SceneOf<'growing-groups'> => ({ kind: 'growing-groups', groups: things(counts.map((count) => [count, 'block'])) });

/** Packs of ten and single things. */
export const tens = (...amounts: readonly Amount[]): SceneOf<'join-tens'> => ({ kind: 'join-tens', groups: things(amounts) });

/** Small pictures with a few things each: `panels(['rabbit apple', 'Rabbit is hungry.'])`. */
export const panels = (...told: readonly (readonly [objects: string, caption?: string])[]): SceneOf<'panels'> => ({
  kind: 'panels',
  panels: told.map(([objects, caption = '']) => ({ objects: objects.split(' '), caption })),
});

/** A moment of a story, by the name of its drawing. It is read only when it is shown. */
export const drawn = (name: string, label: string): SceneOf<'illustration'> => ({
  kind: 'illustration',
  get xml() {
    return activityScenes[name];
  },
  label,
});
