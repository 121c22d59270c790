/*
 * Shows blank, slowly fading books in a BookRow while a shelf is loading. Nothing is drawn until
 * the delay has passed, and the fading is left out when reduced motion is asked for.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { glide } from '../../ui/motion';
import { useLate } from '../../ui/useLate';
import { useReduceMotion } from '../../ui/useReduceMotion';
import { BookRow } from './BookRow';

/**
 * Each colour is also a React key, so no two may be alike. They cap the blank books at three: with
 * 5 columns, BookRow fills the other two places with ornaments.
 */
const papers = ['#F6E5D8', '#E6EFE8', '#ECE6F6'];

/** A row of books whose covers are still to come. Most come before anyone would see it. */
export function WaitingBooks({ columns }: { columns: number }) {
  const late = useLate(250);
  const calm = useReduceMotion();
  // Made once and kept, so a render does not replace the value that the running loop moves.
  const [breath] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (calm) return;
    // One breath goes down to 0.55 and back to 1, ending where it began, so the loop repeats
    // without a jump. The cleanup stops it when the row goes away.
    const breathing = Animated.loop(Animated.sequence([glide(breath, 0.55, 700), glide(breath, 1, 700)]));
    breathing.start();
    return () => breathing.stop();
  }, [calm, breath]);
  if (!late) return null;
  return (
    <BookRow ornament={0} columns={columns}>
      {papers.slice(0, columns).map((paper) => (
        <Animated.View key={paper} style={[styles.book, { backgroundColor: paper, opacity: breath }]}>
          <View style={styles.spine} />
        </Animated.View>
      ))}
    </BookRow>
  );
}

const styles = StyleSheet.create({
  book: { flex: 1, aspectRatio: 1.08, overflow: 'hidden', borderRadius: 12, borderTopLeftRadius: 6, borderBottomLeftRadius: 4 },
  spine: { width: 7, height: '100%', backgroundColor: 'rgba(94, 63, 32, 0.14)' },
});
