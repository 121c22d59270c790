import { StyleSheet, View } from 'react-native';
import type { LearningEvent } from '../content/weekly/activity';
import { PictureText } from './PictureText';

interface LearningEventPictureProps {
  event: LearningEvent;
  /** Every new value plays the picture again. */
  replayKey?: unknown;
  language?: string;
  compact?: boolean;
}

/** A small thing that happens: birds are there, and more fly in. */
export const LearningEventPicture = ({ event }: LearningEventPictureProps) => (
  <View style={styles.birds}>
    <PictureText text={'🐦'.repeat(event.initial)} illustrated pictureSize={43} />
    <PictureText text={'🐦'.repeat(event.arriving)} illustrated pictureSize={43} />
  </View>
);

const styles = StyleSheet.create({ birds: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 } });
