/*
 * Draws a story as a book that can be pressed, with cover, title, coloured spine and a badge if
 * there is a saved copy. Everything follows from the props and the app's language; the book keeps
 * no state of its own. The copy decides both the badge and the ending of the accessibility label,
 * so those who see the book and those who hear it learn the same.
 */
import { StyleSheet, View } from 'react-native';
import { hasSavedVarumiAudio } from '../../account/narratorRules';
import type { StoryRecord } from '../../content/stories/story';
import type { DownloadedStory } from '../../storage/storyCopy';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { StoryCover } from '../covers/StoryCover';
import { storyStorageId } from '../library';
import { shelfWords } from './shelfWords';

/** Cloth for the spine, paper for the title, and its ink. */
const bindings = [
  { spine: '#3F8F83', paper: '#E8F4EF', ink: '#174B4B' },
  { spine: '#D98A3D', paper: '#FFF1DC', ink: '#633B1C' },
  { spine: '#7C62C4', paper: '#EFEBFB', ink: '#45396C' },
  { spine: '#C9647C', paper: '#FCEBEE', ink: '#6B2B3C' },
  { spine: '#4A8DB8', paper: '#E6F2FA', ink: '#1F4A66' },
];

/** A book keeps its binding wherever it stands. */
const bindingOf = (id: string) => bindings[[...id].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % bindings.length]!;

interface BookProps {
  story: StoryRecord;
  /**
   * Left out when nothing is saved; then the badge and the ending of the label both fall away.
   */
  copy?: DownloadedStory;
  onOpen: () => void;
}

/** One story, its cover to the front. */
export function Book({ story, copy, onOpen }: BookProps) {
  const { language } = useAppLanguage();
  const words = shelfWords[language];
  // Tells a copy with its voice from one with the words alone. It is undefined without a copy, so
  // the uses below ask for the copy first.
  const spoken = copy && hasSavedVarumiAudio(copy);
  // The character codes of the id are summed and the remainder by five picks the binding: 'ab'
  // gives 97 + 98 = 195, remainder 0, the first one. Adding a binding changes the divisor and can
  // recolour existing books.
  const { spine, paper, ink } = bindingOf(storyStorageId(story));
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${words.read(story.title)}${copy ? (spoken ? words.voiceSaved : words.wordsSaved) : ''}`}
      onPress={onOpen}
      style={({ pressed }) => [styles.book, { backgroundColor: paper }, pressed && styles.taken]}
    >
      <StoryCover story={story} style={{ aspectRatio: story.narrationKind === 'family' ? 4 / 3 : 3 / 2, backgroundColor: paper }} />
      <View style={styles.caption}>
        <AppText translate={false} style={[styles.title, { color: ink }]}>
          {story.title}
        </AppText>
        <Icon name="chevron-forward" size={17} color={ink} />
      </View>
      <View style={[styles.spine, { backgroundColor: spine }]} />
      {copy && (
        <View style={styles.saved}>
          <Icon name={spoken ? 'headset' : 'bookmark'} size={16} color={C.accent} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * The left padding of 7 equals the width of the spine, which is positioned absolutely and would
 * otherwise cover the edge of the picture. Hidden overflow cuts cover and spine to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  book: {
    flex: 1,
    minWidth: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 6,
    borderBottomLeftRadius: 4,
    borderTopRightRadius: 14,
    borderBottomRightRadius: 8,
    paddingLeft: 7,
    boxShadow: '3px 2px 0 #FFFDF6, 4px 3px 0 #E2D3BD, 7px 5px 10px rgba(94, 63, 32, 0.16)',
  },
  taken: { transform: [{ translateY: -7 }, { rotate: '-1.5deg' }] },
  spine: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 7 },
  caption: { flexGrow: 1, minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 7, paddingLeft: 9, paddingRight: 7 },
  title: { flex: 1, fontFamily: F.strong, fontSize: 14, lineHeight: 18 },
  saved: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: C.paper,
  },
});
