/*
 * Picks the cover of a lesson in three steps: the art of a word, then the stories cover for a book
 * glyph, and otherwise the glyph itself on a drawn sign. The covers are decoration and hidden from
 * screen readers, so the words must stand elsewhere.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { foundationWordById } from '../content/foundation/foundations';
import type { FoundationLesson } from '../content/foundation/lesson';
import { foundationWordArt } from '../pictures/learningObjects';
import { AppText } from '../ui/AppText';
import { leftCorner, rightCorner } from '../ui/lesson/meadowArt';
import { C, F } from '../ui/theme';
import { letterPaint } from './letterPaints';
import { ReadingCover } from './ReadingCover';

/** A lesson as a picture: the first of its words that has one, or the letters that it teaches. */
export function LessonCover({ lesson: { word_ids, glyph } }: { lesson: FoundationLesson }) {
  // Follows the order of word_ids. A lesson without words, or whose words have no art, gives
  // undefined and goes on to its glyph.
  const picture = word_ids.map((id) => foundationWordArt(foundationWordById(id))).find(Boolean);
  if (picture) {
    return (
      <View aria-hidden style={styles.picture}>
        <SvgXml xml={picture} width="100%" height="100%" />
      </View>
    );
  }
  if (glyph === '📖') return <ReadingCover name="stories" />;
  // The sign splits the glyph at its spaces and gives each part an ink by its place: "A a" becomes
  // "A" and " a", with the space put back. The parts are also the keys, so they should differ.
  return <LetterSign glyph={glyph} />;
}

/** The letters on a sign in the meadow where the lesson is going to take place. */
const LetterSign = ({ glyph }: { glyph: string }) => (
  <View aria-hidden style={styles.meadow}>
    <View style={styles.hill} />
    <View style={[styles.corner, styles.left]}>
      <SvgXml xml={leftCorner} width="100%" height="100%" />
    </View>
    <View style={[styles.corner, styles.right]}>
      <SvgXml xml={rightCorner} width="100%" height="100%" />
    </View>
    <View style={styles.posts} />
    <View style={styles.tile}>
      <AppText translate={false} allowFontScaling={false} style={styles.glyph}>
        {glyph.split(' ').map((letters, place) => (
          <Text key={letters} style={{ color: letterPaint(place).ink }}>
            {place > 0 && ' '}
            {letters}
          </Text>
        ))}
      </AppText>
    </View>
  </View>
);

/**
 * Half of the hill's height lies below the edge, which leaves a low curve. The posts are one box
 * with only side borders: 56 wide less twice 8 leaves 40 between them. The tile is drawn after
 * them and hides what it overlaps.
 */
const styles = StyleSheet.create({
  picture: { width: '95%', height: '92%' },
  meadow: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingBottom: 8 },
  hill: { position: 'absolute', left: '-20%', right: '-20%', bottom: '-44%', height: '88%', borderRadius: 200, backgroundColor: '#CFE7BF' },
  corner: { position: 'absolute', bottom: 0, width: 62, height: 48 },
  left: { left: -6 },
  right: { right: -6 },
  posts: { position: 'absolute', bottom: 0, height: '50%', width: 56, borderLeftWidth: 8, borderRightWidth: 8, borderColor: '#B98B5E' },
  tile: {
    minWidth: 92,
    alignItems: 'center',
    borderRadius: 20,
    borderWidth: 4,
    borderBottomWidth: 8,
    borderColor: '#E7C493',
    paddingHorizontal: 14,
    paddingVertical: 6,
    backgroundColor: C.cream,
    transform: [{ rotate: '-2deg' }],
  },
  glyph: { fontFamily: F.display, fontSize: 32, lineHeight: 44 },
});
