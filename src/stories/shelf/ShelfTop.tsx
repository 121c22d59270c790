/*
 * Gathers the heading, the language choice and the shelf choice in one wrapping row. Search,
 * language and shelf all belong to StoriesScreen and pass through unchanged. The only state here
 * is the notice for a language that could not be saved.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Notice } from '../../ui/Notice';
import { LanguageChoice, ShelfChoice } from './ShelfChoices';
import { ShelfHeading } from './ShelfHeading';
import type { Shelf } from './shelves';
import type { StoryLanguage } from './useStoryLanguage';

interface ShelfTopProps {
  search: string | null;
  onSearch: (text: string | null) => void;
  language: StoryLanguage;
  /**
   * The promise has to reject when saving fails, as that is what brings up the notice.
   */
  onLanguage: (language: StoryLanguage) => Promise<void>;
  shelf: Shelf;
  onShelf: (shelf: Shelf) => void;
}

/** Everything that chooses among the books: below each other on a phone, side by side where there is room. */
export function ShelfTop({ search, onSearch, language, onLanguage, shelf, onShelf }: ShelfTopProps) {
  const [notice, setNotice] = useState('');
  // The old notice goes before the new try begins, so an earlier failure does not stay beside a
  // choice that worked.
  const choose = (code: StoryLanguage) => {
    setNotice('');
    onLanguage(code).catch(() => setNotice('The story language could not be saved. Please try again.'));
  };
  return (
    <View style={styles.top}>
      <ShelfHeading search={search} onSearch={onSearch} />
      <LanguageChoice language={language} onChoose={choose} />
      {notice !== '' && (
        <View style={styles.notice}>
          <Notice tone="error">{notice}</Notice>
        </View>
      )}
      <ShelfChoice shelf={shelf} onChoose={onShelf} />
    </View>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  notice: { flexBasis: '100%' },
});
