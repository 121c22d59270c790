/** Runs in every playroom page before its own scripts: the page lives as long and as loud as the app lets it. */
import { post } from '../../lib/page/bridge';
import { connectGlowPage } from './glowPage';
import { createPageMemory } from './pageMemory';
import { takeFrames, takeIntervals, takeSound } from './takeOver';
import { faultOf } from './worldFault';

interface PlayroomWindow {
  PLAYROOM_CONFIG?: { startWorld?: string; memory?: Record<string, string>; glowMemory?: Record<string, string> };
  TEMBARI_EMBEDDED?: boolean;
  TembariWorld?: { setActive?(active: boolean): void; pause?(): void; resume?(): void };
}

/** However fast a child taps, the app hears of it this often, in milliseconds. */
const playEvery = 4000;

function connect() {
  const page = window as Window & PlayroomWindow;
  const config = page.PLAYROOM_CONFIG ?? {};
  const root = document.documentElement;
  const tell = (type: string, value?: unknown) => {
    try {
      post({ type, value });
    } catch {
      // The page plays on without the app.
    }
  };
  // Only an explicit false holds the page back at the start; where the flag isn't set, the page
  // may run.
  let allowed = page.TEMBARI_HOST_ACTIVE !== false;
  let active = allowed;
  let lastPlay = -Infinity;
  const isActive = () => active;
  page.TEMBARI_EMBEDDED = true;

  // Frames, sound and timers must be taken over before the page's scripts run, since a script that
  // had stored the browser's own functions would go round these.
  const frames = takeFrames(isActive);
  const sound = takeSound(isActive);
  takeIntervals(isActive);
  const memory = page.ReactNativeWebView && config.startWorld === 'space' ? createPageMemory(config.memory ?? {}, (texts) => tell('world-memory', texts)) : undefined;
  // The browser defines localStorage with a getter, so a plain assignment would not replace it.
  if (memory) Object.defineProperty(window, 'localStorage', { configurable: true, value: memory.storage });

  const glow = config.startWorld === 'duradovu' ? connectGlowPage({ kept: config.glowMemory ?? {}, isActive, tell }) : undefined;

  // The page runs while the app allows it and the document is visible. Forcing repeats the present
  // state, which load needs: the world's hooks may have been set after the state was last decided.
  function apply(force = false) {
    const next = allowed && !document.hidden;
    if (next === active && !force) return;
    // This changes before any hook is called, so that a hook which asks for a frame or for sound
    // already meets the new state.
    active = next;
    root.classList.toggle('tembari-host-paused', !active);
    page.playroomLifecycle?.(active);
    const world = page.TembariWorld;
    if (world?.setActive) world.setActive(active);
    else if (active) world?.resume?.();
    else world?.pause?.();
    if (active) {
      frames.goOn();
      sound.goOn();
      glow?.goOn();
      return;
    }
    // Saving comes first: the checkpoint can still write through the glow store, and the flush
    // sends changes whose delay isn't over.
    glow?.rest();
    memory?.flush();
    window.dispatchEvent(new Event('blur'));
    frames.rest();
    sound.rest();
  }

  page.TembariHostLifecycle = (next) => {
    allowed = next === true;
    apply();
  };
  function leave() {
    // Resting before the exit message lets the app hear of unsaved changes first.
    page.TembariHostLifecycle!(false);
    tell('exit');
  }
  page.TembariHostBack = () => {
    if (glow?.closesRoom()) tell('world-back-handled');
    else leave();
  };

  document.addEventListener('visibilitychange', () => apply());
  window.addEventListener('pagehide', () => page.TembariHostLifecycle!(false));
  window.addEventListener(
    'pointerup',
    ({ isTrusted, timeStamp }) => {
      // After a tap told at 1000, one at 5000 is still dropped, because 4000 is not more than
      // playEvery; one at 5001 is told.
      if (!isTrusted || !active || timeStamp - lastPlay <= playEvery) return;
      lastPlay = timeStamp;
      tell('world-play');
    },
    true,
  );
  // Capturing on the window comes before the handlers on the page's own elements, so the home
  // button leaves through the app.
  window.addEventListener(
    'click',
    (event) => {
      if (!(event.target instanceof Element) || !event.target.closest('[data-action="home"]')) return;
      event.preventDefault();
      event.stopImmediatePropagation();
      leave();
    },
    true,
  );
  window.addEventListener('error', (event) => {
    // A picture that didn't load is no fault of the script.
    if (!event.error && event.target !== window) return;
    memory?.flush();
    tell('world-error', faultOf({ name: (event.error as Error | null)?.name, line: event.lineno, column: event.colno }));
  });
  window.addEventListener(
    'load',
    () => {
      root.classList.add('tembari-immersive');
      root.classList.toggle('tembari-duradovu', !!glow);
      apply(true);
      setTimeout(() => tell('world-ready'));
    },
    { once: true },
  );
}

// A second run in the same page would wrap the frames and timers again and double the listeners.
if (!window.TembariHostLifecycle) connect();
