import { StyleSheet, View } from 'react-native';
import { useObjectSound } from '../audio/useObjectSound';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { LearningObject } from './LearningObject';
import { useLearningLanguage } from './LearningVisual';
import { objectName } from './objectNames';

/** A thing that sounds when it is touched. */
export function SoundObject({ object, size }: { object: string; size: number }) {
  const language = useLearningLanguage();
  const sounds = useObjectSound();
  return (
    <LivelyButton answers="hop" aria-label={objectName(object, language)} onPress={() => void sounds.play(object)} style={styles.place}>
      <View aria-hidden>
        <LearningObject object={object} size={size} />
      </View>
    </LivelyButton>
  );
}

const styles = StyleSheet.create({ place: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' } });
