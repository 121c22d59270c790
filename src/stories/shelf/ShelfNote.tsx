/*
 * Holds the cards that speak when books are missing. EmptyShelf is the general one, with a
 * picture, words and one way on; NoBooks fills it in for a search without a match or a bare shelf,
 * and FamilyShelfTop fills it in for the sign-in. MissingNews is a smaller note that stands above
 * the books and offers another try. None of them keeps state, so the caller decides when each
 * appears.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { ScenePicture } from '../../ui/ScenePicture';
import { C, F } from '../../ui/theme';
import { shelfScenes } from './shelfPictures';
import { shelfWords } from './shelfWords';
import type { Shelf } from './shelves';

interface EmptyShelfProps {
  picture: ImageSourcePropType;
  title: string;
  body: string;
  action: string;
  onPress: () => void;
}

/** Stands where there are no books to show. */
export function EmptyShelf({ picture, title, body, action, onPress }: EmptyShelfProps) {
  // Turns the card on its side: the picture goes to the left and the button to the right of the
  // words.
  const { flat } = useLessonRoom();
  // Made once and placed in one of two spots: under the words in an upright card, or after them as
  // a third column in a flat one.
  const button = <Button title={action} onPress={onPress} />;
  return (
    <View style={[styles.card, flat && styles.lying]}>
      <ScenePicture source={picture} style={flat ? styles.small : styles.scene} />
      <View style={[styles.words, flat && styles.beside]}>
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        <AppText style={styles.body}>{body}</AppText>
        {!flat && button}
      </View>
      {flat && button}
    </View>
  );
}

interface NoBooksProps {
  shelf: Shelf;
  /**
   * An empty string means no search, and then the shelf itself is what is bare.
   */
  search: string;
  onClear: () => void;
  onAll: () => void;
}

/** The shelf has nothing that was asked for. */
export function NoBooks({ shelf, search, onClear, onAll }: NoBooksProps) {
  const { language } = useAppLanguage();
  const { noMatch, empty } = shelfWords[language];
  // A search wins over the shelf: "moon" on the saved shelf gives the noMatch words and a button
  // to clear it, while no search gives the words for an empty saved shelf and a button to all
  // stories. The shelf's name picks both words and picture, so a new Shelf needs an entry in empty
  // and in shelfScenes.
  const [title, body] = search ? noMatch : empty[shelf];
  return search ? (
    <EmptyShelf picture={shelfScenes.notFound} title={title} body={body} action="Clear search" onPress={onClear} />
  ) : (
    <EmptyShelf picture={shelfScenes[shelf]} title={title} body={body} action="Explore all stories" onPress={onAll} />
  );
}

interface MissingNewsProps {
  children: string;
  action: string;
  /**
   * Callers set this while a load or account work is under way, so a second press cannot start
   * another try.
   */
  disabled: boolean;
  onPress: () => void;
}

/** The library could not be reached; what is here stays. */
export const MissingNews = ({ children, action, disabled, onPress }: MissingNewsProps) => (
  <View accessibilityLiveRegion="polite" style={styles.news}>
    <ScenePicture source={shelfScenes.indoors} style={styles.picture} />
    <View style={styles.newsWords}>
      <AppText style={styles.sentence}>{children}</AppText>
      <Button variant="secondary" icon="refresh" title={action} disabled={disabled} onPress={onPress} />
    </View>
  </View>
);

/**
 * The small picture has no height of its own: it stretches to that of the flat card, which the
 * words and the button set.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 24, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  scene: { aspectRatio: 2.4 },
  // A phone held sideways shows little below the shelf's choices: the way on has to be in it.
  lying: { flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  small: { width: 116, alignSelf: 'stretch' },
  words: { gap: 8, padding: 18 },
  beside: { flex: 1, gap: 0, paddingVertical: 8 },
  title: { fontFamily: F.display, fontSize: 21, lineHeight: 28, letterSpacing: -0.4 },
  body: { fontSize: 16, lineHeight: 24, marginBottom: 6 },
  news: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 22, backgroundColor: '#E6F0F8' },
  picture: { width: 84, height: 70, borderRadius: 14 },
  newsWords: { flex: 1, gap: 8 },
  sentence: { fontSize: 14, lineHeight: 20 },
});
