/*
 * Splits a heading at its first space, after translation, into a picture and words. "🎒 My class"
 * gives the picture 🎒 and the header "My class".
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { EmojiPicture } from '../pictures/EmojiPicture';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { s } from '../ui/theme';

/** A heading that begins with an emoji, which stands before it as a picture. */
export function PictureHeading({ text, style = s.h2 }: { text: string; style?: StyleProp<TextStyle> }) {
  const { t } = useAppLanguage();
  // Each translation must keep the emoji first, with a space behind it. A text without spaces
  // would go whole to the picture and leave the header empty.
  const [emoji = '', ...words] = t(text).split(' ');
  return (
    <View style={styles.row}>
      <EmojiPicture emoji={emoji} size={24} />
      <AppText translate={false} accessibilityRole="header" style={[style, styles.words]}>
        {words.join(' ')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 9 }, words: { flex: 1 } });
