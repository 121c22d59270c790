/*
 * Turns the description of a lesson scene into a picture, choosing one component for each kind of
 * scene. ChildScene decides on the frame around it: none for an answer, otherwise a SceneCard
 * whose ground depends on the subject. Things works out the sizes and whether touch is allowed,
 * then hands both to the chosen component. Things is keyed by the scope of the sharing
 * interaction, or else by the scene's content, so a new key discards whatever state the touched
 * things held.
 */
import { StyleSheet, View } from 'react-native';
import type { LearningScene, ObjectGroup } from '../content/learningScene';
import { AppText } from '../ui/AppText';
import { s } from '../ui/theme';
import { GardenDiscoveryPicture } from './artwork/GardenDiscoveryPicture';
import { sharingSpec } from './equalSharing';
import { FingerHand } from './FingerHand';
import { GrowingGroups } from './GrowingGroups';
import { Illustration } from './Illustration';
import { useLearningLanguage, useLearningSizes } from './LearningVisual';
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
  /** How high a thing may be that stands alone, and a drawing that is an answer. */
  highest?: number;
  /** Its things can be touched. */
  interactive?: boolean;
  /**
   * Only a "share" scene receives it, but its scopeKey resets the things of any kind of scene.
   */
  sharingInteraction?: SharingInteraction;
}

/**
 * Gives two sizes: counting for things in numbers, focal for one that stands alone. Without a
 * given highest, Infinity leaves the other limits to decide.
 */
function sceneSizes(sizes: ReturnType<typeof useLearningSizes>, { choice, compact, highest = Infinity }: Pick<ChildSceneProps, 'choice' | 'compact' | 'highest'>) {
  const { main = 96, choice: chosen = 80, count } = sizes ?? {};
  // An answer is handled first, so choice wins when compact is set too.
  if (choice) return { counting: Math.min(count ?? 40, 44), focal: Math.min(chosen, highest) };
  // A main size of 140 shrinks to 112 in a compact picture, and to 60 if highest is 60; in a full
  // picture only highest limits it.
  return compact ? { counting: Math.min(count ?? 40, 48), focal: Math.min(main, highest, 112) } : { counting: count ?? 45, focal: Math.min(main, highest) };
}

/** Birds in a tree above a seed in its soil have a picture of their own. */
const showsGarden = (scene: LearningScene) => scene.kind === 'panels' && scene.panels.map(({ objects }) => objects.join()).join('/') === 'bird,tree/seed,soil';

/** What a picture is about, which says where it takes place. */
function subjectOf(scene: LearningScene) {
  // An empty list of groups gives undefined, just like a scene without any object, and groundOf
  // has to accept that.
  if ('groups' in scene) return scene.groups[0]?.object;
  if (scene.kind === 'plant') return 'seed';
  return 'object' in scene ? scene.object : undefined;
}

function Things({ scene, compact = false, choice = false, highest, interactive = false, sharingInteraction }: ChildSceneProps) {
  const sizes = useLearningSizes();
  const { counting, focal } = sceneSizes(sizes, { choice, compact, highest });
  // A compact picture can't be touched, even when interactive is set.
  const touched = interactive && !compact;
  switch (scene.kind) {
    case 'groups': {
      const { groups, uniformUnits } = scene;
      // A single thing gets the larger focal size, unless uniformUnits asks for it to be as large
      // as things that are counted.
      const alone = groups.length === 1 && groups[0]!.count === 1 && !uniformUnits;
      // A shell-bundle that is not alone is 112 in every setting, past the limits of 44 and 48
      // that sceneSizes puts on counted things.
      const sizeOf = ({ object }: ObjectGroup) => (alone ? focal : object === 'shell-bundle' ? 112 : counting);
      return touched ? <CountingGroups groups={groups} sizeOf={sizeOf} /> : <ObjectGroups groups={groups} sizeOf={sizeOf} bare={choice} />;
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
      // A plant scene uses the same board as take-away, with 10 and 3 where the scene names no
      // numbers.
      return <MovingBoard initial={scene.initial ?? 10} planted={scene.planted ?? 3} />;
    case 'take-away':
      return <MovingBoard {...scene} />;
    case 'lend-packs':
      return <LendingPacks scene={scene} interactive={touched} />;
    case 'share': {
      const spec = sharingSpec(scene);
      // When sharingSpec returns nothing usable, no baskets are drawn, but the card and its
      // caption remain.
      return spec && <SharingBaskets spec={spec} interaction={sharingInteraction} language={sizes?.language} interactive={touched} />;
    }
    case 'panels':
      return <ScenePanels panels={scene.panels} focal={focal} counting={counting} compact={compact} interactive={touched} />;
    case 'illustration':
      // The limit in height is passed on only for an answer; elsewhere highest has no effect on an
      // illustration.
      return <Illustration xml={scene.xml} label={scene.label} compact={compact} highest={choice ? highest : undefined} />;
  }
}

/** One picture of a lesson, made of small things. */
export function ChildScene(props: ChildSceneProps) {
  const { scene, compact, choice, sharingInteraction } = props;
  const hindi = useLearningLanguage() === 'hi';
  // This return comes before the caption, the card and the choice wrapper, so the garden picture
  // has none of them and ignores compact. The language hook must stay above it to run on every
  // render.
  if (showsGarden(scene)) return <GardenDiscoveryPicture hi={hindi} />;
  const picture = (
    <>
      {/* Another question begins with nothing touched. */}
      <Things key={sharingInteraction?.scopeKey ?? JSON.stringify(scene)} {...props} />
      {!!scene.caption && (
        <AppText translate={false} style={[s.small, styles.caption]}>
          {scene.caption}
        </AppText>
      )}
    </>
  );
  // An answer lies on the button that it belongs to.
  if (choice) return <View style={styles.choice}>{picture}</View>;
  // The ground is taken from the first group's object, from "seed" for a plant, or from the
  // scene's own object.
  return (
    <SceneCard ground={groundOf(subjectOf(scene))} style={compact && styles.compact}>
      {picture}
    </SceneCard>
  );
}

const styles = StyleSheet.create({
  compact: { minHeight: 64, padding: 6 },
  choice: { minHeight: 56, justifyContent: 'center' },
  caption: { textAlign: 'center' },
});
