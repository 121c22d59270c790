/*
 * Finishes a Google sign-in from the parameters of the address it returns to. A usable code goes
 * to finishGoogle once, and the waiting picture stays up meanwhile. An unusable address or a
 * failed exchange sets a message, and the same screen then offers the way back to the sign-in
 * page.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { errorSentence } from '../lib/errorSentence';
import { StartupDots } from '../shell/StartupDots';
import { Button } from '../ui/Button';
import { Heading } from '../ui/Heading';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { useReduceMotion } from '../ui/useReduceMotion';
import { WelcomePicture } from './WelcomePicture';

export function GoogleReturnScreen() {
  // A parameter that is repeated in the address arrives as an array, so neither value can be taken
  // for a plain string.
  const { code, error } = useLocalSearchParams();
  const router = useRouter();
  const { finishGoogle } = useAccount();
  const calm = useReduceMotion();
  // An error that is not empty rules the code out, whether it is a string or an array. A missing,
  // empty or repeated code is unusable too.
  const usable = !error?.length && typeof code === 'string' && code !== '';
  const [message, setMessage] = useState(
    usable ? '' : 'Sign-in was cancelled or expired. You can choose a Google account again.',
  );
  // A ref and not state: it changes at once and causes no render.
  const handled = useRef(false);
  useEffect(() => {
    // A code works once, so it is taken once, whatever changes afterwards.
    if (handled.current) return;
    // Set before the call, so a new finishGoogle from a later render runs the effect again without
    // sending the code twice.
    handled.current = true;
    if (!usable) return;
    // Only a failure changes this screen; after a success it goes on waiting for as long as it is
    // mounted.
    finishGoogle(code).catch((failure: unknown) => setMessage(errorSentence(failure, 'Please try signing in again.')));
  }, [code, finishGoogle, usable]);

  return (
    <Screen>
      <Heading title={message ? 'Try Google sign-in again' : 'Signing you in…'} />
      {message ? (
        <>
          <Notice tone="error">{message}</Notice>
          <Button title="Back to sign-in" onPress={() => router.replace('/auth')} />
        </>
      ) : (
        <View style={styles.waiting}>
          <WelcomePicture shape="compact" />
          <StartupDots animate={!calm} />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ waiting: { alignItems: 'center', gap: 8 } });
