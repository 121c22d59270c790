/** Which way a screen would like to be held. The app never forces a turn: it only asks. */
type Orientation = 'portrait' | 'landscape';

type Params = Readonly<Record<string, string | string[] | undefined>>;

const immersiveFolders = ['/activity/', '/discovery/', '/practice/', '/language-practice/', '/workbook-activity/', '/reader/'];
const immersivePages = ['/playroom', '/explore-rupo', '/plant-water', '/story-studio'];
const routesById = ['reader', 'activity', 'discovery'];
const wideActivities = ['maths-c5-ch02-g1'];

export function orientationRoute(path: string) {
  const folder = routesById.find((name) => path.startsWith(`/${name}/`));
  return folder ? `${folder}/[id]` : path.slice(1);
}

export function experienceOrientation(route: string, params: Params): Orientation {
  const wide =
    (route === 'playroom' && params.world === 'jungle') ||
    route === 'reader/[id]' ||
    route === 'story-studio' ||
    ((route === 'activity/[id]' || route === 'discovery/[id]') && wideActivities.some((id) => id === params.id));
  return wide ? 'landscape' : 'portrait';
}

export const isImmersivePath = (path: string) =>
  immersivePages.includes(path) || immersiveFolders.some((folder) => path.startsWith(folder));

/** What a screen asks for when the device is held the other way, or null when it is content. */
export function wantedTurn(path: string, params: Params, window: { width: number; height: number }): Orientation | null {
  if (!isImmersivePath(path) || params.orientationFallback === 'true') return null;
  const wanted = experienceOrientation(orientationRoute(path), params);
  const held = window.width > window.height ? 'landscape' : 'portrait';
  return wanted === held ? null : wanted;
}
