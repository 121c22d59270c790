/** What the app says to a world's page. Each is a script; a page that lacks the function simply doesn't hear it. */
import { scriptJson } from '../../lib/page/json';

export type Insets = Partial<Record<'top' | 'right' | 'bottom' | 'left', number>>;

const sides = ['top', 'right', 'bottom', 'left'] as const;

/** The page with what its scripts read first: whether they may begin at once. */
export const beginning = (html: string, active: boolean) =>
  html.replace(/<head[^>]*>/i, (head) => `${head}<script>window.TEMBARI_HOST_ACTIVE=${active}</script>`);

export const tellInsets = (insets: Insets) =>
  sides
    .flatMap((side) => {
      const inset = insets[side];
      return inset === undefined ? [] : [`document.documentElement.style.setProperty('--native-${side}','${Math.max(0, Math.round(inset))}px');`];
    })
    .join('');

export const tellActive = (active: boolean) => `(window.TembariHostLifecycle||window.playroomLifecycle)?.(${active});`;

export const askBack = 'window.TembariHostBack?.();';

export const tellChunk = (key: string, value: unknown) => `window.playroomChunkReceived?.(${scriptJson(key)},${scriptJson(value ?? null)});`;

export const openGlowIsland = (key: string) => `window.TembariOpenGlowIsland?.(${scriptJson(key)});`;
