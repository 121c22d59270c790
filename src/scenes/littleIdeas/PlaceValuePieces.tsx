import { StyleSheet, View } from 'react-native';
import { Arrives } from '../../ui/lesson/Arrives';
import { C } from '../../ui/theme';
import { ModelText } from './ModelCard';

interface PlaceValuePiecesProps {
  place: 'tens' | 'ones';
  count: number;
  /** The last pieces, which are taken away: they stay to be seen, but pale. */
  taken?: number;
  language: 'en' | 'hi';
}

const names = { tens: { en: 'Tens', hi: 'दहाइयाँ' }, ones: { en: 'Ones', hi: 'इकाइयाँ' } };

/** Ten is tied into one rod, one is a counter. They come in the order in which they are spoken of. */
export const PlaceValuePieces = ({ place, count, taken = 0, language }: PlaceValuePiecesProps) => (
  <View style={styles.place}>
    <ModelText style={styles.name}>{names[place][language]}</ModelText>
    <View aria-hidden style={[styles.pieces, { gap: place === 'tens' ? 5 : 2 }]}>
      {Array.from({ length: count }, (_, index) => (
        <Arrives key={index} after={place === 'tens' ? index * 140 : 600 + index * 90} sign style={index >= count - taken && styles.taken}>
          {place === 'tens' ? (
            <View style={styles.ten}>
              <View style={styles.tie} />
            </View>
          ) : (
            <View style={styles.one} />
          )}
        </Arrives>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { width: '100%', alignItems: 'center', gap: 6 },
  name: { fontSize: 12, fontWeight: '700', color: C.muted },
  pieces: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  ten: { width: 13, height: 44, justifyContent: 'center', borderRadius: 6, borderWidth: 1.5, backgroundColor: '#46A093', borderColor: '#24695F' },
  tie: { height: 7, marginHorizontal: -1.5, borderRadius: 3, backgroundColor: '#FBC95A' },
  one: { width: 15, height: 15, borderRadius: 8, borderWidth: 1.5, backgroundColor: '#FBC95A', borderColor: '#A97C52' },
  taken: { opacity: 0.38 },
});
