import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { EMOJI_PICTURES } from '../pictures/emojiPictures';
import { pictureSvg } from '../pictures/objects/pictureSvg';
import { learningObjectKind } from '../pictures/pictureKinds';
import { PICTURE_LIBRARY } from '../pictures/pictureLibrary';
import { AppText } from '../ui/AppText';
import { F } from '../ui/theme';
import { ActivityObjectArtwork } from './artwork/ActivityObjectArtwork';
import { hasActivityArtwork } from './artwork/sheets';
import { Gap } from './Gap';
import { ObjectPicture } from './LearningObject';
import { useLearningSizes } from './LearningVisual';
import { pictureParts, type PicturePart } from './pictureParts';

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

const hasSomePictures = (text: string) => (text.match(/[\u{1F300}-\u{1FAFF}]/gu)?.length ?? 0) > 1;

/** Inside an activity pictures are as large as its class needs them. */
function usePictureSize(text: string, large: boolean) {
  const sizes = useLearningSizes();
  if (!sizes) return large ? 58 : 36;
  if (hasSomePictures(text)) return sizes.count;
  return large ? sizes.main : sizes.choice;
}

/** A row of pictures stays one row down to this size: broken in two, a pattern can't be read. */
const smallest = 36;
/** A picture alone may reach into the margin around its place, but not over the edge of the card. */
const margin = 16;
/** How many places of a row a text leaves open; null for a text that says something. */
const gapsIn = (text: string) => (/^[\s?_]*$/.test(text) ? (text.match(/\?|_+/g)?.length ?? 0) : null);

/** How many pictures and gaps stand in a row that says nothing else; 0 for any other text. */
function rowLength(parts: readonly PicturePart[]) {
  const places = parts.map((part) => (part.kind === 'picture' ? 1 : gapsIn(part.text)));
  return parts.length < 2 || places.includes(null) ? 0 : places.reduce<number>((sum, place) => sum + place!, 0);
}

function Picture({ part: { token, object, src, label }, size }: { part: PicturePart & { kind: 'picture' }; size: number }) {
  const inActivity = useLearningSizes() !== null;
  const same = learningObjectKind(token);
  // An answer looks like the thing in the question's scene.
  if (inActivity && same !== token) return <ObjectPicture kind={same} size={size} />;
  const kind = learningObjectKind(object ?? src);
  if (hasActivityArtwork(kind)) return <ActivityObjectArtwork kind={kind} size={size} />;
  return <SvgXml xml={object ? pictureSvg(object, label) : PICTURE_LIBRARY.get(src)!} width={size * 0.9} height={size * 0.9} />;
}

/** One line of a lesson, with the app's own pictures in the place of its emoji. */
export function PictureText({ text, illustrated, assessmentLabel, language, large = false, pictureSize, style, textStyle }: PictureTextProps) {
  const ownSize = usePictureSize(text, large);
  const usual = pictureSize ?? ownSize;
  const font = large ? { fontSize: 22, lineHeight: 32 } : { fontSize: 16, lineHeight: 25 };
  const [room, setRoom] = useState(Infinity);
  const parts = pictureParts(text, EMOJI_PICTURES, { illustrated, assessmentLabel, language });
  const row = rowLength(parts);
  const alone = parts.length === 1 && parts[0]!.kind === 'picture';
  const fitting = row ? Math.floor((room - parts.length * 4) / row) : alone ? Math.floor(room) + margin : usual;
  const size = fitting >= smallest ? Math.min(usual, fitting) : usual;
  return (
    <View style={[styles.line, row > 0 && styles.whole, style]} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      {parts.map((part, place) =>
        part.kind === 'text' && gapsIn(part.text) && parts.length > 1 ? (
          Array.from({ length: gapsIn(part.text)! }, (_, gap) => <Gap key={`${place}/${gap}`} size={size} />)
        ) : part.kind === 'text' ? (
          <AppText key={place} translate={false} style={[styles.text, font, textStyle]}>
            {part.text}
          </AppText>
        ) : (
          <View key={place} accessible role="img" aria-label={part.label} style={{ width: size, height: size }}>
            <View aria-hidden style={styles.picture}>
              <Picture part={part} size={size} />
            </View>
          </View>
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as its place: a line as wide as its pictures would measure itself smaller and smaller.
  line: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  // Its room is that of its place, and not that of its pictures.
  whole: { width: '100%' },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: F.body, flexShrink: 1 },
});
