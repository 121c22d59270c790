/*
 * Shows the page where a parent signs in with Google, with or without an invitation. The code
 * comes from the link or, failing that, from an earlier sign-in that was left waiting, and it keys
 * the inner component, so a different code starts with fresh state. SignupInvite reports back what
 * was applied and whether it is still pending, and the Google button waits for that. Sign-in is
 * prepared each time the page gets the focus, and whatever goes wrong ends up in one notice.
 */
import { useFocusEffect, useLocalSearchParams, useRouter } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { initializeAuth } from '../account/authClient';
import { waitingInvite } from '../account/googleSignIn';
import { normalizeInvite } from '../account/invites';
import { errorSentence } from '../lib/errorSentence';
import { WordmarkPicture } from '../pictures/WordmarkPicture';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Icon } from '../ui/Icon';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { C, F, s } from '../ui/theme';
import { SignupInvite } from './SignupInvite';
import { WelcomePicture } from './WelcomePicture';

/** Whichever way a parent comes back from a sign-in that came to nothing, their invitation is still there. */
function useWaitingInvite() {
  const [waiting, setWaiting] = useState('');
  // An empty answer leaves the state alone. The void matters: an effect may return only a cleanup
  // function, not a promise.
  useEffect(() => void waitingInvite().then((code) => code && setWaiting(code)), []);
  return waiting;
}

export function WelcomeScreen() {
  const { ref } = useLocalSearchParams();
  const waiting = useWaitingInvite();
  // A code in the link goes before a waiting one. It is normalised first and then cut to 16, the
  // length the referral field allows. A waiting code arrives after the first render, and the key
  // then changes from empty to that code and mounts the form anew.
  const linkCode = typeof ref === 'string' ? normalizeInvite(ref).slice(0, 16) : waiting;
  // Another link is another invitation: nothing of the last one stays.
  return <Welcome key={linkCode} linkCode={linkCode} />;
}

/** Gets the sign-in ready while a parent reads, and says what keeps it from them. */
function useSignInProblem() {
  const [problem, setProblem] = useState('');
  useFocusEffect(
    useCallback(() => {
      // The empty dependency list keeps the callback the same between renders; a new one each time
      // would make the focus effect run again after each render.
      initializeAuth().catch((error: unknown) => setProblem(errorSentence(error, 'This request could not finish. Please retry.')));
    }, []),
  );
  return { problem, forgetProblem: () => setProblem('') };
}

function Welcome({ linkCode }: { linkCode: string }) {
  const router = useRouter();
  const { width, height } = useWindowDimensions();
  const { startGoogle, refresh, busy, error, deviceCleanupPending } = useAccount();
  const { problem, forgetProblem } = useSignInProblem();
  const [applied, setApplied] = useState('');
  // With a code to begin with, the Google button is disabled from the first render, until
  // SignupInvite reports through onPending. Otherwise a quick tap could sign in without the
  // invitation.
  const [pending, setPending] = useState(linkCode !== '');
  const [dismissed, setDismissed] = useState(false);
  // One short side is enough: 390 × 844 is compact by its width. A phone on its side, 844 × 390,
  // gets the small title too, but the landscape picture, since that is asked first.
  const compact = width <= 390 || height <= 700;
  const landscape = width > height;

  // An empty code also marks the invitation as dismissed, and SignupInvite is then no longer given
  // the code from the link. This lasts until another code mounts the component anew.
  const changeInvite = (code: string) => {
    setApplied(code);
    if (!code) setDismissed(true);
  };
  // A failure of either shows as the account's error.
  const signIn = () => {
    // Takes away the message of a failed preparation, so that it does not stand beside a new
    // attempt.
    forgetProblem();
    // No applied code is passed as undefined, not as an empty string.
    void startGoogle(applied || undefined).catch(() => undefined);
  };
  // Clearing the device is tried again through the account's refresh. Until deviceCleanupPending
  // is gone, the Google button stays disabled.
  const retryCleanup = () => void refresh().catch(() => undefined);

  return (
    <Screen style={styles.page}>
      <WordmarkPicture width={156} height={42} />
      <View style={styles.middle}>
        <WelcomePicture shape={landscape ? 'landscape' : compact ? 'compact' : 'roomy'} />
        <AppText accessibilityRole="header" style={[styles.title, compact && styles.compactTitle]}>
          {'Big wonder.\n'}
          <AppText style={styles.accent}>Little steps.</AppText>
        </AppText>
        {deviceCleanupPending && (
          <>
            <Notice tone="error">You’re signed out. Some saved data or reminders still need to be cleared from this device.</Notice>
            <Button title="Retry device cleanup" variant="secondary" loading={busy} onPress={retryCleanup} />
          </>
        )}
        <View style={styles.together}>
          <Icon name="heart" size={17} color={C.coral} />
          <AppText style={s.label}>Begin together with a grown-up</AppText>
        </View>
        {(error || problem) && <Notice tone="error">{error || problem}</Notice>}
        <Button
          title="Continue with Google"
          icon="logo-google"
          loading={busy}
          disabled={pending || deviceCleanupPending}
          onPress={signIn}
        />
        <SignupInvite
          linkCode={dismissed ? '' : linkCode}
          applied={applied}
          disabled={busy}
          onChange={changeInvite}
          onPending={setPending}
        />
        <Button title="English / Hinglish" variant="ghost" onPress={() => router.push('/language')} />
      </View>
    </Screen>
  );
}

/**
 * The accent gives up its own font size, so as nested text it takes that of the title around it:
 * 40, or 30 when compact.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, maxWidth: 560, gap: 14, paddingTop: 18 },
  middle: { flexGrow: 1, justifyContent: 'center', gap: 14 },
  title: { fontFamily: F.strong, fontSize: 40, lineHeight: 46, letterSpacing: -0.6, textAlign: 'center' },
  compactTitle: { fontSize: 30, lineHeight: 36 },
  accent: { fontFamily: F.display, color: C.accent, fontSize: undefined },
  together: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 7 },
});
