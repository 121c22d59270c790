import { useIsFocused, useRouter, type Href } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { BackHandler } from 'react-native';

/** How long a page may take to say that it leaves, or that it only closes something of its own. */
const graceMs = 650;

/** The way out of a world, also by the phone's own back button. */
export function useWorldBack(askPageFirst: boolean, fallbackRoute: Href = '/dadova-ravidivi') {
  const router = useRouter();
  const inside = useRef(false);
  const grace = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [backRequest, setBackRequest] = useState(0);

  function clearBackRequest() {
    clearTimeout(grace.current);
    grace.current = undefined;
  }

  /** Once a visit: a page that leaves by itself often does so just when the child presses the button. */
  function finish() {
    if (!inside.current) return;
    inside.current = false;
    clearBackRequest();
    router.dismissTo(fallbackRoute);
  }

  function goBack() {
    if (!inside.current || grace.current !== undefined) return;
    if (!askPageFirst) return finish();
    grace.current = setTimeout(finish, graceMs);
    setBackRequest((count) => count + 1);
  }

  const pressed = useEffectEvent(goBack);
  const focused = useIsFocused();
  useEffect(() => {
    if (!focused) return;
    inside.current = true;
    const button = BackHandler.addEventListener('hardwareBackPress', () => {
      pressed();
      return true;
    });
    return () => {
      inside.current = false;
      clearTimeout(grace.current);
      grace.current = undefined;
      button.remove();
    };
  }, [focused]);

  return { goBack, finish, backRequest, clearBackRequest };
}
