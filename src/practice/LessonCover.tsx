import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { foundationWordById } from '../content/foundation/foundations';
import type { FoundationLesson } from '../content/foundation/lesson';
import { foundationWordArt } from '../pictures/learningObjects';
import { AppText } from '../ui/AppText';
import { C, F } from '../ui/theme';
import { ReadingCover } from './ReadingCover';

/** A lesson as a picture: the first of its words that has one, or the letters that it teaches. */
export function LessonCover({ lesson: { word_ids, glyph } }: { lesson: FoundationLesson }) {
  const picture = word_ids.map((id) => foundationWordArt(foundationWordById(id))).find(Boolean);
  if (picture) {
    return (
      <View aria-hidden style={styles.picture}>
        <SvgXml xml={picture} width="100%" height="100%" />
      </View>
    );
  }
  if (glyph === '📖') return <ReadingCover name="stories" />;
  return (
    <View aria-hidden style={styles.tile}>
      <AppText translate={false} allowFontScaling={false} style={styles.glyph}>
        {glyph}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '95%', height: '92%' },
  tile: { minWidth: 84, paddingHorizontal: 18, paddingVertical: 12, borderRadius: 20, alignItems: 'center', backgroundColor: C.cream },
  glyph: { fontFamily: F.display, fontSize: 32, lineHeight: 44 },
});
