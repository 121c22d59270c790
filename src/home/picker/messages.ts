import * as v from 'valibot';

/** A destination as the picker's page draws it. */
export interface PickerTile {
  id: string;
  label: string;
  spoken: string;
  picture: string;
}

export interface PickerData {
  language: 'en' | 'hi';
  tiles: PickerTile[];
}

const pickerMessage = v.pipe(
  v.string(),
  v.maxLength(100),
  v.parseJson(),
  v.variant('type', [
    v.object({ type: v.literal('pop'), value: v.pipe(v.number(), v.integer(), v.minValue(0)) }),
    v.object({ type: v.literal('open'), value: v.string() }),
  ]),
);
type PickerMessage = v.InferOutput<typeof pickerMessage>;

/** What the page says, or nothing when it makes no sense for these destinations. */
export function readPickerMessage(text: string, ids: readonly string[]): PickerMessage | null {
  const message = v.safeParse(pickerMessage, text);
  if (!message.success) return null;
  const { type, value } = message.output;
  const known = type === 'pop' ? value < ids.length - 1 : ids.includes(value);
  return known ? message.output : null;
}
