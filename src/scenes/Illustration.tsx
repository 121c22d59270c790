import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';

/** Its width by its height; a picture that doesn't say gets those of most. */
function proportions(xml: string) {
  const [, , width = 0, height = 0] = (/viewBox="([^"]*)"/.exec(xml)?.[1] ?? '').trim().split(/[\s,]+/).map(Number);
  return width > 0 && height > 0 ? width / height : 1.625;
}

interface IllustrationProps {
  xml?: string;
  label?: string;
  compact: boolean;
  highest?: number;
}

/** A picture that is drawn as a whole. */
export function Illustration({ xml = '', label, compact, highest = Infinity }: IllustrationProps) {
  const { height } = useWindowDimensions();
  const { flat } = useLessonRoom();
  // On a phone held sideways the answers would lie below the window.
  const maxHeight = Math.min(highest, compact ? (flat ? 88 : 112) : flat ? 136 : height < 740 ? 200 : 260);
  const aspectRatio = proportions(xml);
  return (
    // A lower drawing is narrower, too: what reaches over its edge would be seen beside it.
    <View accessible role="img" aria-label={label} style={[styles.picture, { aspectRatio, maxHeight, maxWidth: maxHeight * aspectRatio }]}>
      {xml !== '' && <SvgXml xml={xml} width="100%" height="100%" />}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', alignSelf: 'center' } });
