/*
 * Shows one begun story as a wide button with its cover, its title and a line about the place
 * reached. StoriesScreen picks the story and the place, and takes that story out of the rows, so
 * it is not shown twice. The strip keeps no state: a press goes straight to onOpen.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import type { StoryRecord } from '../../content/stories/story';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { StoryCover } from '../covers/StoryCover';
import { placeLine, type ReadingPlace } from './readingPlaces';
import { shelfWords } from './shelfWords';

interface ContinueStripProps {
  story: StoryRecord;
  /**
   * Must belong to the same story, since placeLine works out its sentence from the two together.
   */
  place: ReadingPlace;
  onOpen: () => void;
}

export function ContinueStrip({ story, place, onOpen }: ContinueStripProps) {
  const { language } = useAppLanguage();
  const words = shelfWords[language];
  // Either measure can shrink the cover: a window 340 wide and one 400 high both get the small
  // one.
  const { width, height } = useWindowDimensions();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={words.goOn(story.title)}
      onPress={onOpen}
      style={({ pressed }) => [styles.strip, pressed && styles.pressed]}
    >
      <StoryCover story={story} style={[styles.cover, (width < 350 || height < 450) && styles.smallCover]} />
      <View style={styles.words}>
        <AppText translate={false} style={styles.label}>
          {words.reading}
        </AppText>
        <AppText translate={false} style={styles.title}>
          {story.title}
        </AppText>
        <AppText translate={false} style={s.small}>
          {placeLine(place, story)}
        </AppText>
      </View>
      <View style={styles.go}>
        <Icon name="play" size={20} color={C.paper} />
      </View>
    </Pressable>
  );
}

/**
 * The small cover changes the width alone and the 3 / 2 ratio sets the height: 114 wide gives 76
 * high, 84 gives 56. The words take the width left between the cover and the round play mark.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, borderRadius: 22, backgroundColor: C.yellow },
  pressed: { opacity: 0.86, transform: [{ scale: 0.985 }] },
  cover: { width: 114, aspectRatio: 3 / 2, borderRadius: 14 },
  smallCover: { width: 84 },
  words: { flex: 1, gap: 1 },
  label: { fontFamily: F.strong, fontSize: 12, lineHeight: 16, color: '#7A5210' },
  title: { fontFamily: F.display, fontSize: 16, lineHeight: 21, color: '#4A330C' },
  go: { width: 42, height: 42, borderRadius: 21, alignItems: 'center', justifyContent: 'center', backgroundColor: C.accent },
});
