/*
 * Draws the weeks as a row of picture tabs that breaks into shorter rows on narrow screens or with
 * large text. The caller owns the selected week and the rule for locks; a press only reports the
 * week back.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import type { NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import { NURSERY_WEEKS, nurseryTheme } from '../../content/nursery/plan';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { SmallWeekScene } from './WeekScene';
import { weekColors } from './weekScenes';

interface WeekPickerProps {
  weeks?: readonly NurseryWeek[];
  week: NurseryWeek;
  onPick: (week: NurseryWeek) => void;
  language: NurseryLanguage;
  isLocked: (week: NurseryWeek) => boolean;
}

export function WeekPicker({ weeks = NURSERY_WEEKS, week, onPick, language, isLocked }: WeekPickerProps) {
  const { width, fontScale } = useWindowDimensions();
  // Large text needs more room, so it raises the limit: a width of 400 keeps one row at normal
  // size but gets three tabs to a row at a font scale of 1.5. Otherwise a row has room for the
  // whole plan, and a shorter list still fits in one.
  const perRow = width < 360 || (fontScale > 1.3 && width < 430) ? 3 : NURSERY_WEEKS.length;
  // Six weeks at three to a row give two slices, 0 to 3 and 3 to 6. Five give rows of three and
  // two, and an empty list gives no rows.
  const rows = Array.from({ length: Math.ceil(weeks.length / perRow) }, (_, row) => weeks.slice(row * perRow, (row + 1) * perRow));
  const low = rows.length > 1;
  return (
    <View accessibilityRole="tablist" style={styles.rows}>
      {rows.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map((one) => {
            // A lock fades the scene and adds an icon and a spoken word, but the tab still reports
            // presses, so a child can look into a closed week.
            const locked = isLocked(one);
            const selected = one === week;
            const { paper, accent } = weekColors[one];
            return (
              <Pressable
                key={one}
                testID={`nursery-week-select-${one}`}
                accessibilityRole="tab"
                accessibilityLabel={`Week ${one}, ${nurseryTheme[one][language]}${locked ? lockedWord[language] : ''}`}
                aria-selected={selected}
                onPress={() => onPick(one)}
                style={({ pressed }) => [
                  styles.tab,
                  { minHeight: low ? 52 : 62, backgroundColor: paper, borderColor: selected ? accent : 'transparent' },
                  pressed && styles.pressed,
                ]}
              >
                <View aria-hidden style={[styles.scene, { height: low ? 26 : 34 }, locked && styles.faded]}>
                  <SmallWeekScene week={one} />
                </View>
                <View style={styles.number}>
                  <AppText translate={false} style={[styles.digit, { color: selected ? accent : C.ink }]}>
                    {one}
                  </AppText>
                  {locked && <Icon name="lock-closed" size={11} color={C.muted} />}
                </View>
              </Pressable>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/**
 * Opens with a comma because it is joined onto the week's theme in the spoken label.
 */
const lockedWord = { en: ', locked', hinglish: ', band' } as const;

const styles = StyleSheet.create({
  rows: { gap: 6 },
  row: { flexDirection: 'row', gap: 6 },
  tab: { flex: 1, minWidth: 48, borderRadius: 15, borderWidth: 2, alignItems: 'center', justifyContent: 'center', paddingTop: 3, overflow: 'hidden' },
  pressed: { opacity: 0.75 },
  scene: { width: '100%' },
  faded: { opacity: 0.45 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  digit: { fontFamily: F.strong, fontSize: 14, lineHeight: 20 },
});
