import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScenePicture } from '../ui/ScenePicture';
import { explorerSceneImages, type ExplorerScene } from './explorerScenes';

interface SceneKind {
  scene: ExplorerScene;
  /** For frames that would cut off the heads of the other one. */
  wide?: ExplorerScene;
}

const kinds = {
  activities: { scene: 'learn-activities', wide: 'wide-activities' },
  stories: { scene: 'home-stories', wide: 'wide-stories' },
  rupo: { scene: 'home-rupo', wide: 'wide-rupo' },
  puzzles: { scene: 'learn-puzzles', wide: 'wide-puzzles' },
  reading: { scene: 'learn-reading' },
  family: { scene: 'learn-family' },
} satisfies Record<string, SceneKind>;

const wideFrom = 2.65;

/** Fills its frame with a scene. */
export const ExplorerSceneTileArt = ({ scene }: { scene: ExplorerScene }) => <ScenePicture source={explorerSceneImages[scene]} style={styles.fill} />;

/** The same for a kind of play, in the shape that suits the frame. */
export function PlaygroundSceneArt({ kind }: { kind: keyof typeof kinds }) {
  const [isWide, setWide] = useState(false);
  const { scene, wide }: SceneKind = kinds[kind];
  return (
    <View
      style={styles.fill}
      onLayout={wide && (({ nativeEvent: { layout } }) => setWide(layout.height > 0 && layout.width / layout.height >= wideFrom))}
    >
      <ExplorerSceneTileArt scene={isWide && wide ? wide : scene} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
