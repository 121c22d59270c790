const failed = new Set<string>();

async function isGone(script: string) {
  try {
    return (await fetch(script, { method: 'HEAD', cache: 'no-store' })).status === 404;
  } catch {
    return false;
  }
}

/**
 * A page that stayed open while the app was renewed asks for scripts that are no longer there. Whoever then tries again
 * gets the page anew, and with it the new app; a script that only the network has lost needs no more than the next try.
 */
export const renewOutdatedApp = () =>
  window.addEventListener(
    'error',
    ({ target }) => {
      if (!(target instanceof HTMLScriptElement)) return;
      const { src } = target;
      if (!failed.has(src)) failed.add(src);
      else void isGone(src).then((gone) => gone && window.location.reload());
    },
    true,
  );
