/** The talk between a teaching film and its page. */
import * as v from 'valibot';
import type { TeachingKind } from './kinds';

/**
 * Stamped on commands by the stage and demanded of messages from the page, so both sides must use
 * the same text.
 */
export const TEACHING_CHANNEL = 'tembari-teaching-v1';

/**
 * The channel is left out here because the stage adds it on sending.
 */
export type TeachingCommand =
  | { type: 'configure'; kind: TeachingKind; reduced: boolean; language: 'en' | 'hi'; autoplay: boolean }
  | { type: 'play' | 'pause' | 'next' | 'restart' }
  | { type: 'select'; index: number };

const channel = v.literal(TEACHING_CHANNEL);
/**
 * Index of a shell, from 0: five at most.
 */
const shell = v.pipe(v.number(), v.integer(), v.minValue(0), v.maxValue(4));

/**
 * `type` decides which shape is checked. The loose objects let additional members through, and a
 * selection with a repeated shell is refused.
 */
const teachingMessage = v.variant('type', [
  v.looseObject({ channel, type: v.picklist(['ready', 'configured', 'ended', 'error']) }),
  v.looseObject({ channel, type: v.literal('beat'), beat: v.picklist([0, 1, 2]) }),
  v.looseObject({ channel, type: v.literal('state'), playing: v.boolean(), time: v.pipe(v.number(), v.finite()) }),
  v.looseObject({
    channel,
    type: v.literal('selection'),
    index: shell,
    selected: v.pipe(v.array(shell), v.maxLength(5), v.check((shells) => new Set(shells).size === shells.length)),
  }),
]);

type FromPage = v.InferOutput<typeof teachingMessage>;
/** The stage itself reports an error, too, when its page can't be shown. */
export type TeachingMessage = FromPage | { type: 'error' };

export function parseTeachingMessage(data: unknown): FromPage | null {
  // `safeParse` reports a mismatch in its result; the catch is for text that is no JSON.
  try {
    const message = v.safeParse(teachingMessage, typeof data === 'string' ? JSON.parse(data) : data);
    return message.success ? message.output : null;
  } catch {
    return null;
  }
}
