/*
 * Shows a companion as a live page that exchanges JSON messages with the app, with a still picture
 * in its place until it is ready or after it fails. The outer component mounts the page only while
 * the app is in front and the screen focused. The page reports its boot, and from then on gets a
 * snapshot of the presentation whenever that differs from the last one sent. Its ready event
 * removes the picture; an error, or too long an opening, removes the page and offers a retry.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, useSyncExternalStore, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { VoicePlace } from '../audio/lesson/voicePlace';
import { appIsActive, onAppActive } from '../platform/appState';
import { PageView, type PageHandle } from '../platform/PageView';
import type { PageFailure } from '../platform/PageView.props';
import { useReduceMotion } from '../ui/useReduceMotion';
import { useActivityHelpPresentation, withActivityHelp } from './activityHelp';
import { createCompanionSnapshot, PLAY_ACTIONS, playCommand, type CompanionPresentation, type PlayAction } from './channel';
import { companionPage } from './companionPages';
import { CompanionStageFallback } from './CompanionStageFallback';
import { parseCompanionEvent, type CompanionEvent } from './stageEvents';

type PlaySource = Extract<CompanionEvent, { type: 'play' }>['source'];

export interface CompanionStageHandle {
  play(action: PlayAction): void;
}

export interface CompanionStageProps extends CompanionPresentation {
  /** Followed in place of `position` and `duration`, without a redraw. */
  voice?: VoicePlace;
  onPress?: () => void;
  /** The child played with the companion. */
  onPlay?: (action: PlayAction, source: PlaySource) => void;
  onReady?: () => void;
  onError?: (message: string) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  ref?: Ref<CompanionStageHandle>;
}

const failures: Record<PageFailure, string> = {
  missing: 'The bundled companion is unavailable. Please retry.',
  unopened: 'Companion animation could not load. Please retry.',
  ended: 'Companion animation paused. Please retry.',
};
const drawsWithinMs = 25_000;

const accessibilityActions = [
  { name: 'activate', label: 'Talk with companion' },
  ...PLAY_ACTIONS.map((name) => ({ name, label: name === 'highfive' ? 'High five' : name })),
];

/** The companion, alive. Nothing of it runs while its screen is covered or the app is away. */
export function CompanionStage({ style, ...stage }: CompanionStageProps) {
  const foreground = useSyncExternalStore(onAppActive, appIsActive, appIsActive);
  const focused = useIsFocused();
  // Lives outside the page's component because it is part of its key: going from 0 to 1 discards
  // the failed page with its refs and phase and opens a new one.
  const [retries, setRetries] = useState(0);
  return (
    <View style={[styles.stage, style]}>
      {foreground && focused && (
        <LivingCompanion key={`${retries}/${stage.buddyId}`} {...stage} onRetry={() => setRetries((count) => count + 1)} />
      )}
    </View>
  );
}

/** One page for one companion, from its opening to its end. */
function LivingCompanion({ onRetry, ref, accessibilityLabel, ...given }: Omit<CompanionStageProps, 'style'> & { onRetry: () => void }) {
  const help = useActivityHelpPresentation(given.buddyId);
  const { buddyId, onPress, onPlay, onReady, onError, reducedMotion, voice } = withActivityHelp(given, help);
  const calm = useReduceMotion();
  const [phase, setPhase] = useState<'opening' | 'ready' | 'failed'>('opening');
  const booted = useRef(false);
  // The last snapshot sent, as text. A ref, so that recording it causes no redraw.
  const told = useRef('');
  const page = useRef<PageHandle>(null);

  // The message travels as one string inside a script, so it is encoded once more.
  const send = (message: string) => page.current?.run(`window.TembariCompanion?.receive(${JSON.stringify(message)})`);
  const play = (action: PlayAction) => send(JSON.stringify(playCommand(action)));
  useImperativeHandle(ref, () => ({ play }));

  /** Tells the page what it doesn't know yet. */
  const tell = () => {
    // The voice's current place overrides the given position and duration; without a voice the
    // given ones stay.
    const presentation = withActivityHelp({ ...given, ...voice?.current() }, help);
    // A `reducedMotion` that was passed in wins, even when false; only a missing one falls back to
    // the device setting.
    const snapshot = JSON.stringify(createCompanionSnapshot({ ...presentation, reducedMotion: reducedMotion ?? calm }));
    // Before boot nothing is sent or remembered, so the snapshot isn't taken as told to a page
    // that can't hear it yet.
    if (!booted.current || snapshot === told.current) return;
    told.current = snapshot;
    send(snapshot);
  };
  const update = useEffectEvent(tell);
  // Has no dependency list on purpose: it runs after every render, and the comparison in `tell`
  // drops snapshots that haven't changed.
  useEffect(() => update());
  // Voice reports come between renders. The effect event sees the latest props, so the
  // subscription is renewed only for another voice.
  useEffect(() => voice?.subscribe(() => update()), [voice]);

  // Ends this page for good: the failed phase unmounts it, and clearing `booted` keeps later
  // renders from sending. Only a retry, with its new key, opens another.
  const fail = (message: string) => {
    booted.current = false;
    setPhase('failed');
    onError?.(message);
  };
  const giveUp = useEffectEvent(() => fail('Companion animation is taking too long. Please retry.'));
  // Leaving the opening phase clears the timer, so a page that became ready or failed earlier
  // isn't failed again at 25 seconds.
  useEffect(() => {
    if (phase !== 'opening') return;
    const timer = setTimeout(() => giveUp(), drawsWithinMs);
    return () => clearTimeout(timer);
  }, [phase]);

  const receive = (data: string) => {
    const event = parseCompanionEvent(data);
    if (event?.type === 'boot') {
      booted.current = true;
      // A page that has just booted knows nothing, even if an earlier boot was told the same
      // snapshot. Emptying this makes the next `tell` send it.
      told.current = '';
      tell();
    } else if (event?.type === 'ready') {
      setPhase('ready');
      onReady?.();
    } else if (event?.type === 'press') onPress?.();
    else if (event?.type === 'play') onPlay?.(event.action, event.source);
    else if (event?.type === 'error') fail(event.message);
  };

  return (
    <>
      {phase !== 'failed' && (
        <View
          style={styles.page}
          accessible={phase === 'ready'}
          accessibilityLabel={accessibilityLabel}
          accessibilityActions={accessibilityActions}
          onAccessibilityAction={({ nativeEvent: { actionName } }) => {
            // Apart from `activate`, the action names come straight from `PLAY_ACTIONS`, which is
            // why the cast holds.
            if (actionName === 'activate') onPress?.();
            else play(actionName as PlayAction);
          }}
        >
          <PageView
            ref={page}
            source={{ file: companionPage(buddyId) }}
            background="transparent"
            sound="never"
            mayOpen={(address) => address === 'about:blank'}
            onMessage={receive}
            onFail={(failure) => fail(failures[failure])}
          />
        </View>
      )}
      {phase !== 'ready' && <CompanionStageFallback buddyId={buddyId} failed={phase === 'failed'} onRetry={onRetry} onPress={onPress} />}
    </>
  );
}

const styles = StyleSheet.create({
  stage: { minHeight: 120, overflow: 'hidden', backgroundColor: 'transparent' },
  page: { ...StyleSheet.absoluteFill },
});
