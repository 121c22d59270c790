/** The page's talk with whatever is around it: the app, or a page that shows it in a frame. */
import { isFramed, isInApp } from '../../../lib/page/host';
import { mathsChannel, type MathsConfiguration, type MathsMessage } from '../channel';

/**
 * What the surroundings may use: `mathsInitial` is read once, after “ready” has been told, and
 * `mathsConfigure` is there from `whenConfigured` on.
 */
declare global {
  interface Window {
    mathsInitial?: unknown;
    mathsConfigure?: (given: unknown) => void;
  }
}

/**
 * One value for a message that carries one and none for the others, so that the compiler checks
 * what `tell` is given against the message's type.
 */
type Value<Type extends MathsMessage['type']> = Extract<MathsMessage, { type: Type }> extends { value: infer Given } ? [value: Given] : [];

export function tell<Type extends MathsMessage['type']>(type: Type, ...[value = null]: Value<Type> | [null?]) {
  const message = { channel: mathsChannel, type, value };
  // The app's bridge takes text, hence the JSON; a parent page gets the object itself, and only if
  // it has the same origin. A page on its own sends nothing.
  if (isInApp()) window.ReactNativeWebView!.postMessage(JSON.stringify(message));
  else if (isFramed()) window.parent.postMessage(message, location.origin);
}

const ages = [2, 3, 4, 5, 6];

/**
 * Each field falls back by itself, and null counts as an empty object. An age of 9, the language
 * “fr” and completed [3, '4', 51] become 3, “en” and [3].
 */
function readConfiguration(given: unknown): MathsConfiguration {
  const { age, language, completed } = (given ?? {}) as Record<string, unknown>;
  return {
    age: ages.includes(age as number) ? (age as number) : 3,
    language: language === 'hi' ? 'hi' : 'en',
    completed: Array.isArray(completed) ? completed.filter((lesson) => Number.isInteger(lesson) && lesson >= 1 && lesson <= 50) : [],
  };
}

/** Begins with the first configuration that anybody gives; later ones change nothing. */
export function whenConfigured(begin: (configuration: MathsConfiguration) => void) {
  let begun = false;
  const configure = (given: unknown) => {
    if (begun) return;
    // Set before `begin` runs, so that a second call from within it changes nothing either.
    begun = true;
    begin(readConfiguration(given));
  };
  window.mathsConfigure = configure;
  window.addEventListener('message', ({ source, origin, data }: MessageEvent<{ channel?: unknown } | null>) => {
    if (isFramed() && source === window.parent && origin === location.origin && data?.channel === 'maths-config') configure(data);
  });
  // Told only when both ways in are open, so that an answer which comes at once is not lost.
  tell('ready');
  if (window.mathsInitial) configure(window.mathsInitial);
}
