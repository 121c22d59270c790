/*
 * Draws a dashed box around a question mark, with box and sign both scaled from the given size.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { C, F } from '../ui/theme';

/** The place in a row that is still to be filled. */
export function Gap({ size }: { size: number }) {
  // Four less than size, but never above 48: size 40 gives a box 36 high and about 33 wide, size
  // 64 one of 48.
  const height = Math.min(48, size - 4);
  return (
    <View style={[styles.gap, { width: height * 0.92, height }]}>
      <AppText translate={false} style={[styles.question, { fontSize: height * 0.62, lineHeight: height * 0.76 }]}>
        ?
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  gap: { marginHorizontal: 3, alignItems: 'center', justifyContent: 'center', borderWidth: 2.5, borderStyle: 'dashed', borderRadius: 14, borderColor: C.accent, backgroundColor: C.paper },
  question: { fontFamily: F.display, color: C.accent },
});
