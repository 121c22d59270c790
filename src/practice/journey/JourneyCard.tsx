/*
 * Draws one lesson as a pressable picture card. The lesson's number is held against the journey's
 * state to find whether it is finished and whether it may start, and those two answers decide the
 * colours, the badge, the frame and the words of the action. The card keeps no state of its own: a
 * press goes straight to `onOpen`, and `busy` or a closed lesson switches the press off.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { dayLight } from './dayLight';
import { JourneyPicture } from './JourneyPicture';
import type { LanguageJourneyState, LanguageLesson } from './journeyRecords';
import { journeyCanStart } from './journeyRules';

/**
 * The order of the tests matters. A preview is named first, whatever the progress; a finished
 * lesson comes before the lock, so it reads "Practise again" whatever `open` says. With
 * `completed` at 3, lessons 1 to 3 read "Practise again", and lesson 4, if open, reads "Continue
 * lesson" when the status is `continue` and "Start lesson" otherwise.
 */
function actionOf({ completed, status, admin_preview }: LanguageJourneyState, number: number, open: boolean) {
  if (admin_preview) return 'Preview lesson';
  if (number <= completed) return 'Practise again';
  if (!open) return 'Locked';
  return status === 'continue' ? 'Continue lesson' : 'Start lesson';
}

interface JourneyCardProps {
  lesson: LanguageLesson;
  state: LanguageJourneyState;
  /** Tells what the child will be able to do. */
  about: boolean;
  /**
   * Switches the press off without changing the colours or the badge, so the cards do not flicker
   * while a request runs.
   */
  busy: boolean;
  onOpen: () => void;
}

export function JourneyCard({ lesson: { number, day, icon, title, goal }, state, about, busy, onOpen }: JourneyCardProps) {
  const { t } = useAppLanguage();
  const open = journeyCanStart(state, number);
  // Lesson numbers start at 1, so a count of 3 covers lessons 1, 2 and 3. A finished lesson shows
  // the checkmark even where it is not open, as the badge asks `done` first.
  const done = number <= state.completed;
  // Stays an English key here and goes through `t` where it is shown, which is why the texts below
  // turn off their own translation.
  const action = actionOf(state, number, open);
  const { sky, hill } = dayLight(day);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${t(action)}`}
      aria-disabled={busy || !open}
      disabled={busy || !open}
      onPress={onOpen}
      style={({ pressed }) => [styles.card, open && !done && styles.next, pressed && styles.pressed]}
    >
      <View aria-hidden style={[styles.art, { backgroundColor: open ? sky : '#ECEAF0' }]}>
        <View style={[styles.hill, { backgroundColor: open ? hill : '#D9D6E0' }]} />
        <View style={!open && styles.asleep}>
          <JourneyPicture emoji={icon} size={66} />
        </View>
        {(done || !open) && (
          <View style={[styles.badge, done && styles.doneBadge]}>
            <Icon name={done ? 'checkmark' : 'lock-closed'} size={16} color={done ? C.paper : C.ink} />
          </View>
        )}
      </View>
      <View style={styles.caption}>
        <AppText translate={false} style={styles.title}>
          {title}
        </AppText>
        {about && (
          <AppText translate={false} style={s.small}>
            {goal}
          </AppText>
        )}
        <View style={[styles.action, open && styles.openAction]}>
          <AppText translate={false} style={[styles.actionText, open && styles.openText]}>
            {open ? `${t(action)} →` : t(action)}
          </AppText>
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The hill is a circle 160 high, set 120 below the picture's lower edge, so 40 units of it show.
 * Stretched three times in width it becomes a 480 wide slope, and `overflow: 'hidden'` on `art`
 * cuts off the rest.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 24, borderWidth: 2, borderColor: C.line, overflow: 'hidden', backgroundColor: C.paper },
  next: { borderWidth: 4, borderColor: C.accent },
  pressed: { opacity: 0.85, transform: [{ scale: 0.985 }] },
  art: { height: 108, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  hill: { position: 'absolute', alignSelf: 'center', bottom: -120, width: 160, height: 160, borderRadius: 80, transform: [{ scaleX: 3 }] },
  asleep: { opacity: 0.45 },
  badge: { position: 'absolute', top: 8, right: 8, width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  doneBadge: { backgroundColor: '#258254' },
  caption: { flexGrow: 1, gap: 8, padding: 12 },
  title: { fontFamily: F.strong, fontSize: 16, lineHeight: 22, flexGrow: 1 },
  action: { minHeight: 32, justifyContent: 'center' },
  openAction: { alignSelf: 'flex-start', borderRadius: 16, paddingHorizontal: 9, backgroundColor: C.lilac },
  actionText: { fontFamily: F.strong, fontSize: 12, lineHeight: 17, color: C.muted },
  openText: { color: C.purple },
});
