import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../api/useLoad';
import { PageView } from '../../platform/PageView';
import { Button } from '../../ui/Button';

export const pageColour = '#fffaf2';

/** The book that reads itself. Nothing that it says or links to reaches the app. */
export function UviAlphabetStage() {
  const book = useLoad('book', () => import('./abcDocument'));
  if (book.value) return <PageView source={book.value.abcSource} background={pageColour} label="ABC with Uvi" />;
  return <View style={styles.wait}>{!!book.failure && <Button title="Try again" onPress={book.reload} />}</View>;
}

const styles = StyleSheet.create({ wait: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
