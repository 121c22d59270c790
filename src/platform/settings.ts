/** What a build may set. Everything else about the app is decided in its code. */
export { narratorVoice } from './narratorVoice';
export { allowsLocalService, serviceOrigin } from './serviceOrigin';

/** The classes that the app is open to. */
export const launchClasses: readonly string[] = ['nursery'];

/** Shows the story studio, class changes, the learning report and the private practice report. */
export const expansionMenu = false;
