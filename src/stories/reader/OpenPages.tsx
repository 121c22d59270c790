import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { C } from '../../ui/theme';
import { useReaderRoom } from '../reading/useReaderRoom';

interface OpenPagesProps {
  /** The child reads aloud. */
  aloud: boolean;
  picture: ReactNode;
  /** The written side. */
  children: ReactNode;
}

/** Both sides of the open book. */
export function OpenPages({ aloud, picture, children }: OpenPagesProps) {
  const { landscape, tablet } = useReaderRoom();
  return (
    <View style={[styles.lap, tablet && styles.table, aloud && styles.steady]}>
      <View style={[styles.book, landscape && styles.beside, tablet && styles.bound, tablet && landscape && styles.wide]}>
        {picture}
        {tablet && landscape && <Spine />}
        {children}
      </View>
    </View>
  );
}

/** Where the two pages meet. */
const Spine = () => (
  <View aria-hidden pointerEvents="none" style={styles.spine}>
    <Svg width="100%" height="100%" preserveAspectRatio="none" viewBox="0 0 10 10">
      <Defs>
        <LinearGradient id="spine" x1="0" x2="1" y1="0" y2="0">
          <Stop offset="0" stopColor="#5B417E" stopOpacity="0" />
          <Stop offset="0.5" stopColor="#5B417E" stopOpacity="0.13" />
          <Stop offset="0.54" stopColor="#5B417E" stopOpacity="0.04" />
          <Stop offset="1" stopColor="#5B417E" stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Rect width="10" height="10" fill="url(#spine)" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  lap: { flex: 1 },
  book: { flex: 1 },
  beside: { flexDirection: 'row' },
  spine: { width: 36 },
  // On a tablet the pages keep the size of a book, and it lies on a table.
  table: { justifyContent: 'center', padding: 20, backgroundColor: C.learning },
  // What comes and goes below moves no word that is being read.
  steady: { justifyContent: 'flex-start' },
  bound: {
    width: '100%',
    maxWidth: 640,
    maxHeight: 700,
    alignSelf: 'center',
    overflow: 'hidden',
    paddingVertical: 24,
    borderRadius: 32,
    backgroundColor: C.cream,
    boxShadow: '0 10px 30px rgba(58, 40, 110, 0.14)',
  },
  wide: { maxWidth: '100%', maxHeight: 540, paddingVertical: 0 },
});
