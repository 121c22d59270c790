/*
 * Runs one counting practice: it holds the turns, the voice, the language and the hint state, and
 * lays out scene, companion and buttons. A touch in the scene comes back through act to the turns
 * store, whose new attempt is then rendered by scene, guide and buttons alike. The scene is drawn
 * only after the free area between the controls has been measured. Actions are refused while the
 * screen is covered or the app is in the background.
 */
import { useIsFocused } from 'expo-router';
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CompanionInScene } from '../../companion/CompanionInScene';
import { useWatching } from '../../companion/useWatching';
import { companionById } from '../../content/companionPosters';
import type { CountingAction, CountingAttempt } from '../../nursery/counting/attempt';
import { saveCounting } from '../../nursery/counting/records';
import { hints, prompts, sceneNames } from '../../nursery/counting/scenes';
import { appIsActive, onAppActive } from '../../platform/appState';
import { FingerGround } from '../../platform/fingerGround';
import { LargeText } from '../../ui/lesson/LargeText';
import { Petals } from '../../ui/lesson/Petals';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { PracticeLanguages, type PracticeLanguage } from '../../ui/PracticeLanguages';
import { CountingButtons } from './CountingButtons';
import { CountingHeader } from './CountingHeader';
import type { CountingPracticeProps } from './CountingPractice';
import { CupScene } from './CupScene';
import { DrumScene } from './DrumScene';
import { HarborScene } from './HarborScene';
import { practiceWords } from './practiceWords';
import { createTurns, nextInOrder } from './turns';
import { useCountingVoice } from './useCountingVoice';

interface CountingPlayProps extends Required<CountingPracticeProps> {
  firstLanguage: PracticeLanguage;
  /**
   * Only the starting point; after mounting, the turns store holds the current attempt.
   */
  firstAttempt: CountingAttempt;
  onBack: () => void;
}

/** What each scene is told, and what it tells. */
export interface CountingSceneProps {
  attempt: CountingAttempt;
  language: PracticeLanguage;
  /** Where the scene's things have room; its picture fills the whole window behind everything else. */
  room: LayoutRectangle;
  /** Off while the screen is covered or the app is away. */
  enabled: boolean;
  /** What a hint points at. */
  suggested?: number;
  /** False when nothing came of it. */
  onAct: (action: CountingAction) => boolean;
  /** Says a number. */
  onCount: (number: number) => void;
  /** Silences the voice. */
  onHush: () => void;
}

const varumi = companionById('pelu');
/**
 * The keys are the scene names that arrive as a prop, so a new scene needs an entry here as well
 * as its prompts, hints and name.
 */
const scenes = { parcels: HarborScene, cups: CupScene, drums: DrumScene };

