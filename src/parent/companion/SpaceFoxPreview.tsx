/*
 * Renders one companion stage and the controls that drive it: pose chips, gaze chips, a fixed
 * greeting recording and a motion switch. The narration hook supplies the playback position, which
 * feeds the spoken text and, through `speechEnergyAt`, the loudness given to the stage. While
 * `speaking` is set it outranks the chosen pose, so pose and angle chips go through `show`, which
 * ends playback and clears that flag first. All of this state lives in the component and goes when
 * it unmounts.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNarration } from '../../audio/story/useNarration';
import type { CompanionState, StagePoint } from '../../companion/channel';
import { CompanionStage } from '../../companion/CompanionStage';
import { companionGreeting, companionGreetingText } from '../../companion/home/greetings';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Chip } from '../../ui/Chip';
import { Notice } from '../../ui/Notice';
import { Pressable } from '../../ui/Pressable';
import { C, s } from '../../ui/theme';
import { pointAt, previewAngles, previewPoses, speechEnergyAt } from './previewRules';

/** Lets a parent see a companion that no family can choose yet. Nothing of it is recorded or saved. */
export function SpaceFoxPreview() {
  // The audio and the `text` given to the stage are both looked up under 'tavro', although the
  // stage shows another buddy; change one without the other and the words no longer match the
  // sound.
  const { position, duration, status, error, replay, pause } = useNarration(companionGreeting('tavro'));
  // 'greeting' is not among `previewPoses`, so no chip is selected until one is pressed or the
  // recording is played.
  const [pose, setPose] = useState<CompanionState>('greeting');
  // Means that the recording was started, not that it is sounding: a pause or the end of the audio
  // leaves it true, and `playing` tells the stage the difference. Only `show` clears it.
  const [speaking, setSpeaking] = useState(false);
  const [gaze, setGaze] = useState<StagePoint>();
  // A counter instead of a flag, so that pressing the same pose twice still gives the stage a new
  // `reactionKey`.
  const [reaction, setReaction] = useState(0);
  // When false it reaches the stage as undefined, not as false, so the switch can ask for less
  // motion but never overrule the system setting.
  const [calm, setCalm] = useState(false);
  // Nothing happens on focus; `pause` is handed back as the cleanup, which stops the sound when
  // the screen loses focus or unmounts. Without `useCallback` the effect would run anew on each
  // render, and its cleanup would pause the recording.
  useFocusEffect(useCallback(() => pause, [pause]));

  // Leaving out `toward` clears the gaze, so a pose chip also undoes an earlier angle.
  function show(next: CompanionState, toward?: StagePoint) {
    pause();
    setSpeaking(false);
    setPose(next);
    setGaze(toward);
  }

  return (
    <View style={styles.preview}>
      <AppText translate={false} accessibilityRole="header" style={s.h2}>
        Meet Zirav Azu
      </AppText>
      <CompanionStage
        buddyId="space-fox"
        state={speaking ? 'speaking' : pose}
        reactionKey={reaction}
        gazeTarget={gaze}
        text={companionGreetingText('tavro')}
        position={position}
        duration={duration}
        playing={status === 'playing'}
        speechEnergy={speechEnergyAt(position)}
        utteranceId="existing-tavro-preview"
        reducedMotion={calm || undefined}
        accessibilityLabel="Zirav Azu companion preview"
        style={styles.stage}
      />
      <View style={s.wrap}>
        {previewPoses.map(({ label, state }) => (
          <Chip
            key={state}
            label={label}
            selected={state === pose}
            onPress={() => {
              show(state);
              setReaction(reaction + 1);
            }}
          />
        ))}
      </View>
      <Button
        title="Play existing Tavro recording"
        icon="play"
        onPress={() => {
          // The pose underneath becomes 'idle', so the Rest chip is the selected one during
          // playback. The gaze is left as it was.
          setSpeaking(true);
          setPose('idle');
          replay();
        }}
      />
      <Button title="Pause audio" variant="secondary" icon="pause" onPress={pause} />
      <AppText translate={false} style={s.label}>
        Look toward a story picture
      </AppText>
      <View style={s.wrap}>
        {previewAngles.map((angle) => (
          <Chip
            key={angle}
            label={`${angle}°`}
            accessibilityLabel={`Look ${angle} degrees clockwise from up`}
            onPress={() => show('idle', pointAt(angle))}
          />
        ))}
        <Chip label="Look back" onPress={() => setGaze(undefined)} />
      </View>
      <Pressable accessibilityRole="switch" aria-checked={calm} onPress={() => setCalm(!calm)} style={[s.chip, styles.switch, calm && styles.on]}>
        <AppText translate={false} style={s.label}>
          {`Reduce motion: ${calm ? 'On' : 'System setting'}`}
        </AppText>
      </Pressable>
      <AppText translate={false} style={s.small}>
        Private prototype. Audio-reactive mouth shapes follow the existing Tavro recording; the voice is unchanged. This does not record audio or change your
        saved companion.
      </AppText>
      {error && <Notice tone="error">{error}</Notice>}
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { gap: 14, paddingTop: 14, borderTopWidth: 1, borderTopColor: C.line },
  stage: { height: 240 },
  switch: { backgroundColor: C.paper },
  on: { backgroundColor: C.learning, borderColor: C.accent },
});
