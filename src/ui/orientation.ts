/** Which way a screen would like to be held. The app never forces a turn: it only asks. */
import { ACTIVITY_ORIENTATION, type Orientation } from './activityOrientations';

type Params = Readonly<Record<string, string | string[] | undefined>>;

const immersiveFolders = ['/activity/', '/discovery/', '/practice/', '/language-practice/', '/workbook-activity/', '/reader/'];
const immersivePages = ['/playroom', '/explore-rupo', '/plant-water', '/story-studio'];
const routesById = ['reader', 'activity', 'discovery'];

export function orientationRoute(path: string) {
  const folder = routesById.find((name) => path.startsWith(`/${name}/`));
  return folder ? `${folder}/[id]` : path.slice(1);
}

export function experienceOrientation(route: string, params: Params): Orientation {
  if ((route === 'playroom' && params.world === 'jungle') || route === 'reader/[id]' || route === 'story-studio') return 'landscape';
  if (route !== 'activity/[id]' && route !== 'discovery/[id]') return 'portrait';
  return (typeof params.id === 'string' && ACTIVITY_ORIENTATION.get(params.id)) || 'portrait';
}

/** What the device may do on a screen, whatever the screen would like. */
export const nativeOrientation = (_route: string, _params: object) => 'all' as const;

export const isImmersivePath = (path: string) =>
  immersivePages.includes(path) || immersiveFolders.some((folder) => path.startsWith(folder));

/** What a screen asks for when the device is held the other way, or null when it is content. */
export function wantedTurn(path: string, params: Params, window: { width: number; height: number }): Orientation | null {
  if (!isImmersivePath(path) || params.orientationFallback === 'true') return null;
  const wanted = experienceOrientation(orientationRoute(path), params);
  const held = window.width > window.height ? 'landscape' : 'portrait';
  return wanted === held ? null : wanted;
}
