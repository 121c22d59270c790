/*
 * Loads a small set of extra stories and shows them in one card, first as a list of titles and
 * then as the pages of the chosen one. The chosen story lives in MoonGarden and the page number in
 * GardenPages, which exists just while a story is open. Closing therefore forgets the page, and
 * opening a story begins at its first one.
 */
import type { Session } from '@supabase/supabase-js';
import { useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { moonGarden, type GardenStory } from '../../account/invites';
import { useLoad } from '../../api/useLoad';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { ScenePicture } from '../../ui/ScenePicture';
import { F } from '../../ui/theme';
import { shelfScenes } from './shelfPictures';
import type { StoryLanguage } from './useStoryLanguage';

const words = {
  en: { title: 'Little Vivu Ziruvu', next: 'Next page', finish: 'Finish story', back: 'Back to stories' },
  hi: { title: 'चाँद का बगीचा', next: 'आगे', finish: 'पूरी हुई', back: 'कहानियाँ' },
};

interface MoonGardenProps {
  session: Session;
  language: StoryLanguage;
  /** A page lies open and may reach below the screen. */
  onPage: () => void;
}

/** Stories for families who brought many others; nothing at all for the rest. */
export function MoonGarden({ session, language, onPage }: MoonGardenProps) {
  // The load key does not name the language. StoriesScreen uses the language as this component's
  // React key, so a change mounts it anew and drops a story open in the old language.
  const { value: stories } = useLoad('garden', () => moonGarden(session, language));
  const [story, setStory] = useState<GardenStory | null>(null);
  // Still loading, failed without a value and an empty list all look the same here: no card. The
  // hooks stand above this line because they must run on each render.
  if (!stories?.length) return null;
  return (
    <View onLayout={() => story && onPage()} style={styles.card}>
      <ScenePicture source={shelfScenes.moonGarden} style={styles.garden} />
      <View style={styles.words}>
        <AppText accessibilityRole="header" style={styles.title}>
          {words[language].title}
        </AppText>
        {story ? (
          <GardenPages story={story} language={language} onClose={() => setStory(null)} />
        ) : (
          stories.map((one, place) => <Button key={place} variant="secondary" title={one.title} onPress={() => setStory(one)} />)
        )}
      </View>
    </View>
  );
}

/**
 * One button serves for both turning and finishing. With 3 pages it says next on pages 0 and 1,
 * and on page 2 it says finish and calls onClose.
 */
function GardenPages({ story, language, onClose }: { story: GardenStory; language: StoryLanguage; onClose: () => void }) {
  const [page, setPage] = useState(0);
  // The longest page: the buttons below stay where they are.
  const lines = useWindowDimensions().width < 600 ? 5 : 3;
  const say = words[language];
  const last = page === story.pages.length - 1;
  return (
    <>
      <AppText style={styles.story}>{story.title}</AppText>
      <AppText aria-live="polite" style={[styles.page, { minHeight: lines * styles.page.lineHeight }]}>
        {story.pages[page]}
      </AppText>
      <Button title={last ? say.finish : say.next} onPress={last ? onClose : () => setPage(page + 1)} />
      <Button variant="ghost" title={say.back} onPress={onClose} />
    </>
  );
}

/**
 * GardenPages multiplies the page's lineHeight by its number of lines: 5 lines of 31 reserve 155
 * in a narrow window, 3 reserve 93 in a wide one. Changing the lineHeight changes that space too.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 24, backgroundColor: '#E6E4F6' },
  garden: { aspectRatio: 2.4 },
  words: { gap: 12, padding: 18 },
  title: { fontFamily: F.display, fontSize: 22, lineHeight: 29, color: '#343A72' },
  story: { fontFamily: F.strong, fontSize: 18, lineHeight: 24, color: '#343A72' },
  page: { fontFamily: F.body, fontSize: 20, lineHeight: 31 },
});
