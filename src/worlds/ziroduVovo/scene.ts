import * as v from 'valibot';

/** What the harbour keeps of a child's visits. Everything else begins anew. */
export interface HarborScene {
  version: 1;
  muted: boolean;
}

/** What the page finds in its text. */
export interface HarborBoot {
  scene: HarborScene;
  language: 'en' | 'hi';
  /** The harbour itself is as on the first visit. */
  freshVisit: true;
  /** Once the whole town was kept. Such a record is written anew when the child first does something. */
  replaceLegacyScene: boolean;
}

export function readHarborScene(stored: unknown) {
  const record = typeof stored === 'object' && stored ? stored : {};
  return {
    muted: 'muted' in record && record.muted === true,
    /** Kept by a newer version of the app, which alone may write it. */
    newer: 'version' in record && typeof record.version === 'number' && record.version > 1,
    legacy: ['camera', 'blocks', 'items'].some((field) => field in record),
  };
}

const message = v.pipe(
  v.string(),
  v.maxLength(150_000),
  v.parseJson(),
  v.variant('type', [
    v.object({ type: v.literal('world-ready') }),
    v.object({ type: v.literal('exit') }),
    v.object({ type: v.literal('harbor-save'), scene: v.object({ version: v.literal(1), muted: v.optional(v.unknown()) }) }),
  ]),
);

/** What the harbour says, or null where it is nothing that the app knows. */
export function readHarborMessage(text: string) {
  const read = v.safeParse(message, text);
  return read.success ? read.output : null;
}
