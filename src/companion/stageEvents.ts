/** What the companion's page tells the app. */
import * as v from 'valibot';
import { COMPANION_CHANNEL, PLAY_ACTIONS } from './channel';

/**
 * The type picks the one shape to check against. Keys that a shape does not name, such as channel,
 * are left out of the result.
 */
const companionEvent = v.variant('type', [
  v.object({ type: v.picklist(['boot', 'ready', 'press']) }),
  v.object({ type: v.literal('play'), action: v.picklist(PLAY_ACTIONS), source: v.picklist(['tap', 'hover', 'control']) }),
  v.object({ type: v.literal('error'), message: v.pipe(v.string(), v.transform((message) => message.slice(0, 240))) }),
]);
export type CompanionEvent = v.InferOutput<typeof companionEvent>;

const ofCompanion = v.object({ channel: v.literal(COMPANION_CHANNEL) });
/**
 * The order matters: length is checked before parsing, and the channel before companionEvent drops
 * it.
 */
const pageMessage = v.pipe(
  v.string(),
  v.maxLength(2048),
  v.parseJson(),
  v.check((message) => v.is(ofCompanion, message)),
  companionEvent,
);

/**
 * Takes any value and does not throw on bad input.
 */
export function parseCompanionEvent(data: unknown): CompanionEvent | undefined {
  const event = v.safeParse(pageMessage, data);
  return event.success ? event.output : undefined;
}
