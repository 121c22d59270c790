/*
 * Draws a coloured strip with the objects that stand for a week, each above its own flat shadow.
 * The colour depends on the week alone, while the objects may also depend on an activity.
 */
import { StyleSheet, View } from 'react-native';
import { groundShadow } from '../../pictures/palette';
import { ObjectPicture } from '../../scenes/LearningObject';
import { weekObjects, weekTheme } from './weekThemes';

interface ClassWeekArtProps {
  number: number;
  activityId?: string;
  small?: boolean;
}

/**
 * `sizes` goes by position: the first object is 76 high, the second 48, with shadows a ninth of
 * that, about 8 and 5. There is no third size, so `weekObjects` must not give more than two.
 * `place` moves only the second object, 8 to the left over its neighbour and lower down.
 */
const large = { height: 126, sizes: [76, 48], place: { marginLeft: -8, marginTop: 26 } };
const little = { height: 62, sizes: [35, 25], place: { marginLeft: -3, marginTop: 14 } };

/** What stands for a week: one or two things on its colour. */
export function ClassWeekArt({ number, activityId, small = false }: ClassWeekArtProps) {
  // The objects serve as React keys, so those of one strip must differ.
  const { height, sizes, place } = small ? little : large;
  return (
    <View aria-hidden style={[styles.strip, { height, backgroundColor: weekTheme(number).color }]}>
      {weekObjects(number, activityId).map((object, index) => (
        <View key={object} style={index > 0 && place}>
          <View style={[styles.shadow, { height: sizes[index]! / 9 }]} />
          <ObjectPicture kind={object} size={sizes[index]!} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', borderRadius: 18, overflow: 'hidden', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  shadow: { position: 'absolute', left: '10%', right: '10%', bottom: -1, borderRadius: '50%', backgroundColor: groundShadow },
});
