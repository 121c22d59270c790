/** No screen shows this yet. What a child played last, for a card that leads back there. */
import * as v from 'valibot';
import { EXPLORER_LABS, EXPLORER_WORLDS } from '../../content/explorerWorlds';
import { loadPlay, savePlay } from '../../storage/playroom';

const record = 'world:recent';
const updatedAt = v.pipe(v.number(), v.safeInteger(), v.minValue(0));
/**
 * The schema accepts these ids alone, so a kept entry for a place that has left the lists loads as
 * null.
 */
const places = [...EXPLORER_WORLDS, ...EXPLORER_LABS].map(({ id }) => id);

/**
 * The kind selects which shape is checked. Fields that a shape doesn't name are stripped from the
 * output.
 */
const recentPlay = v.variant('kind', [
  v.object({ kind: v.literal('creation'), updatedAt }),
  v.object({ kind: v.literal('world'), world: v.picklist(places), updatedAt }),
]);

export type RecentPlay = v.InferOutput<typeof recentPlay>;

export function parseRecentPlay(value: unknown): RecentPlay | null {
  const parsed = v.safeParse(recentPlay, value);
  return parsed.success ? parsed.output : null;
}

export async function loadRecentPlay(owner: string, child: string) {
  // Stays outside the try: a failed read rejects, while a missing, broken or invalid text gives
  // null.
  const text = await loadPlay(owner, child, record);
  try {
    return parseRecentPlay(JSON.parse(text ?? 'null'));
  } catch {
    return null;
  }
}

export async function saveRecentPlay(owner: string, child: string, value: unknown) {
  const clean = parseRecentPlay(value);
  // An invalid value is dropped silently, and the entry kept before stays.
  if (clean) await savePlay(owner, child, record, JSON.stringify(clean));
}
