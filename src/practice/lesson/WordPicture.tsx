/*
 * Shows the picture of a word on a slightly tilted card.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { FoundationWord } from '../../content/foundation/lesson';
import { practiceWordArt } from '../../pictures/practiceWordArt';
import { Toy } from '../../ui/lesson/Toy';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';

export function WordPicture({ word }: { word: FoundationWord }) {
  const { low } = useLessonRoom();
  // There may be no picture for a word. The component then draws nothing, and its callers need no
  // check of their own.
  const picture = practiceWordArt(word);
  // The role and label make the drawing one image for a screen reader, named by the word it shows.
  return (
    picture && (
      <View style={styles.tilted}>
        <Toy style={[styles.card, { padding: low ? 8 : 18 }]}>
          <View role="img" aria-label={word.text} testID="foundation-word-picture" style={styles.picture}>
            <SvgXml xml={picture} width="100%" height="100%" />
          </View>
        </Toy>
      </View>
    )
  );
}

/**
 * The drawing fills its box, so its size is set here alone.
 */
const styles = StyleSheet.create({
  picture: { width: 112, height: 112 },
  tilted: { alignSelf: 'center', transform: [{ rotate: '-3deg' }] },
  card: { borderRadius: 30, backgroundColor: C.paper, boxShadow: '0 5px 0 rgba(46, 42, 59, 0.08)' },
});
