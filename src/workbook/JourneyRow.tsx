/*
 * Draws one journey as a row to press: a picture with a small sign in its corner, then the title
 * and, on request, the class. The activity's id picks sign and picture from a fixed table, its
 * place in the list picks the background, and the language picks the visible title. The row keeps
 * no state of its own and hands a press straight to onPress.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkbookLanguage } from '../content/workbook/narration';
import type { WorkbookActivity } from '../content/workbook/steps';
import { AppText } from '../ui/AppText';
import { Icon, type IconName } from '../ui/Icon';
import { Pressable } from '../ui/Pressable';
import { C, F, s } from '../ui/theme';
import { workbookTitle } from './evidenceText';
import { WorkbookObjectPicture } from './pictures/WorkbookObjectPicture';

/** The sign of each journey's subject, and the picture by which a child who can't read knows it. */
const signs: Readonly<Record<string, readonly [icon: IconName, picture: string]>> = {
  PL01: ['leaf-outline', 'leaf'],
  PL02: ['leaf-outline', 'plant-root'],
  PL03: ['leaf-outline', 'sun'],
  PL04: ['leaf-outline', 'flower'],
  PL05: ['leaf-outline', '⚖️'],
  PL06: ['leaf-outline', '🪴'],
  PL07: ['leaf-outline', '🌱'],
  PL08: ['leaf-outline', '🤖'],
  NUR01: ['basketball-outline', 'ball'],
  NUR02: ['albums-outline', 'cushion'],
  NUR03: ['hand-left-outline', 'child-wave'],
  LKG01: ['people-outline', 'bear'],
  LKG02: ['shapes-outline', 'circle'],
  LKG03: ['book-outline', 'open-book'],
  UKG01: ['star-outline', 'yellow-star-cup'],
  UKG02: ['grid-outline', 'toy-in-box'],
  UKG03: ['layers-outline', '📄'],
  C2A01: ['calculator-outline', '🧺'],
  C2A02: ['shapes-outline', 'star-above-square'],
  C2A03: ['cube-outline', '📦'],
  C3A01: ['resize-outline', '📏'],
  C3A02: ['bar-chart-outline', '📊'],
  C3A03: ['book-outline', 'book'],
  C4A01: ['pie-chart-outline', '🍕'],
  C4A02: ['flask-outline', '🌉'],
  C4A03: ['reader-outline', '📌'],
  C5A01: ['cube-outline', '✂️'],
  C5A02: ['stats-chart-outline', '🔍'],
  C5A03: ['checkmark-done-outline', '💬'],
};

/**
 * Used in turn by place, so neighbours in the list differ: place 4 is yellow, place 5 starts again
 * at mint, and place 7 gives 7 % 5 = 2, blue.
 */
const colors = [C.mint, C.peach, C.blue, C.lilac, C.yellow] as const;

interface JourneyRowProps {
  activity: WorkbookActivity;
  /** Its place in the list, from 0. */
  place: number;
  language: WorkbookLanguage;
  /** Also tells its class. */
  withClass: boolean;
  onPress: () => void;
}

export function JourneyRow({ activity, place, language, withClass, onPress }: JourneyRowProps) {
  const { id, title, classLevel } = activity;
  // The table is keyed by plain strings, so the type checker does not report a journey that lacks
  // an entry; such an id gets the book sign and picture. PL02, for example, yields the leaf sign
  // with the 'plant-root' picture.
  const [icon, picture] = signs[id] ?? ['book-outline', 'book'];
  // The tile is hidden from screen readers because the button already carries a label. The pressed
  // style stands last in the array, so it wins over earlier styles where they overlap.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { backgroundColor: colors[place % colors.length] }, pressed && styles.pressed]}
    >
      <View aria-hidden style={styles.tile}>
        <WorkbookObjectPicture kind={picture} size={50} />
        <View style={styles.sign}>
          <Icon name={icon} size={14} color={C.purple} />
        </View>
      </View>
      <View style={styles.words}>
        <AppText translate={false} style={styles.title}>
          {workbookTitle(activity, language)}
        </AppText>
        {withClass && <AppText style={s.small}>{classLevel}</AppText>}
      </View>
      <Icon name="chevron-forward" />
    </Pressable>
  );
}

/**
 * The row starts from a width of 300 and grows into free space. The words take what the tile
 * leaves, which pushes the chevron to the end. The sign hangs 5 beyond the tile's lower right
 * corner, and its radius of 12, half of 24, makes it round.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 1, flexBasis: 300, flexDirection: 'row', alignItems: 'center', gap: 14, borderRadius: 26, padding: 12 },
  pressed: { opacity: 0.75 },
  tile: { width: 64, height: 64, borderRadius: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  sign: { position: 'absolute', right: -5, bottom: -5, width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  words: { flex: 1 },
  title: { fontFamily: F.strong, fontSize: 18, lineHeight: 25 },
});
