import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { s } from '../ui/theme';
import { GardenDiscoveryPicture } from './artwork/GardenDiscoveryPicture';
import { sharingSpec } from './equalSharing';
import { FingerHand } from './FingerHand';
import { GrowingGroups } from './GrowingGroups';
import { Illustration } from './Illustration';
import type { LearningScene, ObjectGroup } from './learningScene';
import { useLearningSizes } from './LearningVisual';
import { LendingPacks } from './LendingPacks';
import { MovingBoard } from './MovingBoard';
import { CountingGroups, ObjectGroups } from './ObjectGroups';
import { PatternRow } from './PatternRow';
import { SceneCard } from './SceneCard';
import { groundOf } from './sceneGrounds';
import { ScenePanels } from './ScenePanels';
import { SharingBaskets } from './SharingBaskets';
import { TensPacks } from './TensPacks';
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

function sceneSizes(sizes: ReturnType<typeof useLearningSizes>, grow: number, { choice, compact }: Pick<ChildSceneProps, 'choice' | 'compact'>) {
  const { main = 96, choice: chosen = 80, count } = sizes ?? {};
  if (choice) return { counting: Math.min(count ?? 40, 44 * grow), focal: chosen };
  return compact ? { counting: Math.min(count ?? 40, 48 * grow), focal: Math.min(main, 112 * grow) } : { counting: count ?? 45, focal: main };
}

/** Birds in a tree above a seed in its soil have a picture of their own. */
const showsGarden = (scene: LearningScene) => scene.kind === 'panels' && scene.panels.map(({ objects }) => objects.join()).join('/') === 'bird,tree/seed,soil';

/** One picture of a lesson, made of small things. */
export function ChildScene({ scene, compact = false, choice = false, interactive = false, sharingInteraction }: ChildSceneProps) {
  const sizes = useLearningSizes();
  const { counting, focal } = sceneSizes(sizes, useLessonRoom().grow, { choice, compact });
  const touched = interactive && !compact;
  const sizeIn = (groups: readonly ObjectGroup[], uniform?: boolean) => ({ object, count }: ObjectGroup) =>
    groups.length === 1 && count === 1 && !uniform ? focal : object === 'shell-bundle' ? 112 : counting;

  const draw = () => {
    switch (scene.kind) {
      case 'groups': {
        const shown = { groups: scene.groups, sizeOf: sizeIn(scene.groups, scene.uniformUnits) };
        return touched ? <CountingGroups {...shown} /> : <ObjectGroups {...shown} bare={choice} />;
      }
      case 'pattern':
        return <PatternRow sequence={scene.sequence} size={counting} interactive={touched} />;
      case 'growing-groups':
        return <GrowingGroups groups={scene.groups} />;
      case 'join-tens':
        return <TensPacks groups={scene.groups} />;
      case 'fingers':
        return <FingerHand />;
      case 'plant':
        return <MovingBoard initial={scene.initial ?? 10} planted={scene.planted ?? 3} />;
      case 'take-away':
        return <MovingBoard {...scene} />;
      case 'lend-packs':
        return <LendingPacks scene={scene} interactive={touched} />;
      case 'share': {
        const spec = sharingSpec(scene);
        const key = sharingInteraction?.scopeKey;
        return spec && <SharingBaskets key={key} spec={spec} interaction={sharingInteraction} language={sizes?.language} interactive={touched} />;
      }
      case 'panels':
        return <ScenePanels panels={scene.panels} focal={focal} counting={counting} compact={compact} interactive={touched} />;
      case 'illustration':
        return <Illustration xml={scene.xml} label={scene.label} compact={compact} />;
    }
  };
  const subject = 'groups' in scene ? scene.groups[0]?.object : 'object' in scene ? scene.object : scene.kind === 'plant' ? 'seed' : undefined;
  if (showsGarden(scene)) return <GardenDiscoveryPicture hi={sizes?.language === 'hi'} />;
  // An answer lies on the button that it belongs to.
  if (choice) return <View style={styles.choice}>{draw()}</View>;
  return (
    <SceneCard ground={groundOf(subject)} style={compact && styles.compact}>
      {draw()}
      {!!scene.caption && (
        <AppText translate={false} style={[s.small, styles.caption]}>
          {scene.caption}
        </AppText>
      )}
    </SceneCard>
  );
}

const styles = StyleSheet.create({
  compact: { minHeight: 64, padding: 6 },
  choice: { minHeight: 56, justifyContent: 'center' },
  caption: { textAlign: 'center' },
});
