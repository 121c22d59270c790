import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { EMOJI_PICTURES } from '../pictures/emojiPictures';
import { pictureSvg } from '../pictures/objects/pictureSvg';
import { PICTURE_LIBRARY } from '../pictures/pictureLibrary';
import { AppText } from '../ui/AppText';
import { F } from '../ui/theme';
import { pictureParts } from './pictureParts';

interface PictureTextProps {
  text: string;
  /** Counted and compared things are drawn as the learning objects themselves. */
  illustrated?: boolean;
  assessmentLabel?: string;
  language?: 'en' | 'hi';
  large?: boolean;
  pictureSize?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** One line of a lesson, with the app's own pictures in the place of its emoji. */
export function PictureText({ text, illustrated, assessmentLabel, language, large = false, pictureSize, style, textStyle }: PictureTextProps) {
  const size = pictureSize ?? (large ? 58 : 36);
  return (
    <View style={[styles.line, style]}>
      {pictureParts(text, EMOJI_PICTURES, { illustrated, assessmentLabel, language }).map((part, place) =>
        part.kind === 'text' ? (
          <AppText key={place} translate={false} style={[styles.text, large && styles.largeText, textStyle]}>
            {part.text}
          </AppText>
        ) : (
          <View key={place} accessible role="img" aria-label={part.label} style={{ width: size, height: size }}>
            <View aria-hidden>
              <SvgXml xml={part.object ? pictureSvg(part.object, part.label) : PICTURE_LIBRARY.get(part.src)!} width={size} height={size} />
            </View>
          </View>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: F.body, fontSize: 16, lineHeight: 25, flexShrink: 1 },
  largeText: { fontSize: 22, lineHeight: 32 },
});
