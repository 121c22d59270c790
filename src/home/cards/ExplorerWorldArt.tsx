/** No screen shows this yet. */
import { Image, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { ExplorerWorldId } from '../../content/explorerWorlds';
import { worldScene } from './worldScenes';

/**
 * Metro resolves this require while bundling, so the path has to stay a literal string. The world
 * 'duradovu' alone is shown from a picture; the others are drawn by worldScene, whose parameter
 * type leaves that id out.
 */
export const DURADOVU_HOME_ART = require('../../../assets/worlds/duradovu-home.png');

/** A look into an explorer world, as wide as its place. */
export const ExplorerWorldArt = ({ world, height = 108 }: { world: ExplorerWorldId; height?: number }) =>
  world === 'duradovu' ? (
    <View aria-hidden style={[styles.night, { height }]}>
      <Image source={DURADOVU_HOME_ART} resizeMode="contain" fadeDuration={0} style={styles.picture} />
    </View>
  ) : (
    <View aria-hidden>
      <SvgXml xml={worldScene(world)} width="100%" height={height} />
    </View>
  );

/**
 * With contain the picture is never cropped, so bars can remain beside it; the night colour fills
 * them and overflow cuts the corners round.
 */
const styles = StyleSheet.create({
  night: { width: '100%', borderRadius: 14, overflow: 'hidden', backgroundColor: '#201C32' },
  picture: { width: '100%', height: '100%' },
});