export function CountingPlay({ scene, owner, child, preview, firstLanguage, firstAttempt, onBack }: CountingPlayProps) {
  const [language, setLanguage] = useState(firstLanguage);
  // Built once in the state initialiser, so the store outlives renders but keeps the scene, owner
  // and child of the first one. To switch any of them, mount the component anew. In a preview the
  // save resolves without writing anything.
  const [turns] = useState(() =>
    createTurns({ scene, first: firstAttempt, save: async (attempt) => (preview ? undefined : saveCounting(owner, child, scene, attempt)) }),
  );
  // The store's functions are passed on bare, so they must work without a receiver, and current
  // has to return the same object until something changes, or React would keep rendering. The
  // third argument is the snapshot for server rendering.
  const { attempt, unsaved } = useSyncExternalStore(turns.subscribe, turns.current, turns.current);
  const { round, checked, hinted } = attempt;
  // Set when the child puts the hint away. It is kept apart from the attempt, so hiding a hint
  // does not touch what the attempt says about having been helped.
  const [alone, setAlone] = useState(false);
  // Null until the first layout, and no scene is mounted before that.
  const [room, setRoom] = useState<LayoutRectangle | null>(null);
  const focused = useIsFocused();
  const foreground = useSyncExternalStore(onAppActive, appIsActive, appIsActive);
  const enabled = focused && foreground;
  const { beside } = useLessonRoom();
  const { stage, gazeTarget, watch } = useWatching(beside ? { x: 0, y: 0.6 } : { x: 0.7, y: 0.95 });

  // Gives false without touching the store while disabled, which tells a scene that its action
  // came to nothing.
  const act = (action: CountingAction) => enabled && turns.apply(action);
  const voice = useCountingVoice({
    prompt: prompts[language][scene],
    round,
    over: checked,
    language,
    enabled,
    scopeKey: [owner, child, scene, language].join('/'),
    // Passes through act, so a prompt that ends while the screen is disabled does not count as
    // heard.
    onHeard: () => act({ type: 'hear' }),
  });

  const words = practiceWords[language];
  // Once the round is checked the hint goes, even if hinted is still set.
  const hinting = hinted && !alone && !checked;
  const line = (hinting ? hints : prompts)[language][scene];
  // Works as a switch. With no hint showing, alone becomes false, the hint action is applied and
  // the hint is spoken. With one showing, alone becomes true and the function ends there, so
  // nothing is spoken or applied. A further press sets alone back to false and gives the hint
  // again.
  const help = () => {
    voice.hush();
    setAlone(hinting);
    if (hinting) return;
    act({ type: 'hint' });
    void voice.speakText(hints[language][scene]);
  };
  // alone is cleared too, or a hint put away in the last round would stay hidden in the next one.
  const replay = () => {
    voice.hush();
    setAlone(false);
    act({ type: 'replay' });
  };

  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const Scene = scenes[scene];
  // Built once here and placed below either above the room or in the side column. The reaction key
  // changes when a round is checked, for instance from 2/false to 2/true, and again with the next
  // round.
  const guide = (
    <CompanionInScene
      stageRef={stage}
      buddyId={varumi.id}
      state={checked ? 'reaction-celebrate' : voice.phase === 'speaking' ? 'speaking' : 'idle'}
      reactionKey={`${round}/${checked}`}
      gazeTarget={checked ? undefined : gazeTarget}
      teacherMode
      text={voice.text}
      voice={voice.voice}
      timing={voice.words}
      playing={voice.phase === 'speaking'}
      onPress={() => void voice.ask()}
      accessibilityLabel={varumi.name}
    >
      <LargeText size={17} font="body" translate={false} style={styles.line}>
        {line}
      </LargeText>
    </CompanionInScene>
  );
  // In the drum scene the result names the number of taps unless it was 3: with 4 taps it is
  // words.tapped(4). Every other checked round gets words.three.
  const buttons = (
    <View style={styles.buttons}>
      <CountingButtons
        words={words}
        result={checked ? (scene === 'drums' && attempt.taps !== 3 ? words.tapped(attempt.taps) : words.three) : null}
        hinting={hinting}
        voiceFailed={voice.phase === 'error'}
        unsaved={unsaved}
        onSave={() => void turns.keep()}
        onHear={() => void voice.ask()}
        onHelp={help}
        onReplay={replay}
      />
      <PracticeLanguages
        value={language}
        onPick={(code) => {
          // Silenced first, so that the old language does not go on sounding under the new words.
          voice.hush();
          setLanguage(code);
        }}
      />
    </View>
  );
  return (
    <FingerGround style={styles.fill}>
      <View style={styles.fill} onTouchStart={watch}>
        {room && (
          <Scene
            attempt={attempt}
            language={language}
            room={room}
            enabled={enabled}
            suggested={hinting ? nextInOrder(attempt) : undefined}
            onAct={act}
            onCount={voice.count}
            onHush={voice.hush}
          />
        )}
      </View>
      <SafeAreaView style={[styles.frame, beside && styles.wide]}>
        <CountingHeader
          title={sceneNames[language][scene]}
          back={words.back}
          onBack={() => {
            voice.hush();
            onBack();
          }}
        />
        {!beside && guide}
        <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)} />
        {beside ? (
          <View style={styles.aside}>
            {guide}
            {buttons}
          </View>
        ) : (
          buttons
        )}
      </SafeAreaView>
      {checked && <Petals />}
    </FingerGround>
  );
}

/**
 * The frame lies over the scene, so its box-none lets touches between the controls fall through,
 * and the room is a mere measuring area that takes none. The 38% padding of the wide layout keeps
 * clear of the 36% side column.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: { ...StyleSheet.absoluteFill, paddingHorizontal: 16, paddingVertical: 8, gap: 8, pointerEvents: 'box-none' },
  wide: { paddingRight: '38%' },
  room: { flex: 1, pointerEvents: 'none' },
  aside: { position: 'absolute', right: 12, top: 8, bottom: 8, width: '36%', justifyContent: 'space-between', pointerEvents: 'box-none' },
  line: { textAlign: 'left' },
  buttons: { gap: 10 },
});
