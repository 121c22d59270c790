/*
 * Loads the built page on demand and shows it in a PageView; while it loads, the screen is an
 * empty view. If the import or the page fails, a button appears that starts the whole thing again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../api/useLoad';
import { PageView } from '../../platform/PageView';
import { useScreenAwake } from '../../platform/screenAwake';
import { Button } from '../../ui/Button';

export const pageColour = '#fffaf2';

/** The book that reads itself. Nothing that it says or links to reaches the app. */
export function UviAlphabetStage() {
  const book = useLoad('book', () => import('./abcDocument'));
  const [ended, setEnded] = useState(false);
  // A book that isn't there yet, or has failed, need not hold the screen.
  useScreenAwake(book.value !== null && !ended);
  function openAgain() {
    setEnded(false);
    book.reload();
  }
  if (book.value && !ended) {
    return <PageView source={book.value.abcSource} background={pageColour} label="ABC with Uvi" onFail={() => setEnded(true)} />;
  }
  return <View style={styles.wait}>{(ended || !!book.failure) && <Button title="Try again" onPress={openAgain} />}</View>;
}

const styles = StyleSheet.create({ wait: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
