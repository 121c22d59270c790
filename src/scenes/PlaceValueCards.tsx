/*
 * Shows a number as a row of coloured cards, one for each entry of digits, with its place name
 * above it. digits and places are read by the same index, so both run from the highest place to
 * the ones. When useLessonRoom reports low, tighter styles are laid over the normal ones.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { C, F } from '../ui/theme';

interface PlaceValueCardsProps {
  digits: readonly number[];
  /** One heading for each digit. */
  places: readonly string[];
}

/** From the ones at the right: a place keeps its colour in every number. */
const tones = ['#DFF2E9', '#FFE5A4', '#FDE0D0', '#E1EEFA', '#EAE3FB'];

/** A number taken apart: each digit on a card under the name of its place. */
export function PlaceValueCards({ digits, places }: PlaceValueCardsProps) {
  const { low } = useLessonRoom();
  // The colour is counted from the right end. In 345 the 4 has index 1, so (3 - 1 - 1) % 5 = 1; in
  // 45 it has index 0, so (2 - 1 - 0) % 5 = 1, the same tone. A sixth place starts again at the
  // first tone. With more than two digits the place names stop growing with the system's font
  // size, as the cards get narrow.
  return (
    <View style={[styles.cards, low && styles.close]}>
      {digits.map((digit, index) => (
        <View key={index} accessible role="img" aria-label={`${places[index]}: ${digit}`} style={[styles.card, low && styles.small, { backgroundColor: tones[(digits.length - 1 - index) % tones.length] }]}>
          <AppText translate={false} maxFontSizeMultiplier={digits.length > 2 ? 1 : undefined} style={[styles.place, low && styles.smallPlace]}>
            {places[index]}
          </AppText>
          <AppText translate={false} style={[styles.digit, low && styles.smallDigit]}>
            {digit}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingVertical: 10, paddingHorizontal: 6 },
  card: { flexGrow: 1, flexBasis: 90, maxWidth: 140, minHeight: 112, padding: 8, gap: 2, borderRadius: 18, borderWidth: 2, borderColor: '#FFFFFF', alignItems: 'center', justifyContent: 'center' },
  place: { fontFamily: F.strong, fontSize: 14, lineHeight: 19, textAlign: 'center', color: C.muted },
  digit: { fontFamily: F.display, fontSize: 46, lineHeight: 56 },
  close: { gap: 5, paddingVertical: 5 },
  small: { minHeight: 0, padding: 2, gap: 0, borderRadius: 14 },
  smallPlace: { lineHeight: 16 },
  smallDigit: { fontSize: 32, lineHeight: 36 },
});
