import { StyleSheet, View } from 'react-native';
import type { WorkbookLanguage } from '../content/workbook/narration';
import type { WorkbookActivity } from '../content/workbook/steps';
import { AppText } from '../ui/AppText';
import { Icon, type IconName } from '../ui/Icon';
import { Pressable } from '../ui/Pressable';
import { C, F, s } from '../ui/theme';
import { workbookTitle } from './evidenceText';

const icons: Readonly<Record<string, IconName>> = {
  NUR01: 'basketball-outline',
  NUR02: 'albums-outline',
  NUR03: 'hand-left-outline',
  LKG01: 'people-outline',
  LKG02: 'shapes-outline',
  LKG03: 'book-outline',
  UKG01: 'star-outline',
  UKG02: 'grid-outline',
  UKG03: 'layers-outline',
  C2A01: 'calculator-outline',
  C2A02: 'shapes-outline',
  C2A03: 'cube-outline',
  C3A01: 'resize-outline',
  C3A02: 'bar-chart-outline',
  C3A03: 'book-outline',
  C4A01: 'pie-chart-outline',
  C4A02: 'flask-outline',
  C4A03: 'reader-outline',
  C5A01: 'cube-outline',
  C5A02: 'stats-chart-outline',
  C5A03: 'checkmark-done-outline',
};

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
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={({ pressed }) => [styles.row, { backgroundColor: colors[place % colors.length] }, pressed && styles.pressed]}
    >
      <View style={styles.tile}>
        <Icon name={icons[id] ?? (id.startsWith('PL') ? 'leaf-outline' : 'book-outline')} size={34} color={C.purple} />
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, borderRadius: 26, padding: 12 },
  pressed: { opacity: 0.75 },
  tile: { width: 64, height: 64, borderRadius: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  words: { flex: 1 },
  title: { fontFamily: F.strong, fontSize: 18, lineHeight: 25 },
});
