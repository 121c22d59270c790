/** How the page and the app around it talk. */
import * as v from 'valibot';

export const mathsChannel = 'tembari-maths-v1';

const channel = v.literal(mathsChannel);
const bare = <Type extends string>(type: Type) => v.object({ channel, type: v.literal(type) });

const mathsMessage = v.pipe(
  v.string(),
  v.maxLength(1500),
  v.parseJson(),
  v.variant('type', [
    bare('ready'),
    bare('idle'),
    bare('hint'),
    bare('counting'),
    bare('exit'),
    v.object({ channel, type: v.literal('say'), value: v.pipe(v.string(), v.maxLength(239)) }),
    v.object({ channel, type: v.literal('complete'), value: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(50)) }),
  ]),
);
export type MathsMessage = v.InferOutput<typeof mathsMessage>;

/** What the page says, or null where it is nothing that the app knows. */
export function readMathsMessage(text: string): MathsMessage | null {
  const message = v.safeParse(mathsMessage, text);
  return message.success ? message.output : null;
}

export interface MathsConfiguration {
  age: number;
  language: 'en' | 'hi';
  /** Lesson numbers. */
  completed: readonly number[];
}
