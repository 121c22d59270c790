import { StyleSheet, View, useWindowDimensions } from 'react-native';
import type { AuthoredScenePlan } from '../../content/stories/scenes/scenePlan';
import { atlasGridOf, sceneForPage } from '../../content/stories/scenes/scenePlans';
import type { StoryRecord } from '../../content/stories/story';
import { storyCover } from '../../content/stories/storyPictures';
import { AppText } from '../../ui/AppText';
import { s } from '../../ui/theme';
import { useReaderRoom } from '../reading/useReaderRoom';
import { StoryScene } from './StoryScene';

interface ScenePaneProps {
  plan: AuthoredScenePlan | null;
  page: number;
  story: StoryRecord;
  /** The child reads aloud, and the words need the room. */
  small: boolean;
}

const coverRatio = 1.5;

/** The picture side of the book. */
export function ScenePane({ plan, page, story, small }: ScenePaneProps) {
  const { width, height } = useWindowDimensions();
  const { tiny, landscape, tablet } = useReaderRoom();
  const match = sceneForPage(plan, page);
  const [share, least, most] = small ? [0.17, 75, 145] : [0.28, 120, 240];
  const size = landscape ? { width: (small ? 0.4 : 0.48) * width } : { height: Math.min(most, Math.max(least, share * height)) };
  if (small && tiny && !landscape) return null;
  return (
    <View style={[styles.pane, size, tablet && styles.margin]}>
      <View style={[styles.picture, { aspectRatio: plan ? atlasGridOf(plan).cellAspectRatio : coverRatio }]}>
        <StoryScene plan={plan} page={page} fallback={storyCover(story)} title={story.title} story={story} />
      </View>
      {!small && (
        <AppText numberOfLines={1} style={styles.caption}>
          {match
            ? `Scene ${match.index + 1} of ${plan!.scenes.length} · pages ${match.scene.range[0] + 1}–${match.scene.range[1]}`
            : 'Cover illustration'}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // A picture learns of a smaller place a moment late.
  pane: { justifyContent: 'center', paddingHorizontal: 12, overflow: 'hidden' },
  margin: { paddingHorizontal: 28 },
  // As wide as the pane and no higher than it needs, so that the caption stands right below.
  picture: { width: '100%', flexShrink: 1, alignSelf: 'center' },
  caption: { ...s.small, flexShrink: 0, fontSize: 11, lineHeight: 18, textAlign: 'center' },
});
