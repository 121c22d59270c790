import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { C, s } from '../ui/theme';
import { LearningObject } from './LearningObject';
import type { LearningScene } from './learningScene';
import { useLearningSizes } from './LearningVisual';
import type { SharingInteraction } from './useSharingResponse';

interface ChildSceneProps {
  scene: LearningScene;
  /** A smaller picture, for lists and beside other things. */
  compact?: boolean;
  /** The picture is an answer. */
  choice?: boolean;
  /** Its things can be touched. */
  interactive?: boolean;
  sharingInteraction?: SharingInteraction;
}

/** One picture of a lesson, made of small things. */
export function ChildScene({ scene, compact = false, choice = false }: ChildSceneProps) {
  const sizes = useLearningSizes();
  const counting = choice ? Math.min(sizes?.count ?? 40, 44) : compact ? Math.min(sizes?.count ?? 40, 48) : (sizes?.count ?? 45);
  const objects = scene.kind === 'groups' ? scene.groups.flatMap(({ object, count }) => Array.from({ length: count }, () => object)) : scene.kind === 'pattern' ? scene.sequence : [];
  return (
    <View style={styles.card}>
      <View style={styles.things}>
        {objects.map((object, place) => (
          <LearningObject key={place} object={object} size={counting} />
        ))}
      </View>
      {!!scene.caption && (
        <AppText translate={false} style={[s.small, styles.caption]}>
          {scene.caption}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 24, padding: 12, gap: 8, backgroundColor: C.paper, justifyContent: 'center' },
  things: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  caption: { textAlign: 'center' },
});
