/*
 * Draws a small tilted book out of nested plain views, with no picture file and no SVG, and
 * presents it to screen readers as one image with a label in the app's language. The ground fills
 * its parent, so the parent has to have a size of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';

/** A closed book, for a story without any picture. */
export function PlainBook() {
  const { t } = useAppLanguage();
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={t('Story picture unavailable', 'कहानी की तस्वीर उपलब्ध नहीं है')} style={styles.ground}>
      <View style={styles.book}>
        <View style={styles.cover}>
          <View style={styles.spine} />
          <View style={styles.title} />
          <View style={styles.ribbon} />
        </View>
      </View>
    </View>
  );
}

/**
 * Percentages count from the nearest parent: the book's 46% is of the ground, the ribbon's 16% of
 * the cover. The cover cuts its strips off at its own rounded corners.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#E6EFE5' },
  book: {
    width: '46%',
    height: '66%',
    paddingBottom: 4,
    borderWidth: 2,
    borderColor: '#405F64',
    borderRadius: 6,
    backgroundColor: '#FFF7DA',
    transform: [{ rotate: '-6deg' }],
  },
  cover: { flex: 1, borderRadius: 4, backgroundColor: '#7AB3AC', overflow: 'hidden' },
  spine: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 6, backgroundColor: '#598F8B' },
  title: { position: 'absolute', top: '15%', alignSelf: 'center', width: '44%', height: 3, backgroundColor: '#356B69' },
  ribbon: { position: 'absolute', top: 0, right: '16%', width: '16%', height: '32%', backgroundColor: '#FFE098' },
});
