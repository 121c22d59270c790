/*
 * Shows the waiting page of the app's start: name, picture, dots, a status line and a tip for
 * parents in one scrolling column. An error stills the dots, changes the status line and opens a
 * help block at once; without one, the block comes only when the wait has grown long. The block
 * offers only ways out for which the caller gave a handler, and signing out passes through a
 * question first. The account work itself is left to those handlers.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { markStartupStage } from '../lib/startupStages';
import { useAppLanguage } from '../ui/AppLanguage';
import { Icon } from '../ui/Icon';
import { Pressable } from '../ui/Pressable';
import { QuestionSheet } from '../ui/QuestionSheet';
import { useLate } from '../ui/useLate';
import { useReduceMotion } from '../ui/useReduceMotion';
import { StartupDots } from './StartupDots';
import { StartupText } from './StartupText';

const garden = require('../../assets/branding/startup-garden.jpg');

/**
 * These English sentences are also what `t` is asked with, so a change of wording changes the
 * lookup too.
 */
export const STARTUP_PARENT_TIP = {
  title: 'Celebrate the trying.',
  body: 'Notice their effort, even when the answer takes time.',
};

interface StartupShellProps {
  /** A sentence about what went wrong, shown as it is. */
  error?: string | null;
  /**
   * Disables the retry and sign-out buttons and hides the sign-out question; reading stays
   * possible.
   */
  busy?: boolean;
  /**
   * Without it the retry button is left out.
   */
  onRetry?: () => void;
  /**
   * Called once the question has been answered with going, not by the button itself. Without it
   * neither the button nor the question appears.
   */
  onSignOut?: () => void;
  /** Leads to the stories, which need no connection. */
  onRead?: () => void;
}

/**
 * This table and the next are read by `language` directly and don't go through `t`, so both
 * languages have to be kept complete here.
 */
const readWords = { en: 'Read stories', hi: 'Kahaaniyaan padho' };
/**
 * The four entries are spread into the question sheet as props, so their keys have to keep the
 * names that it takes.
 */
const leaveWords = {
  en: {
    title: 'Sign out?',
    body: 'Saved stories and anything built in the worlds will be removed from this device.',
    keep: 'Stay signed in',
    go: 'Sign out',
  },
  hi: {
    title: 'Sign out karein?',
    body: 'Save ki hui kahaaniyaan aur worlds mein jo bhi banaya hai, sab is device se hat jaayega.',
    keep: 'Rehne dein',
    go: 'Sign out karein',
  },
};

