/*
 * Measures its own frame, then fills it with a drawn cover, a packaged picture, a spinner or a
 * plain book. The first layout leaves the frame at 0 × 0; onLayout stores the real size, and the
 * next render uses it to select a packaged picture of fitting width. Drawn covers need no
 * measuring, as they scale with their box.
 */
import { useId, useState } from 'react';
import { ActivityIndicator, PixelRatio, StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { StoryRecord } from '../../content/stories/story';
import { storyPreviewImages } from '../../content/stories/storyPictures';
import { useAppLanguage } from '../../ui/AppLanguage';
import { C } from '../../ui/theme';
import { coverSvg } from './coverSvg';
import { PackagedCover } from './PackagedCover';
import { PlainBook } from './PlainBook';
import { selectStoryPreview } from './selectStoryPreview';

/**
 * A browser looks names up in the whole document, where every cover has a “sky”. Phones know only half of the “paper” filter:
 * instead of a grain that can hardly be seen, the picture would be multiplied by its own grey, slowly.
 */
const standingAlone = (svg: string, id: string) =>
  svg.replace(/<filter.*<\/filter>| filter="url\(#paper\)"/g, '').replace(/(\bid="|url\(#)/g, `$1${id.replace(/\W/g, '')}-`);

interface StoryCoverProps {
  story: StoryRecord;
  style?: StyleProp<ViewStyle>;
}

/** The cover of any story, in the frame that its style gives. */
export function StoryCover({ story, style }: StoryCoverProps) {
  const { t } = useAppLanguage();
  // Differs between covers on one page. With an id like ":r1:", `standingAlone` turns both
  // id="sky" and url(#sky) into names starting with "r1-", so each drawing finds its own gradient.
  const id = useId();
  const [frame, setFrame] = useState({ width: 0, height: 0 });
  const [attempt, setAttempt] = useState(0);

  const family = story.narrationKind === 'family';
  // An id like "toString" would otherwise find what plain objects inherit.
  const previews = Object.hasOwn(storyPreviewImages, story.id) ? storyPreviewImages[story.id] : undefined;
  const label = t(`Story cover for ${story.title}`, `${story.title} की तस्वीर`);
  const preview = selectStoryPreview(previews, frame.width, frame.height, PixelRatio.get());
  // Stays false until the frame is measured. 109 × 200 is small, 110 × 90 is not.
  const small = frame.width > 0 && (frame.width < 110 || frame.height < 90);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout;
    // Changes of half a unit or less are ignored, so that rounding in layout causes no further
    // renders.
    const differs = Math.abs(width - frame.width) > 0.5 || Math.abs(height - frame.height) > 0.5;
    if (width > 0 && height > 0 && differs) setFrame({ width, height });
  };

  let picture = <PlainBook />;
  // A family story is drawn even if packaged pictures exist under its id. For others "auto" is
  // enough to get a drawing, since it is not empty.
  if (family || (!previews && story.cover_key)) {
    picture = (
      <View accessible accessibilityRole="image" accessibilityLabel={label} style={styles.whole}>
        <SvgXml xml={standingAlone(coverSvg(story), id)} width="100%" height="100%" preserveAspectRatio="xMidYMid meet" />
      </View>
    );
  } else if (preview) {
    // The attempt is part of the key, so a retry mounts a new PackagedCover instead of updating
    // the failed one.
    const retry = () => setAttempt(attempt + 1);
    picture = <PackagedCover key={`${story.id}/${preview.key}/${attempt}`} image={preview.image} label={label} small={small} onRetry={retry} />;
  } else if (previews) picture = <ActivityIndicator color={C.accent} style={styles.whole} />;
  return (
    <View onLayout={measure} style={[styles.frame, style]}>
      {picture}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: C.paper },
  whole: { width: '100%', height: '100%' },
});
