/*
 * Looks up an activity's cover and shows either the garden scene or one cell of the cover atlas.
 */
import { StyleSheet, View } from 'react-native';
import { ScenePicture } from '../../ui/ScenePicture';
import { activityCoverKey } from './activityCover';
import { AtlasPicture } from './AtlasPicture';
import { activityCovers, gardenDiscovery } from './sheetPictures';

/** The cover of an activity, or nothing: then it shows a scene of its own. */
export function ActivityCover({ activity }: { activity: { id: string; title: string } }) {
  const cover = activityCoverKey(activity);
  // Compared with null on purpose: index 0 is the first cell of the atlas, and a plain truth test
  // would drop it.
  if (cover === null) return null;
  return <View style={styles.cover}>{cover === 'garden' ? <ScenePicture source={gardenDiscovery} style={styles.garden} /> : <AtlasPicture source={activityCovers} index={cover} />}</View>;
}

/**
 * The garden is wider than high, 300 by 200 for example, while an atlas cell is square.
 */
const styles = StyleSheet.create({ cover: { width: '100%', borderRadius: 24, overflow: 'hidden' }, garden: { width: '100%', aspectRatio: 1.5 } });
