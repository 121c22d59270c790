/*
 * Draws the coloured band that heads a week: its theme, a small scene in the corner and, when
 * counts are given, two marks for what is completed and what remains. It works nothing out about
 * progress itself; the page passes both numbers, and leaving them out removes the marks but keeps
 * the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import { nurseryTheme } from '../../content/nursery/plan';
import { AppText } from '../../ui/AppText';
import { Icon, type IconName } from '../../ui/Icon';
import { C, F } from '../../ui/theme';
import { SmallWeekScene } from './WeekScene';
import { weekColors } from './weekScenes';

const words = {
  en: { completed: 'Completed', remaining: 'Remaining' },
  hinglish: { completed: 'Poore', remaining: 'Baaki' },
} as const;

interface WeekBandProps {
  week: NurseryWeek;
  language: NurseryLanguage;
  /** Absent while nothing is known for sure. */
  counts?: { done: number; left: number };
}

/** What the week is about, and how far the child has come. */
export function WeekBand({ week, language, counts }: WeekBandProps) {
  // The same paper colour stands behind this week's tab in WeekPicker, which ties the two
  // together.
  const { paper } = weekColors[week];
  const say = words[language];
  return (
    <View style={[styles.band, { backgroundColor: paper }]}>
      <AppText translate={false} accessibilityRole="header" style={styles.theme}>
        {nurseryTheme[week][language]}
      </AppText>
      {counts && (
        <View aria-live="polite" style={styles.marks}>
          <Mark icon="checkmark-circle" text={`${say.completed} ${counts.done}`} colour="#176644" ground="#D5EFDA" />
          <Mark icon="ellipse-outline" text={`${say.remaining} ${counts.left}`} colour="#55525F" />
        </View>
      )}
      <View aria-hidden style={styles.scene}>
        <SmallWeekScene week={week} />
      </View>
    </View>
  );
}

/**
 * Without a ground of its own a mark gets white at about 69% opacity (B0 is 176 of 255), so the
 * week's paper colour shines through.
 */
function Mark({ icon, text, colour, ground = '#FFFFFFB0' }: { icon: IconName; text: string; colour: string; ground?: string }) {
  return (
    <View style={[styles.mark, { backgroundColor: ground }]}>
      <Icon name={icon} size={16} color={colour} />
      <AppText translate={false} style={[styles.markText, { color: colour }]}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * The scene lies over the band and takes no room in the layout. It reaches 10 + 88 = 98 in from
 * the right edge, and the theme stops at the same place, 14 of padding plus 84 of margin, so
 * change these numbers together.
 */
const styles = StyleSheet.create({
  band: { gap: 8, borderRadius: 22, paddingVertical: 12, paddingHorizontal: 14 },
  // Leaves the corner to the picture.
  theme: { marginRight: 84, fontFamily: F.display, fontSize: 24, lineHeight: 32, letterSpacing: -0.5, color: C.ink },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5, borderRadius: 14, paddingVertical: 4, paddingLeft: 8, paddingRight: 12 },
  markText: { fontFamily: F.strong, fontSize: 13, lineHeight: 20 },
  scene: { position: 'absolute', right: 10, top: 5, width: 88, height: 48 },
});
