/*
 * Draws a bar of den equal cells under a caption and colours the first num of them. For a screen
 * reader the whole is one picture that goes by its label, not by its cells.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { C, F } from '../ui/theme';

interface FractionStripProps {
  /**
   * Cells are counted from 0, so 3 of 4 colours cells 0, 1 and 2. Zero colours none, and a num
   * above den just fills the strip.
   */
  num: number;
  den: number;
  caption: string;
  label: string;
}

/** One whole in equal pieces, the first of them coloured. Strips above each other share their length, so that they can be compared. */
export const FractionStrip = ({ num, den, caption, label }: FractionStripProps) => (
  <View accessible role="img" aria-label={label} style={styles.frame}>
    <AppText translate={false} style={styles.caption}>
      {caption}
    </AppText>
    <View style={styles.strip}>
      {Array.from({ length: den }, (_, cell) => (
        <View key={cell} style={[styles.cell, cell > 0 && styles.divided, cell < num && styles.coloured]} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { width: '100%', padding: 12, gap: 8 },
  caption: { fontFamily: F.strong, fontSize: 16, lineHeight: 23, textAlign: 'center' },
  strip: { height: 72, flexDirection: 'row', borderWidth: 3, borderColor: '#24514F', borderRadius: 16, overflow: 'hidden', backgroundColor: C.paper },
  cell: { flex: 1 },
  divided: { borderLeftWidth: 2, borderColor: '#24514F' },
  coloured: { backgroundColor: '#3B7F6B' },
});
