/*
 * Shows the cover with the given name, cropped to fill its parent and hidden from screen readers.
 */
import { Image, StyleSheet } from 'react-native';
import { readingCoverImages, type ReadingCoverName } from './readingCovers';

/** The picture of a card, which carries the words. */
export const ReadingCover = ({ name }: { name: ReadingCoverName }) => (
  <Image
    source={{ uri: readingCoverImages[name] }}
    resizeMode="cover"
    fadeDuration={0}
    accessible={false}
    aria-hidden
    importantForAccessibility="no"
    style={styles.cover}
  />
);

/**
 * Has no size of its own, so the parent must set one.
 */
const styles = StyleSheet.create({ cover: { width: '100%', height: '100%' } });
