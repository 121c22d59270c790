/*
 * Welcomes a parent with a picture, a few words and a spoken greeting, until they open the app.
 * The voice comes from useParentWelcome and starts by itself once the picture has settled and the
 * brand opening is over. The button and the voice hook share one finish function, which lets a
 * single completion run at a time. The error of the account is shown before that of the voice.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { useBrandOpeningActive } from '../shell/opening/BrandOpening';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { F, s } from '../ui/theme';
import { useParentWelcome } from './useParentWelcome';

/**
 * Title and body are shown with translation off, as both languages are written out here. The keys
 * have to cover the values of profileLanguage, which picks the entry without a fallback.
 */
const words = {
  en: {
    title: 'Welcome to Tembari',
    body: 'Explore a world together, then join Varumi for counting, matching, and stories each week.',
    open: 'Open Tembari',
    hear: 'Hear Varumi’s welcome',
  },
  hi: {
    title: 'Tembari mein swagat hai',
    body: 'Apne bachche ke saath duniyaan khojo. Varumi ke saath har hafte gino, milao aur kahaaniyaan padho.',
    open: 'Tembari kholo',
    hear: 'Varumi ko suno',
  },
};

export function ParentWelcomeScreen() {
  const { width, height } = useWindowDimensions();
  const { profileLanguage, error, completeParentWelcome } = useAccount();
  const opening = useBrandOpeningActive();
  // Set by onLoadEnd, which fires after a failed load as well, so a broken picture does not keep
  // the voice silent.
  const [pictureUp, setPictureUp] = useState(false);
  const [finishing, setFinishing] = useState(false);
  // State changes only with the next render, so two calls in quick succession would both get past
  // it. The ref closes the door at once, while finishing serves the button.
  const completing = useRef(false);
  const say = words[profileLanguage];

  async function finish() {
    if (completing.current) return;
    completing.current = true;
    setFinishing(true);
    try {
      // A rejection goes on to the caller after the finally block. Both flags are reset by then,
      // so the button can be pressed again.
      await completeParentWelcome();
    } finally {
      completing.current = false;
      setFinishing(false);
    }
  }
  const welcome = useParentWelcome(finish);

  // Varumi speaks by herself once: when the family can see her, and not over the opening.
  const due = pictureUp && !opening;
  // Keeps the greeting from starting again by itself if due turns false and then true once more.
  const begun = useRef(false);
  // Lets the effect call the newest start without listing it as a dependency, so a new function
  // does not run the effect again.
  const start = useEffectEvent(welcome.start);
  useEffect(() => {
    if (!due || begun.current) return;
    begun.current = true;
    start();
  }, [due]);

  // Silences the voice first, so it does not talk on while the welcome is being completed.
  const open = () => {
    welcome.stop();
    // A failure shows as the account's error.
    finish().catch(() => undefined);
  };
  const problem = error ?? welcome.error;
  // The button to hear the greeting shows after an error, or when nothing plays and the voice is
  // allowed to. It is hidden while the greeting is in progress or the opening still covers the
  // page.
  const replay = welcome.phase === 'error' || (welcome.phase === 'idle' && due);
  return (
    <Screen style={styles.page}>
      <Image
        accessible
        accessibilityLabel="Varumi and a child play with shapes beside a dinosaur valley."
        source={require('../../assets/branding/parent-welcome.jpg')}
        resizeMode="cover"
        onLoadEnd={() => setPictureUp(true)}
        style={[styles.picture, { height: Math.min(360, width * 0.66, height * 0.43) }]}
      />
      <AppText translate={false} accessibilityRole="header" style={styles.title}>
        {say.title}
      </AppText>
      <AppText translate={false} style={[s.body, styles.body]}>
        {say.body}
      </AppText>
      {problem && <Notice>{problem}</Notice>}
      <Button title={say.open} loading={finishing} onPress={open} />
      {replay && <Button title={say.hear} variant="ghost" icon="volume-high-outline" onPress={welcome.start} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', maxWidth: 600, gap: 16 },
  picture: { width: '100%', borderRadius: 24 },
  title: { fontFamily: F.display, fontSize: 28, lineHeight: 36, letterSpacing: -0.8, textAlign: 'center' },
  body: { textAlign: 'center', maxWidth: 460, alignSelf: 'center' },
});
