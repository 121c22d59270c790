/*
 * Two sheets that cover the practice: one lays out a group's letters page by page, the other the
 * groups themselves. Neither keeps state of its own. What they show comes from the props and
 * presses go back through callbacks, so the owner has to change the props before another page or
 * sheet appears. Both cut their list into rows with `inRows` and paint a tile by its place in the
 * whole list.
 */
import { StyleSheet, View } from 'react-native';
import { ALPHABET_GROUPS, type AlphabetGroup } from '../../content/alphabet/letters';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsPager } from '../../ui/kids/KidsPager';
import { Pressable } from '../../ui/Pressable';
import { Screen } from '../../ui/Screen';
import { Sheet } from '../../ui/Sheet';
import { C, F } from '../../ui/theme';
import { letterPaint } from '../letterPaints';

/**
 * Seven things in rows of three give the slices 0 to 3, 3 to 6 and 6 to 9, and the last holds a
 * single thing. An empty list gives no rows at all, so a row has at least its first thing, which
 * the `row[0]!` keys rely on.
 */
const inRows = <Thing,>(things: readonly Thing[], length: number) =>
  Array.from({ length: Math.ceil(things.length / length) }, (_, row) => things.slice(row * length, (row + 1) * length));

interface LetterPickerProps {
  group: AlphabetGroup;
  /** The letter that is practised now. */
  place: number;
  /** Null while it is closed. */
  page: number | null;
  /**
   * Sets both the slice that is shown and the number of pages: 49 letters at 12 a page make 5
   * pages.
   */
  lettersOnPage: number;
  onPage: (page: number) => void;
  /**
   * Gets the place in the whole group, not the place on the page.
   */
  onLetter: (place: number) => void;
  onGroups: () => void;
  onClose: () => void;
}

export function LetterPicker({ group: { label, items }, place, page, lettersOnPage, onPage, onLetter, onGroups, onClose }: LetterPickerProps) {
  // A closed picker counts as page 0, so the rows can still be built while `page` is null. Page 2
  // with 9 letters a page starts at place 18.
  const first = (page ?? 0) * lettersOnPage;
  return (
    <Sheet visible={page !== null} onRequestClose={onClose}>
      <Screen style={styles.screen}>
        <KidsHeader title={label} onBack={onClose} />
        <Button variant="secondary" title="Collections" icon="albums-outline" onPress={onGroups} />
        <View style={styles.rows}>
          {inRows(items.slice(first, first + lettersOnPage), 3).map((row, line) => (
            <View key={row[0]!.id} style={styles.row}>
              {row.map(({ id, symbol, tile, word }, column) => {
                // Back from row and column to the place in the group: on page 1 with 9 letters a
                // page, the third tile of the second row is 9 + 3 + 2 = 14. The paint, the mark of
                // the current letter and `onLetter` all need this number.
                const at = first + line * 3 + column;
                const { ink, edge } = letterPaint(at);
                return (
                  <Pressable
                    key={id}
                    accessibilityRole="button"
                    accessibilityLabel={`${symbol} · ${word}`}
                    aria-selected={at === place}
                    onPress={() => onLetter(at)}
                    style={({ pressed }) => [styles.tile, { borderBottomColor: edge }, at === place && styles.current, pressed && styles.pressed]}
                  >
                    <AppText translate={false} style={[styles.letter, { color: ink }]}>
                      {tile ?? symbol}
                    </AppText>
                  </Pressable>
                );
              })}
              {row.length < 3 && <View style={{ flex: 3 - row.length }} />}
            </View>
          ))}
        </View>
        <KidsPager page={page ?? 0} pages={Math.ceil(items.length / lettersOnPage)} onPage={onPage} />
      </Screen>
    </Sheet>
  );
}

interface GroupChooserProps {
  visible: boolean;
  onGroup: (group: AlphabetGroup['id']) => void;
  onClose: () => void;
}

/**
 * Unlike the letter rows, these get no filler, so a lone group in the last row stretches over the
 * full width.
 */
export function GroupChooser({ visible, onGroup, onClose }: GroupChooserProps) {
  const { t } = useAppLanguage();
  return (
    <Sheet visible={visible} onRequestClose={onClose}>
      <Screen style={styles.screen}>
        <KidsHeader title={t('Choose')} onBack={onClose} />
        <View style={styles.rows}>
          {inRows(ALPHABET_GROUPS, 2).map((row, line) => (
            <View key={row[0]!.id} style={styles.row}>
              {row.map(({ id, label }, column) => {
                // The place among all groups, two to a row: the second tile of the second row is 2
                // + 1 = 3.
                const { ink, edge } = letterPaint(line * 2 + column);
                return (
                  <Pressable
                    key={id}
                    accessibilityRole="button"
                    accessibilityLabel={label}
                    onPress={() => onGroup(id)}
                    style={({ pressed }) => [styles.tile, styles.group, { borderBottomColor: edge }, pressed && styles.pressed]}
                  >
                    <AppText translate={false} style={[styles.letter, { color: ink }]}>
                      {label}
                    </AppText>
                  </Pressable>
                );
              })}
            </View>
          ))}
        </View>
      </Screen>
    </Sheet>
  );
}

/**
 * A tile's own `borderBottomColor` is more specific than the `borderColor` of `current`, so the
 * chosen letter keeps its painted edge. `pressed` moves the tile by a transform, which leaves its
 * neighbours where they are.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1, gap: 14, paddingTop: 8, paddingBottom: 12 },
  rows: { flexGrow: 1, justifyContent: 'center', gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    borderWidth: 3,
    borderBottomWidth: 8,
    borderColor: C.line,
    backgroundColor: C.paper,
  },
  current: { borderColor: C.accent, backgroundColor: C.learning },
  group: { minHeight: 116 },
  pressed: { transform: [{ translateY: 3 }] },
  letter: { fontFamily: F.display, fontSize: 30, fontWeight: '800', textAlign: 'center' },
});
