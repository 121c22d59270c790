/*
 * Wraps a learning object in a button that hops and plays the object's sound when pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { LearningObject } from './LearningObject';
import { useLearningLanguage } from './LearningVisual';
import { objectName } from './objectNames';

interface SoundObjectProps {
  object: string;
  size: number;
  /** How wide its place is at least. */
  width?: number;
}

/** A thing that sounds when it is touched. */
export function SoundObject({ object, size, width = 48 }: SoundObjectProps) {
  const language = useLearningLanguage();
  const sounds = useObjectSound();
  // The button carries the translated name, so the picture inside is hidden from screen readers.
  // Its least width and height keep a small picture easy to hit; a larger width spaces objects out
  // without enlarging them.
  return (
    <LivelyButton answers="hop" aria-label={objectName(object, language)} onPress={() => void sounds.play(object)} style={[styles.place, { minWidth: width }]}>
      <View aria-hidden>
        <LearningObject object={object} size={size} />
      </View>
    </LivelyButton>
  );
}

const styles = StyleSheet.create({ place: { minHeight: 48, alignItems: 'center', justifyContent: 'center' } });
