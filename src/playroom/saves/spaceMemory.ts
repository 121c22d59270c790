/** What Space World keeps of a child: up to two texts, each with what it has found and visited. */
import * as v from 'valibot';
import { SPACE_JOURNAL_KEY, SPACE_JOURNAL_MAX_CHARS, SPACE_JOURNAL_MAX_ENTRIES, SPACE_WORLD_KEY, SPACE_WORLD_MAX_CHARS } from './limits';

/**
 * The cap covers both texts together and is checked before either of them is parsed. Each text
 * then has to keep its own limit as well.
 */
const mostChars = 327_680;
const mostMarks = 1800;

const name = v.pipe(v.string(), v.regex(/^[a-z0-9:-]{1,100}$/));
/**
 * Exactly 1800 marks still pass. One more, or a single negative or endless number, fails the whole
 * record.
 */
const marks = v.pipe(
  v.record(name, v.pipe(v.number(), v.finite(), v.minValue(0))),
  v.check((entries) => Object.keys(entries).length <= mostMarks),
);
const journal = v.pipe(v.array(name), v.maxLength(SPACE_JOURNAL_MAX_ENTRIES));

/**
 * The object and record schemas would take an array for an object, so arrays are turned away
 * first. Null and numbers get past this check and fail at the schema behind it.
 */
const isPlain = (value: unknown) => !Array.isArray(value);
const world = v.pipe(v.unknown(), v.check(isPlain), v.object({ found: v.pipe(v.unknown(), v.check(isPlain), marks), visited: v.pipe(v.unknown(), v.check(isPlain), marks) }));
const journey = v.pipe(v.unknown(), v.check(isPlain), v.object({ found: journal, visited: journal }));

/** A clean text of the record: nothing but what the schema names, in its order. */
const recordText = (longest: number, record: typeof world | typeof journey) =>
  v.pipe(v.string(), v.maxLength(longest), v.parseJson(), record, v.transform((value) => JSON.stringify(value)));

const memory = v.pipe(
  v.unknown(),
  v.check((value) => isPlain(value) && lengthOf(value) <= mostChars),
  v.strictObject({
    [SPACE_WORLD_KEY]: v.optional(recordText(SPACE_WORLD_MAX_CHARS, world)),
    [SPACE_JOURNAL_KEY]: v.optional(recordText(SPACE_JOURNAL_MAX_CHARS, journey)),
  }),
);

/**
 * `Object` turns null and undefined into an empty object, so odd input counts 0 instead of
 * throwing. Members that aren't strings count 0 too, and the strict schema refuses them
 * afterwards.
 */
const lengthOf = (value: unknown) =>
  Object.values(Object(value) as object).reduce<number>((sum, text) => sum + (typeof text === 'string' ? text.length : 0), 0);

export type SpaceWorldMemory = Readonly<Partial<Record<typeof SPACE_WORLD_KEY | typeof SPACE_JOURNAL_KEY, string>>>;

/**
 * All or nothing: one bad name or one unknown key gives null. On success the texts are the
 * rewritten ones from `recordText`, not those passed in.
 */
export function parseWorldMemory(value: unknown): SpaceWorldMemory | null {
  const parsed = v.safeParse(memory, value);
  return parsed.success ? parsed.output : null;
}

type Both = Record<'found' | 'visited', Record<string, number> | string[]>;

/** Two clean memories in one. What both have keeps the time of the earlier one. */
export function joinWorldMemories(earlier: SpaceWorldMemory, later: SpaceWorldMemory): SpaceWorldMemory {
  const joined: Record<string, string> = { ...earlier };
  for (const [key, text] of Object.entries(later)) {
    // A key that the earlier memory lacks is read as an empty record, so the later one comes
    // through whole.
    const [old, fresh] = [joined[key] ?? '{}', text].map((one) => JSON.parse(one) as Partial<Both>);
    const both = (field: keyof Both) => {
      const [one = [], other = []] = [old![field], fresh![field]];
      // The later memory decides between list and record. Spreading the earlier record last lets
      // its values win: { a: 5 } joined with { a: 9, b: 2 } gives { a: 5, b: 2 }. In lists a
      // repeated name keeps its first place.
      return Array.isArray(other) ? [...new Set([...(one as string[]), ...other])] : { ...other, ...one };
    };
    joined[key] = JSON.stringify({ found: both('found'), visited: both('visited') });
  }
  return joined;
}
