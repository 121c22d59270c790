/** How a world lives in the app: it runs while the app lets it and someone can see it, and leaves when asked to. */
declare global {
  interface Window {
    TEMBARI_HOST_ACTIVE?: boolean;
    TembariHostLifecycle?: (active: boolean) => void;
    playroomLifecycle?: (active: boolean) => void;
    TembariHostBack?: () => void;
  }
}

export const isInApp = () => !!window.ReactNativeWebView;
export const isFramed = () => window.parent !== window;

export function tellHost(type: 'world-ready' | 'exit') {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(JSON.stringify({ type }));
  else if (isFramed()) window.parent.postMessage({ type }, '*');
}

/** Tells every change of whether the page may run, and answers whether it may now. A page around it speaks by `calls`. */
export function followHost(changed: (active: boolean) => void, calls: readonly string[] = ['visibility', 'lifecycle']) {
  let allowed = window.TEMBARI_HOST_ACTIVE !== false;
  const isActive = () => allowed && !document.hidden;
  const allow = (active: boolean) => {
    // Whoever calls may say anything.
    allowed = active === true;
    changed(isActive());
  };
  window.TembariHostLifecycle = allow;
  window.playroomLifecycle = allow;
  window.TembariHostBack = () => tellHost('exit');
  document.addEventListener('visibilitychange', () => changed(isActive()));
  window.addEventListener('pagehide', () => changed(false));
  // A browser may keep a page that was left, and show it again as it was.
  window.addEventListener('pageshow', ({ persisted }) => persisted && changed(isActive()));
  window.addEventListener('message', ({ source, data }: MessageEvent<{ type?: unknown; active?: unknown } | null>) => {
    if (isFramed() && source === window.parent && calls.includes(String(data?.type))) allow(data?.active === true);
  });
  return isActive;
}
