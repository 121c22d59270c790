/** What a build may set. Everything else about the app is decided in its code. */
export { allowsLocalService, serviceOrigin } from './serviceOrigin';

/** The classes that the app is open to. */
export const launchClasses: readonly string[] = ['nursery'];

/** Shows the story studio, class changes, the learning report and the private practice report. */
export const expansionMenu = false;

/** The speech provider's name for the narrator's voice. */
export const narratorVoice = process.env.EXPO_PUBLIC_NARRATOR_VOICE ?? 'tembari-varumi-1';
