/*
 * Keeps one demonstration for as long as the view is mounted and copies its published state into
 * React. While it plays and motion is not reduced, each animation frame ticks it. A pause, the end
 * or an inactive app stops that loop, and the returned controls act on the same demonstration.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { appIsActive, onAppActive } from '../../platform/appState';
import { createDemonstration, type Demonstration, type DemonstrationState } from './demonstration';

/** One film from its first showing to the end of its view. It never starts by itself, and waits while the app is away. */
export function useFilm(reduced: boolean) {
  const [state, setState] = useState<DemonstrationState>({ phase: 'idle', elapsedMs: 0 });
  const film = useRef<Demonstration | null>(null);

  useEffect(() => {
    let here = true;
    const demonstration = createDemonstration({ now: Date.now, current: () => here, publish: setState });
    film.current = demonstration;
    const stop = onAppActive((active) => !active && demonstration.pause());
    return () => {
      // This comes before closing, so that `current` already answers no while the demonstration
      // shuts down.
      here = false;
      demonstration.close();
      stop();
    };
  }, []);

  useEffect(() => {
    if (reduced) film.current?.pause();
  }, [reduced]);

  const moving = state.phase === 'playing' && !reduced;
  const advance = useEffectEvent(() => {
    if (appIsActive()) film.current?.tick();
    else film.current?.pause();
    // Read from the demonstration itself, because the React state may still be that of the last
    // render.
    return film.current?.state.phase === 'playing';
  });
  useEffect(() => {
    if (!moving) return;
    const next = () => {
      if (advance()) frame = requestAnimationFrame(next);
    };
    let frame = requestAnimationFrame(next);
    return () => cancelAnimationFrame(frame);
  }, [moving]);

  return {
    state,
    play: () => appIsActive() && film.current?.play(),
    pause: () => film.current?.pause(),
    restart: () => film.current?.restart(),
    show: (still: number) => film.current?.frame(still),
  };
}
