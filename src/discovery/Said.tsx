/*
 * Shows one spoken line in a tinted box, green when `good` is set and peach otherwise. The polite
 * live region lets a screen reader announce a changed text without breaking into what it is
 * reading.
 */
import { StyleSheet, View } from 'react-native';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';

/** What the companion says to a try, to be read along. */
export function Said({ good = false, children }: { good?: boolean; children: string }) {
  const { roomy } = useLessonRoom();
  return (
    <View aria-live="polite" style={[styles.said, good && styles.good]}>
      <LargeText size={roomy ? 22 : 17} font="strong">{children}</LargeText>
    </View>
  );
}

const styles = StyleSheet.create({
  said: { borderRadius: 22, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: '#FFF1E8' },
  good: { backgroundColor: '#E4F5EA' },
});
