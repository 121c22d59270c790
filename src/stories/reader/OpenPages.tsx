import { useRef, useState, type ReactNode } from 'react';
import { Platform, StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { createFingers, swipeStep } from '../../lib/fingers';
import { useOwnTouches } from '../../platform/fingerGround';
import { C } from '../../ui/theme';
import { useReaderRoom } from '../reading/useReaderRoom';

/** A browser takes a finger that slides to the right for a wish to go back. Whatever scrolls has to say so again. */
export const ownSwipes = Platform.select({ web: { touchAction: 'pan-y' } as ViewStyle });

interface OpenPagesProps {
  onNext: () => void;
  onBack: () => void;
  /** The child reads aloud: its finger follows the words then, and turns no page. */
  aloud: boolean;
  picture: ReactNode;
  /** The written side. */
  children: ReactNode;
}

/** Both sides of the open book. A finger that slides across turns the page. */
export function OpenPages({ onNext, onBack, aloud, picture, children }: OpenPagesProps) {
  const { landscape, tablet } = useReaderRoom();
  const [fingers] = useState(createFingers);
  const lift = ({ nativeEvent }: GestureResponderEvent) => {
    const step = fingers.lift(Array.from(nativeEvent.changedTouches)).map(swipeStep).find(Boolean);
    if (aloud) return;
    if (step === 1) onNext();
    else if (step === -1) onBack();
  };
  const lap = useRef<View>(null);
  const touches = useOwnTouches(lap, {
    onTouchStart: ({ nativeEvent }) => fingers.begin(Array.from(nativeEvent.changedTouches)),
    onTouchEnd: lift,
    onTouchCancel: fingers.forget,
  });
  return (
    <View ref={lap} {...touches} style={[styles.lap, ownSwipes, tablet && styles.table, aloud && styles.steady]}>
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