export function StartupShell({ error, busy = false, onRetry, onSignOut, onRead }: StartupShellProps) {
  const { language, t } = useAppLanguage();
  const { width, height } = useWindowDimensions();
  const calm = useReduceMotion();
  // Counts only while there is no error. The help block then opens with the general sentence about
  // the connection, and without the reading button, which needs an error as well as its handler.
  const slow = useLate(10_000);
  // Whether the sign-out question was asked for. If `busy` turns on while it is open, the question
  // disappears but this stays true, so it would show again when `busy` ends.
  const [leaving, setLeaving] = useState(false);
  // The help block scrolls the page to its end from its layout event. That event also comes when
  // the block changes its size, for example when a longer error takes the place of the general
  // sentence, and the page then scrolls again.
  const scroller = useRef<ScrollView>(null);
  // Either measure is enough: a phone 340 wide is compact, and so is a wide window only 600 high.
  const compact = width <= 340 || height < 700;
  // The smallest of three limits wins: the height at full width, a share of the screen's height,
  // and 420. On 390 × 844 these are about 410, 380 and 420, so the picture is 380 high. Its width
  // is worked back from that by the same ratio of 960 to 1009, about 361, which keeps the frame in
  // the picture's shape.
  const pictureHeight = Math.min((1009 * width) / 960, height * (compact ? 0.39 : 0.45), 420);

  return (
    <SafeAreaView style={styles.page}>
      <ScrollView ref={scroller} contentContainerStyle={[styles.content, compact && styles.compactContent]}>
        <View style={styles.column} onLayout={() => markStartupStage('shell_ready')}>
          <StartupText weight={800} accessibilityLabel="Tembari" style={{ fontSize: compact ? 28 : 32, letterSpacing: -1 }}>
            tembari<StartupText weight={800} style={styles.stop}>.</StartupText>
          </StartupText>
          <StartupText weight={800} accessibilityRole="header" style={compact ? styles.compactTitle : styles.title}>
            {t('Getting ready\nto play.')}
          </StartupText>
          <Image aria-hidden source={garden} resizeMode="contain" style={[styles.picture, { height: pictureHeight, width: (960 * pictureHeight) / 1009 }]} />
          <View style={styles.status}>
            <StartupDots animate={!calm && !error} />
            <StartupText accessibilityLiveRegion="polite" style={styles.statusLine}>
              {t(error ? 'Let’s reconnect.' : 'Opening your world…')}
            </StartupText>
          </View>
          <View style={styles.tip}>
            <StartupText weight={700} style={styles.tipLabel}>
              {t('A LITTLE TIP FOR YOU')}
            </StartupText>
            <StartupText weight={800} style={[styles.tipTitle, compact && { fontSize: 21 }]}>
              {t(STARTUP_PARENT_TIP.title)}
            </StartupText>
            <StartupText style={styles.tipBody}>{t(STARTUP_PARENT_TIP.body)}</StartupText>
          </View>
          {(error || slow) && (
            // On a small phone the way out would otherwise stand below the screen's edge.
            <View onLayout={() => scroller.current?.scrollToEnd({ animated: !calm })} style={styles.help}>
              <StartupText accessibilityRole={error ? 'alert' : undefined} accessibilityLiveRegion="polite" style={styles.helpText}>
                {error ?? t('Taking a little longer. Check your connection, or try again.')}
              </StartupText>
              {onRetry && (
                <Pressable accessibilityRole="button" aria-disabled={busy} disabled={busy} onPress={onRetry} style={[styles.retry, busy && styles.waiting]}>
                  <StartupText weight={700} style={styles.retryText}>
                    {t(busy ? 'Connecting…' : 'Try again')}
                  </StartupText>
                </Pressable>
              )}
              {onRead && error && (
                <Pressable accessibilityRole="button" onPress={onRead} style={styles.read}>
                  <Icon name="book" color="#4B2461" />
                  <StartupText weight={700} style={styles.readText}>
                    {readWords[language]}
                  </StartupText>
                </Pressable>
              )}
              {onSignOut && (
                <Pressable accessibilityRole="button" aria-disabled={busy} disabled={busy} onPress={() => setLeaving(true)} style={styles.signOut}>
                  <StartupText weight={700} style={styles.signOutText}>
                    {t('Sign out on this device')}
                  </StartupText>
                </Pressable>
              )}
            </View>
          )}
        </View>
      </ScrollView>
      {leaving && !busy && onSignOut && (
        <QuestionSheet
          final
          {...leaveWords[language]}
          onKeep={() => setLeaving(false)}
          onGo={() => {
            // The question is closed before the handler runs; otherwise it would come back after
            // `busy` ends, if this screen were still standing.
            setLeaving(false);
            onSignOut();
          }}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * `flexGrow` with `justifyContent` on the scrolled content centres a short page in the full
 * height, and still lets a taller one grow and scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F7EDFD' },
  content: { flexGrow: 1, justifyContent: 'center', paddingTop: 22, paddingBottom: 26, paddingHorizontal: 20 },
  compactContent: { paddingTop: 14, paddingBottom: 18 },
  column: { alignItems: 'center', gap: 16 },
  stop: { color: '#F9B531' },
  title: { fontSize: 35, lineHeight: 42, letterSpacing: -1, textAlign: 'center' },
  compactTitle: { fontSize: 29, lineHeight: 35, letterSpacing: -0.8, textAlign: 'center' },
  picture: { maxWidth: '100%', borderRadius: 32 },
  status: { alignItems: 'center', gap: 10 },
  statusLine: { fontSize: 17, color: '#5F3C74' },
  tip: { width: '100%', maxWidth: 460, alignItems: 'center', gap: 5, paddingTop: 18, borderTopWidth: 1, borderTopColor: '#E3D1EE' },
  tipLabel: { fontSize: 10, letterSpacing: 1.5, color: '#85529F' },
  tipTitle: { fontSize: 23, letterSpacing: -0.5, textAlign: 'center' },
  tipBody: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: '#5F3C74' },
  help: { width: '100%', maxWidth: 460, gap: 8 },
  helpText: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  retry: { minHeight: 56, borderRadius: 18, alignItems: 'center', justifyContent: 'center', backgroundColor: '#4B2461' },
  waiting: { opacity: 0.6 },
  retryText: { fontSize: 17, color: '#FFF9FF' },
  read: { minHeight: 56, borderRadius: 18, flexDirection: 'row', gap: 10, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFE7A8' },
  readText: { fontSize: 17 },
  signOut: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  signOutText: { fontSize: 15, color: '#6B4184' },
});
