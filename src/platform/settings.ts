/**
 * What a build may set. `launchClasses` and `expansionMenu` are constants, to edit here; the others are given to the build as
 * `EXPO_PUBLIC_…`. Everything else about the app is decided in its code.
 */
export { narratorVoice } from './narratorVoice';
export { allowsLocalService, serviceOrigin } from './serviceOrigin';

/** The classes that the app is open to. */
export const launchClasses: readonly string[] = ['nursery'];

/** Shows the story studio, class changes, the learning report, the check of the play pack and the private practice report. */
export const expansionMenu = false;

/** The parent account that may see every class at any time; the local service has an example of it. */
export const DESIGNATED_ADMIN_ID = process.env.EXPO_PUBLIC_DESIGNATED_ADMIN_ID ?? '00000000-0000-4000-8000-000000000003';
