/*
 * Lays out numbered tables with one chair drawing per place, and below them the sentences about
 * cards and packs. The counts come from the scene's groups, while the mode decides which sentences
 * appear. The total number of cards is not worked out here or shown.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { s } from '../../ui/theme';
import { useFlat } from '../../ui/useFlat';
import { Sketch } from '../drawing/Sketch';
import { thingArt } from '../drawing/things';
import type { Drawn } from './drawn';
import { panel } from './panel';

/**
 * Counts from 1, so the values serve as both React keys and table numbers: 3 gives 1, 2, 3, and 0
 * gives an empty list.
 */
const numbered = (count: number) => Array.from({ length: count }, (_, place) => place + 1);

/** Tables with a chair for every guest, and what is known of the cards they need. */
export function PackTables({ scene: { mode, groups }, say }: Drawn<'whole-packs'>) {
  const [tables, places, cards, pack] = groups;
  // What is known of the cards stands below the tables, and is to be seen with them.
  const chair = useFlat() ? 22 : 36;
  // Predict leaves the pack size out. The leading space belongs to the text, as it is joined
  // straight onto the sentence before it.
  const packs = mode === 'predict' ? '' : say(` ${pack} cards in each whole pack.`, ` एक पूरे पैक में ${pack} कार्ड।`);
  return (
    <View style={styles.column}>
      <View style={styles.tables}>
        {numbered(tables).map((table) => (
          <View key={table} style={styles.table}>
            <AppText translate={false} style={s.small}>
              {say(`Table ${table}`, `मेज़ ${table}`)}
            </AppText>
            <View style={[styles.chairs, { maxWidth: 3 * chair + 18 }]}>
              {numbered(places).map((place) => (
                <Sketch key={place} art={thingArt('chair')} wide={100} high={100} width={chair} height={chair} />
              ))}
            </View>
          </View>
        ))}
      </View>
      <AppText translate={false} style={s.body}>
        {say(`${cards} cards per place.`, `हर जगह ${cards} कार्ड।`) + packs}
      </AppText>
      {mode === 'repair-plan' && (
        <AppText translate={false} style={s.body}>
          {say('Proposed plan: 3 whole packs.', 'दिया प्रस्ताव: 3 पूरे पैक।')}
        </AppText>
      )}
    </View>
  );
}

/**
 * The gap of 6 in chairs goes with the maxWidth set above: three chairs of 36 and two gaps take
 * 120 of 126, so a fourth wraps to the next row.
 */
const styles = StyleSheet.create({
  column: { ...panel, gap: 12, padding: 8 },
  tables: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  table: { alignItems: 'center', gap: 2, padding: 6, borderRadius: 18, borderWidth: 1, borderColor: '#E6CFA8', backgroundColor: '#FFF6E6' },
  chairs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
});
