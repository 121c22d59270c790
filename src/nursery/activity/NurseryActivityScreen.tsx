/*
 * Runs one turn at an activity, from asking whether it may open to showing how the save went. The
 * page in the web view sends events, and `hear` turns them into speech, the end of the turn or a
 * visit to the family names. One `active` flag tells both the voice and the page when they may go
 * on. What is drawn follows the turn: the completion once it has ended, else the waiting or
 * failure view until it is open, else the header, page and pause sheet.
 */
import { useIsFocused, useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { BackHandler, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import type { NurseryActivity } from '../../content/nursery/activity';
import { NURSERY_COMMON_AUDIO } from '../../content/nursery/clips';
import { nurseryLanguage } from '../../content/nursery/plan';
import { appIsActive, onAppActive } from '../../platform/appState';
import { AppText } from '../../ui/AppText';
import { Screen } from '../../ui/Screen';
import { SecondTapShield } from '../../ui/SecondTapShield';
import { useTapFeedback } from '../../ui/TapFeedback';
import { C, s } from '../../ui/theme';
import type { NurseryBootData } from '../pageMessages';
import { ActivityHeader } from './ActivityHeader';
import { CompletionView } from './CompletionView';
import { FailureView } from './FailureView';
import { activityPaper, NurseryActivityWebView } from './NurseryActivityWebView';
import { mayPlay, openingClips, type PageEvent } from './pageEvents';
import { PauseSheet } from './PauseSheet';
import { useFamily } from './useFamily';
import { useNurseryNarration } from './useNurseryNarration';
import { useTurn } from './useTurn';

/** A child who put the phone away finds the activity waiting. */
function usePause(focused: boolean) {
  const [paused, setPaused] = useState(false);
  // Going to the background sets the pause, and coming back does not lift it; that takes the pause
  // sheet. Without focus there is no listener, so a screen covered by another is not paused this
  // way.
  useEffect(() => (focused ? onAppActive((active) => !active && setPaused(true)) : undefined), [focused]);
  return [paused, setPaused] as const;
}

/** The phone's own back key waits for a save, as every other way out does. */
function useHeldBackKey(held: boolean) {
  useEffect(() => {
    if (!held) return;
    // Returning true marks the press as handled, so no navigation follows. The listener must go
    // once the save ends, or the key would stay dead.
    const key = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => key.remove();
  }, [held]);
}

export function NurseryActivityScreen({ activity }: { activity: NurseryActivity }) {
  const router = useRouter();
  // The shelf of a companion, which a child may have come from.
  const { collection: friend } = useLocalSearchParams<{ collection?: string }>();
  const { childAge, profileLanguage } = useAccount();
  const language = nurseryLanguage(profileLanguage);
  // Both tests below must hold: 800 by 360 counts as flat, while 1024 by 768 is wide but too high
  // for it.
  const { width, height } = useWindowDimensions();
  // Below a header, a phone on its side would be too low for some scenes.
  const flat = width > height && height < 500;
  const focused = useIsFocused();
  const foreground = useSyncExternalStore(onAppActive, appIsActive, appIsActive);
  const [paused, setPaused] = usePause(focused);
  // Nothing sets this back to false, so a page that failed stays given up until the screen is
  // mounted anew.
  const [failed, setFailed] = useState(false);
  const turn = useTurn(activity);
  const family = useFamily(activity);
  const { muted } = useTapFeedback();
  // All of these must hold before the voice speaks or the page runs. The state of the save is not
  // among them, so the voice stays active when the completion view takes over and the closing clip
  // can be heard.
  const active = useLearningAccess() && focused && foreground && !paused && turn.opening === 'open' && !failed;
  const { play, playAfterwards, stop, ...voice } = useNurseryNarration(activity, active);
  const saving = turn.saving === 'saving';
  // The back key is shared by the whole app, so it is held only while this screen has the focus.
  useHeldBackKey(focused && saving);

  // Built again at each render, but the page takes it in only when it loads. The empty family is
  // just a filler for the type: the page is not mounted until `family` is known.
  const boot: NurseryBootData = {
    activity,
    age: childAge,
    language,
    commonAudio: NURSERY_COMMON_AUDIO[activity.companion][language],
    family: family ?? [],
    muted,
  };

  /** Each clip follows only when the one before it was heard to its end. */
  const playAll = async (clips: readonly string[]) => {
    // `play` gives false when a clip fails, is stopped or is replaced. If the child asks for
    // another clip during the welcome, the instruction queued behind it is dropped instead of
    // cutting in later.
    for (const clip of clips) if (!(await play(clip))) return;
  };
  const hear = (event: PageEvent) => {
    // Events that arrive while the activity rests are dropped, not kept for later.
    if (!active) return;
    if (event.type === 'nursery-ready') void playAll(openingClips(boot));
    else if (event.type === 'nursery-audio') {
      const { id, next } = event.value;
      // The page may name only clips that belong to this activity; other ids are ignored without
      // an error.
      if (!mayPlay(boot, id)) return;
      // Cues must not go through `play`, which would cut off the sentence being spoken.
      if (id.startsWith('nursery-cue-')) return void playAfterwards(id);
      // `next` has a narrower rule than `id`: it must be one of the steps in this language. A hint
      // with a step as `next` gives two clips; with an unknown `next`, the hint is still spoken
      // alone.
      void playAll(next && activity.audio[language].steps.includes(next) ? [id, next] : [id]);
    } else if (event.type === 'nursery-complete') {
      // `finish` starts the save and is true only for the first end, so a repeated message neither
      // saves twice nor repeats the closing clip.
      if (turn.finish(event.value.result)) void play(boot.commonAudio.complete);
    } else if (event.type === 'nursery-family') {
      // This screen stays mounted beneath the pushed one, so the voice has to be stopped by hand.
      // Names that changed in the meantime alter the key of the web view and load a new page.
      stop();
      router.push('/family-names');
    }
  };

  const leave = () => {
    if (saving) return;
    stop();
    // Route parameters are text, hence `String`. Without a friend the spread adds nothing, and the
    // parameter is absent.
    router.dismissTo({ pathname: '/little-activities', params: { week: String(activity.week), ...(friend && { friend }) } });
  };
  const goBack = () => {
    // With no screen to go back to, as when the activity was opened directly, the shelf of its
    // week is the way out.
    if (!router.canGoBack()) return leave();
    stop();
    router.back();
  };

  // Comes before the failure check, so a child who has finished sees the completion even if the
  // page fails afterwards.
  if (turn.saving !== 'playing') {
    return (
      <CompletionView
        activity={activity}
        language={language}
        status={turn.preview ? 'preview' : turn.saving}
        saving={saving}
        onSave={() => void turn.save()}
        onLeave={leave}
      />
    );
  }
  // The two causes differ in what helps: a refused opening can be asked again, while a failed page
  // offers only leaving. `failed` also ends the waiting form.
  if (failed || turn.opening !== 'open') {
    return (
      <FailureView
        companion={activity.companion}
        language={language}
        waiting={turn.opening === 'asking' && !failed}
        error={turn.error}
        onRetry={failed ? undefined : turn.askAgain}
        onLeave={leave}
      />
    );
  }
  return (
    <Screen scroll={false} surface={activityPaper} showOrientationHint={false} style={[styles.screen, flat && styles.flat]}>
      <ActivityHeader
        activity={activity}
        language={language}
        preview={turn.preview}
        voice={voice}
        beside={flat}
        onBack={goBack}
        onPause={() => setPaused(true)}
      />
      <View style={styles.stage}>
        {family && (
          <NurseryActivityWebView key={JSON.stringify(family)} boot={boot} active={active} onEvent={hear} onError={() => setFailed(true)} />
        )}
        {!paused && <SecondTapShield />}
        {voice.error !== '' && (
          <View style={[styles.notice, flat && styles.noticeBeside]}>
            <AppText style={styles.noticeText}>{voice.error}</AppText>
          </View>
        )}
      </View>
      <PauseSheet companion={activity.companion} language={language} visible={paused} onKeepPlaying={() => setPaused(false)} onLeave={leave} />
    </Screen>
  );
}

/**
 * In the flat layout `noticeBeside` is laid over `notice`: top becomes 40 and right 130, while
 * left stays 24.
 */
const styles = StyleSheet.create({
  screen: { maxWidth: '100%', padding: 0, paddingHorizontal: 0, paddingBottom: 0, gap: 0 },
  flat: { flexDirection: 'row' },
  stage: { flex: 1, minWidth: 0, minHeight: 0 },
  // Below the page's instruction: it comes and goes with every line, so nothing may move or be kept from a finger.
  notice: { position: 'absolute', top: 76, left: 24, right: 24, alignItems: 'center', pointerEvents: 'none' },
  noticeBeside: { top: 40, right: 130 },
  noticeText: { ...s.small, textAlign: 'center', color: C.ink, backgroundColor: C.blue, borderRadius: 14, paddingVertical: 5, paddingHorizontal: 14 },
});
