/** What Duradovu remembers: texts of JSON, each under its own key. */
import { parseGlowIsland } from '../../content/explorerWorlds';
import { loadPlay, savePlay } from '../../storage/playroom';
import { GLOW_LIMITS, isGlowKey, type GlowKey } from './limits';

export type GlowMemory = Partial<Record<GlowKey, string>>;

/** The most entries of what is a list. */
const longestLists: Partial<Record<GlowKey, number>> = { flowers: 120, threads: 40, toys: 20 };

/**
 * Expects parsed JSON. Keys with a longest list take an array up to that length, whose elements
 * are not looked at; camera, keepsake and deliveries reach the last line, which needs an object
 * that is neither null nor a list.
 */
function fits(key: GlowKey, value: unknown) {
  if (key === 'mute') return typeof value === 'boolean';
  if (key === 'carry') return parseGlowIsland(value) !== undefined;
  const longest = longestLists[key];
  if (longest !== undefined) return Array.isArray(value) && value.length <= longest;
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/**
 * Length is checked before parsing, so an overlong text is never parsed. What is not JSON throws
 * there and counts as invalid.
 */
export function validGlowValue(key: GlowKey, text: unknown): text is string {
  if (typeof text !== 'string' || text.length > GLOW_LIMITS[key]) return false;
  try {
    return fits(key, JSON.parse(text));
  } catch {
    return false;
  }
}

const recordOf = (key: GlowKey) => `world:duradovu:${key}`;

export async function loadGlowMemory(owner: string, child: string): Promise<GlowMemory> {
  const memory: GlowMemory = {};
  const keys = Object.keys(GLOW_LIMITS) as GlowKey[];
  // Promise.all keeps the order of keys, which lets the index below pair each text with its key.
  // One failed read rejects the whole load.
  const texts = await Promise.all(keys.map((key) => loadPlay(owner, child, recordOf(key))));
  keys.forEach((key, index) => {
    const text = texts[index];
    if (validGlowValue(key, text)) memory[key] = text;
  });
  return memory;
}

/**
 * Refused keys and texts are dropped without an error, and what was kept stays.
 */
export async function saveGlowEntry(owner: string, child: string, key: unknown, text: unknown) {
  if (isGlowKey(key) && validGlowValue(key, text)) await savePlay(owner, child, recordOf(key), text);
}

/** One visit. Whether it is silent outlasts it; everything else is the page's own for as long as the child stays. */
export async function openGlowKeeper(owner: string, child: string) {
  // A failed read counts as nothing kept, so the visit still opens.
  const { mute } = await loadGlowMemory(owner, child).catch((): GlowMemory => ({}));
  let latest: GlowMemory = mute === undefined ? {} : { mute };
  return {
    latest: () => latest,
    saveMute(text: string) {
      latest = { mute: text };
      return saveGlowEntry(owner, child, 'mute', text);
    },
  };
}
