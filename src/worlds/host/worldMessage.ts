import * as v from 'valibot';

const worldMessage = v.pipe(
  v.string(),
  v.maxLength(512),
  v.parseJson(),
  v.variant('type', [
    v.object({ type: v.literal('world-ready') }),
    v.object({ type: v.literal('exit') }),
    v.object({ type: v.literal('world-mute'), muted: v.boolean() }),
  ]),
);

/** What a world says, or null where it is nothing that the app knows. */
export function readWorldMessage(text: string) {
  const message = v.safeParse(worldMessage, text);
  return message.success ? message.output : null;
}
