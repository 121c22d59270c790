/*
 * Lays the brand opening over the app, whose children stay mounted beneath it. One state pairs a
 * run number with whether that run is on the screen, and the context hands the latter down. A
 * return from the background or a new device owner starts another run; the intro's completion ends
 * it.
 */
import { createContext, use, useEffect, useRef, useState, type ReactNode } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { createReturns } from './returns';
import { WorldOpeningIntro } from './WorldOpeningIntro';

const Context = createContext(false);

/** True while the seven letters are on the screen. */
export const useBrandOpeningActive = () => use(Context);

export function BrandOpeningProvider({ children }: { children: ReactNode }) {
  const { ready, deviceOwner } = useAccount();
  const [opening, setOpening] = useState({ run: 1, active: true });
  // A request during an opening changes nothing. After run 1 is over it gives run 2, whose new key
  // mounts a fresh intro.
  const replay = () => setOpening((now) => (now.active ? now : { run: now.run + 1, active: true }));

  useEffect(() => {
    const returned = createReturns(AppState.currentState);
    const states = AppState.addEventListener('change', (state) => {
      if (returned(state)) replay();
    });
    return () => states.remove();
  }, []);

  const user = deviceOwner ?? '';
  const lastUser = useRef<string | null>(null);
  useEffect(() => {
    if (!ready) return;
    // The first ready pass only records the owner. A sign-out stores '', so even the same owner
    // signing in again replays the opening.
    if (lastUser.current !== null && user && user !== lastUser.current) replay();
    lastUser.current = user;
  }, [ready, user]);

  return (
    <Context value={opening.active}>
      <View style={styles.fill}>
        {/* The app goes on starting underneath; a screen reader hears the opening first. */}
        <View aria-hidden={opening.active} style={styles.fill}>
          {children}
        </View>
        {opening.active && (
          <WorldOpeningIntro
            key={opening.run}
            world="tembari"
            onComplete={() => setOpening((now) => (now.run === opening.run ? { ...now, active: false } : now))}
          />
        )}
      </View>
    </Context>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
