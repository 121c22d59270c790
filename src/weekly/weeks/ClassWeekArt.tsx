import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ObjectPicture } from '../../scenes/LearningObject';
import { weekObjects, weekTheme } from './weekThemes';

interface ClassWeekArtProps {
  number: number;
  activityId?: string;
  small?: boolean;
}

const large = { height: 126, sizes: [76, 48], place: { marginLeft: -8, marginTop: 26 } };
const little = { height: 62, sizes: [35, 25], place: { marginLeft: -3, marginTop: 14 } };

/** What stands for a week: one or two things on its colour. */
export function ClassWeekArt({ number, activityId, small = false }: ClassWeekArtProps) {
  const { height, sizes, place } = small ? little : large;
  return (
    <View aria-hidden style={[styles.strip, { height, backgroundColor: weekTheme(number).color }]}>
      <Svg width="100%" height="46%" viewBox="0 0 200 60" preserveAspectRatio="none" style={styles.ground}>
        <Path d="M0 26C40 4 88 6 128 18S180 24 200 12V60H0Z" fill="#5B9A4B" opacity={0.16} />
      </Svg>
      {weekObjects(number, activityId).map((object, index) => (
        <View key={object} style={index > 0 && place}>
          <ObjectPicture kind={object} size={sizes[index]!} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', borderRadius: 18, overflow: 'hidden', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
