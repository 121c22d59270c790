/*
 * Runs one counting scene: it joins the child's record, the voice, the drum's demonstration and
 * the companion. Actions from the scene, the buttons and the voice pass through act into the turns
 * store, and the attempt that comes back by subscription decides what is shown. The handlers ask,
 * help and demonstrate silence the beats or the voice before they start the other. The scene
 * itself appears only after the layout has told how much room it has.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View, type LayoutRectangle, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CompanionInScene } from '../../companion/CompanionInScene';
import { useWatching } from '../../companion/useWatching';
import { companionById } from '../../content/companionPosters';
import { appIsActive, onAppActive } from '../../platform/appState';
import { FingerGround } from '../../platform/fingerGround';
import { LargeText } from '../../ui/lesson/LargeText';
import { Petals } from '../../ui/lesson/Petals';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { PracticeLanguages, type PracticeLanguage } from '../../ui/PracticeLanguages';
import type { CountingAction, CountingAttempt } from './attempt';
import { CountingButtons, CountingTroubles } from './CountingButtons';
import { CountingHeader } from './CountingHeader';
import type { CountingPracticeProps } from './CountingPractice';
import { createBeats } from './garden/beats';
import { CupScene } from './garden/CupScene';
import { DrumScene } from './garden/DrumScene';
import { cloudBank } from './garden/gardenScenery';
import { HarborScene } from './harbor/HarborScene';
import { practiceWords } from './practiceWords';
import { saveCounting } from './records';
import { hints, prompts, sceneNames } from './scenes';
import { createTurns, nextInOrder } from './turns';
import { useCountingVoice } from './useCountingVoice';

interface CountingPlayProps extends Required<CountingPracticeProps> {
  /**
   * Both first values only seed state, so a later change of these props has no effect on a mounted
   * screen.
   */
  firstLanguage: PracticeLanguage;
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
  speaking: boolean;
  /**
   * Silences the voice only; beats that are playing go on.
   */
  onHush: () => void;
  /** The drum's own beats. */
  beats: { playing: boolean; beat: number };
  /**
   * Silences voice and beats, then plays the beats from the start if the round is still open.
   */
  onDemonstrate: () => void;
}

const varumi = companionById('pelu');
/** Or a browser would take a thumb that rests and slips for one that scrolls, and keep all others waiting. */
const neverScrolls = Platform.select({ web: { touchAction: 'none' } as ViewStyle });
/**
 * All three take CountingSceneProps, so the screen picks one by its key and treats them alike.
 */
const scenes = { parcels: HarborScene, cups: CupScene, drums: DrumScene };

