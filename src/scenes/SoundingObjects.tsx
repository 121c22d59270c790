/*
 * Shows a row of artwork, scaled down to fit the window. When interactive, each picture is a
 * button that plays its sound; otherwise it is a labelled image.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { ActivityObjectArtwork } from './artwork/ActivityObjectArtwork';
import { useLearningLanguage } from './LearningVisual';
import { HINDI_OBJECT_NAMES } from './objectNames';

interface SoundingObjectsProps {
  /** All of them with artwork. */
  kinds: readonly string[];
  /** Names a thing that has no Hindi name. */
  label: string;
  size: number;
  interactive: boolean;
}

/**
 * Used both in the sum for side and in the row's style, so the two cannot drift apart.
 */
const gap = 12;

/** Things in a row; each sounds when it is touched. */
export function SoundingObjects({ kinds, label, size, interactive }: SoundingObjectsProps) {
  const { width } = useWindowDimensions();
  const hindi = useLearningLanguage() === 'hi';
  const sounds = useObjectSound();
  // 88 is set aside for the surroundings. In a window of 360, four kinds give (360 - 88 - 36) / 4
  // = 59, or size if that is smaller. Six kinds would give 35, so the floor of 36 holds and the
  // row may wrap.
  const side = Math.min(size, Math.max(36, Math.floor((width - 88 - gap * (kinds.length - 1)) / kinds.length)));
  return (
    <View style={styles.row}>
      {kinds.map((kind, index) => {
        // In Hindi a kind without an entry falls back to label; otherwise the kind itself is read
        // out.
        const name = hindi ? (HINDI_OBJECT_NAMES.get(kind) ?? label) : kind;
        const picture = <ActivityObjectArtwork kind={kind} size={side} />;
        return interactive ? (
          <LivelyButton key={index} answers="hop" aria-label={name} onPress={() => void sounds.play(kind)} style={styles.thing}>
            {picture}
          </LivelyButton>
        ) : (
          <View key={index} accessible role="img" aria-label={name}>
            {picture}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap, padding: 8 },
  thing: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
