import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { appIsActive, onAppActive } from '../../platform/appState';
import { useBrandOpeningActive } from '../../shell/opening/BrandOpening';

/** A world has the whole screen while it is in front. */
export function useWorldScreen() {
  const focused = useIsFocused();
  const [appActive, setAppActive] = useState(appIsActive);
  useEffect(() => onAppActive(setAppActive), []);
  const brandOpening = useBrandOpeningActive();

  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({ statusBarHidden: focused, navigationBarHidden: focused, gestureEnabled: !focused });
  }, [navigation, focused]);

  const inFront = focused && appActive;
  /** `awake`: nothing else covers it, either. */
  return { inFront, appActive, awake: inFront && !brandOpening };
}

/** Gives up after so many milliseconds in one stretch; `waits` names what is waited for, and is null otherwise. */
export function usePatience(waits: string | null, milliseconds: number, giveUp: () => void) {
  const over = useEffectEvent(giveUp);
  useEffect(() => {
    if (waits === null) return;
    const timer = setTimeout(() => over(), milliseconds);
    return () => clearTimeout(timer);
  }, [waits, milliseconds]);
}
