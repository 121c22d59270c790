/*
 * Lays out panels of objects with optional captions and picks the arrangement from the room there
 * is. Two flags steer it: beside puts two sparse panels next to each other, and low turns each
 * panel into a row with its caption at the end. They exclude each other, and both feed the styles
 * and the size of the objects.
 */
import { StyleSheet, View } from 'react-native';
import type { SceneOf } from '../content/learningScene';
import { AppText } from '../ui/AppText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { C, s } from '../ui/theme';
import { LearningObject } from './LearningObject';
import { SoundObject } from './SoundObject';

interface ScenePanelsProps {
  panels: SceneOf<'panels'>['panels'];
  /** How large a thing is that has a panel for itself, and how large one of several. */
  focal: number;
  counting: number;
  compact: boolean;
  interactive: boolean;
}

/** Small pictures with a few things each. */
export function ScenePanels({ panels, focal, counting, compact, interactive }: ScenePanelsProps) {
  const { flat } = useLessonRoom();
  // Three objects in either panel are enough to rule this out; on a flat screen the layout then
  // falls to low.
  const beside = (compact || flat) && panels.length === 2 && panels.every(({ objects }) => objects.length <= 2);
  // On a phone held sideways the answers would lie below the window.
  const low = flat && panels.length > 1 && !beside;
  // With counting at 48, low brings it down to 32, while 28 stays 28. An object alone in its panel
  // takes focal and is not capped.
  const small = low ? Math.min(counting, 32) : counting;
  const Thing = interactive ? SoundObject : LearningObject;
  return (
    <View style={[styles.panels, beside && styles.beside]}>
      {panels.map(({ objects, caption }, panel) => (
        <View key={panel} style={[styles.panel, (compact || low) && styles.compact, beside && styles.equal, low && styles.beside]}>
          <View style={[styles.things, low && styles.equal]}>
            {objects.map((object, place) => (
              <Thing key={place} object={object} size={objects.length === 1 ? focal : small} />
            ))}
          </View>
          {!!caption && (
            <AppText translate={false} style={[s.small, styles.caption, low && styles.atEnd]}>
              {caption}
            </AppText>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * beside and equal each serve two levels: the list and its panels when two stand together, a panel
 * and its things when low.
 */
const styles = StyleSheet.create({
  panels: { gap: 8 },
  beside: { flexDirection: 'row' },
  equal: { flex: 1 },
  panel: { padding: 12, gap: 6, borderRadius: 18, justifyContent: 'center', backgroundColor: C.paper },
  compact: { padding: 6 },
  things: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  caption: { textAlign: 'center' },
  atEnd: { alignSelf: 'center', maxWidth: '40%' },
});
