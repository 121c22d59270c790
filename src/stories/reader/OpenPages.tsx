import { useState, type ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions, type GestureResponderEvent } from 'react-native';
import { C } from '../../ui/theme';
import { createSwipes } from './swipes';

interface OpenPagesProps {
  onNext: () => void;
  onBack: () => void;
  /** The picture and the words. */
  children: ReactNode;
}

/** Both sides of the open book. A finger that slides across turns the page. */
export function OpenPages({ onNext, onBack, children }: OpenPagesProps) {
  const { width, height } = useWindowDimensions();
  const landscape = width > height;
  const tablet = Math.min(width, height) >= 600;
  const [swipes] = useState(createSwipes);
  const changed = ({ nativeEvent }: GestureResponderEvent) => Array.from(nativeEvent.changedTouches);
  const end = (event: GestureResponderEvent) => {
    const step = swipes.end(changed(event));
    if (step > 0) onNext();
    else if (step < 0) onBack();
  };
  return (
    <View
      onTouchStart={(event) => swipes.begin(changed(event))}
      onTouchEnd={end}
      onTouchCancel={swipes.cancel}
      style={[styles.lap, tablet && styles.table]}
    >
      <View style={[styles.book, landscape && styles.beside, tablet && styles.bound, tablet && landscape && styles.wide]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  lap: { flex: 1 },
  book: { flex: 1 },
  beside: { flexDirection: 'row' },
  // On a tablet the pages keep the size of a book, and it lies on a table.
  table: { justifyContent: 'center', padding: 20, backgroundColor: C.learning },
  bound: {
    width: '100%',
    maxWidth: 680,
    maxHeight: 800,
    alignSelf: 'center',
    overflow: 'hidden',
    paddingVertical: 20,
    borderRadius: 32,
    backgroundColor: C.cream,
    boxShadow: '0 10px 30px rgba(58, 40, 110, 0.14)',
  },
  wide: { maxWidth: '100%', maxHeight: 560 },
});