export function CountingPlay({ scene, owner, child, preview, firstLanguage, firstAttempt, onBack }: CountingPlayProps) {
  const [language, setLanguage] = useState(firstLanguage);
  // Made once, so save keeps the owner, child, scene and preview of the first render. That holds
  // because CountingPractice keys this component by those four and mounts a new one when any
  // changes. In a preview, save resolves without storing.
  const [turns] = useState(() =>
    createTurns({ scene, first: firstAttempt, save: async (attempt) => (preview ? undefined : saveCounting(owner, child, scene, attempt)) }),
  );
  const { attempt, unsaved } = useSyncExternalStore(turns.subscribe, turns.current, turns.current);
  const { round, checked, hinted } = attempt;
  // The record keeps hinted for the rest of the round once help was used. This flag lets the child
  // put the hint away on screen without changing that.
  const [alone, setAlone] = useState(false);
  const [room, setRoom] = useState<LayoutRectangle | null>(null);
  const focused = useIsFocused();
  const foreground = useSyncExternalStore(onAppActive, appIsActive, appIsActive);
  const enabled = focused && foreground;
  const { beside } = useLessonRoom();
  const insets = useSafeAreaInsets();
  /** What stands beside the scene on a screen held sideways. All three languages have room in one row. */
  const aside = Math.min(420, Math.max(250, useWindowDimensions().width * 0.36));
  const { stage, gazeTarget, watch } = useWatching(beside ? { x: 0, y: 0.6 } : { x: 0.7, y: 0.95 });

  // Gives false without reaching the store while the screen is covered or the app is away, so a
  // late callback from the voice or the drum cannot change the record.
  const act = (action: CountingAction) => enabled && turns.apply(action);
  const voice = useCountingVoice({
    prompt: prompts[language][scene],
    round,
    over: checked,
    language,
    enabled,
    scopeKey: [owner, child, scene, language].join('/'),
    // May come more than once in a round: changeAttempt gives the same record back when heard is
    // already set.
    onHeard: () => act({ type: 'hear' }),
  });
  const [beats] = useState(createBeats);
  const drumming = useSyncExternalStore(beats.subscribe, beats.current, beats.current);
  // The stop is the effect's cleanup. It runs when the round, the language or enabled changes and
  // on unmount, so a demonstration does not run on into the next round.
  useEffect(() => beats.stop, [beats, enabled, round, language]);
  const hush = () => {
    beats.stop();
    voice.hush();
  };
  const demonstrate = () => {
    hush();
    if (enabled && !checked) beats.play(() => act({ type: 'hear' }));
  };

  const words = practiceWords[language];
  // Parcels and cups are checked only when the third is placed, so there checked means success.
  // The drum is checked after a wrong count too: with 2 taps checked is true but three is false,
  // and the result tells of the 2 taps.
  const three = checked && (scene !== 'drums' || attempt.taps === 3);
  const hinting = hinted && !alone && !checked;
  const line = (hinting ? hints : prompts)[language][scene];
  // Works as a switch. With a hint showing, alone becomes true and the hint goes away. Otherwise
  // alone becomes false and the hint is asked for; in a round that was hinted before, the record
  // stays as it is and the hint just comes back.
  const help = () => {
    hush();
    setAlone(hinting);
    if (hinting) return;
    act({ type: 'hint' });
    // On the drum the beats are the hint, so its line is shown but not spoken over them.
    if (scene === 'drums') demonstrate();
    else void voice.speakText(hints[language][scene]);
  };
  const ask = () => {
    beats.stop();
    void voice.ask();
  };
  const replay = () => {
    hush();
    setAlone(false);
    act({ type: 'replay' });
  };

  const Scene = scenes[scene];
  // Built apart from the layout, because it goes under the header or into the side panel. The
  // reaction key joins round and success, so winning again after a replay gives a new one: 1/true,
  // then 2/false, then 2/true.
  const guide = (
    <CompanionInScene
      stageRef={stage}
      buddyId={varumi.id}
      state={three ? 'reaction-celebrate' : voice.phase === 'speaking' ? 'speaking' : 'idle'}
      reactionKey={`${round}/${three}`}
      gazeTarget={three ? undefined : gazeTarget}
      teacherMode
      text={voice.text}
      voice={voice.voice}
      timing={voice.words}
      playing={voice.phase === 'speaking'}
      onPress={ask}
      accessibilityLabel={varumi.name}
      hidesBehind={cloudBank}
    >
      <LargeText size={17} font="body" translate={false} style={styles.line}>
        {line}
      </LargeText>
    </CompanionInScene>
  );
  const buttons = (
    <View style={styles.buttons}>
      <CountingButtons
        words={words}
        result={three ? words.three : checked ? words.tapped(attempt.taps) : null}
        hinting={hinting}
        stacked={beside}
        onHear={ask}
        onHelp={help}
        onReplay={replay}
      />
      <PracticeLanguages
        value={language}
        onPick={(code) => {
          // Comes before the switch, so the old language does not go on talking under the new
          // line.
          hush();
          setLanguage(code);
        }}
      />
    </View>
  );
  return (
    <FingerGround style={[styles.fill, neverScrolls]}>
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
            speaking={voice.phase === 'speaking'}
            onHush={voice.hush}
            beats={drumming}
            onDemonstrate={demonstrate}
          />
        )}
      </View>
      <View
        style={[
          styles.frame,
          { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 8, paddingLeft: insets.left + 16, paddingRight: insets.right + 16 + (beside ? aside : 0) },
        ]}
      >
        <CountingHeader
          title={sceneNames[language][scene]}
          back={words.back}
          onBack={() => {
            hush();
            onBack();
          }}
        />
        {!beside && guide}
        <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
          <CountingTroubles words={words} voiceFailed={voice.phase === 'error'} unsaved={unsaved} onSave={() => void turns.keep()} />
        </View>
        {beside ? (
          <View style={[styles.aside, { width: aside, top: insets.top + 8, bottom: insets.bottom + 8, right: insets.right + 12 }]}>
            {guide}
            {buttons}
          </View>
        ) : (
          buttons
        )}
      </View>
      {three && <Petals />}
    </FingerGround>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: { ...StyleSheet.absoluteFill, gap: 8, pointerEvents: 'box-none' },
  room: { flex: 1, pointerEvents: 'box-none' },
  aside: { position: 'absolute', justifyContent: 'space-between', pointerEvents: 'box-none' },
  line: { textAlign: 'left' },
  buttons: { gap: 6 },
});
