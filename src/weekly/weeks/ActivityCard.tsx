/*
 * Draws one activity as a wide button: the cover with its badges, the title with whatever needs
 * saying below it, and an icon at the end. It keeps no state; the caller works out whether the
 * activity is locked, done or next and passes that in. A lock outranks the other conditions in the
 * status word, the icon and the Play label alike. The same status word is read out by screen
 * readers and shown on the card whose turn it is.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { activityPlace } from '../../content/weekly/place';
import { activityCoverKey } from '../../scenes/artwork/activityCover';
import { ActivityCover } from '../../scenes/artwork/ActivityCover';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { ClassWeekArt } from './ClassWeekArt';
import { marigold } from './marigold';

interface ActivityCardProps {
  activity: WeeklyActivity;
  done: boolean;
  locked: boolean;
  /**
   * Shown only on a locked card. An empty string leaves the line out, for a caller that explains
   * the lock elsewhere.
   */
  lockReason: string;
  busy: boolean;
  /**
   * Changes only the status word. The flower, the icon and the lock still follow `done` and
   * `locked`.
   */
  preview: boolean;
  /**
   * Changes how the card looks, not what it does: a picture 100 wide instead of 68, a green
   * border, a larger title and, unless locked, the Play label.
   */
  upNext: boolean;
  onPress: () => void;
}

export function ActivityCard({ activity, done, locked, lockReason, busy, preview, upNext, onPress }: ActivityCardProps) {
  const { t } = useAppLanguage();
  // The first condition that holds wins. An open activity that is done and seen in preview says
  // “Preview”, though it still wears its flower and the refresh icon. The word is translated here,
  // so the label below prints it with `translate={false}`.
  const status = t(locked ? 'Locked' : preview ? 'Preview' : done ? 'Play again' : 'Play');
  // A busy card can't be pressed but keeps its status: one that is open and not yet done still
  // says “Play”, without a lock.
  const off = locked || busy;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${activity.title}, ${status}`}
      aria-disabled={off}
      disabled={off}
      onPress={onPress}
      style={({ pressed }) => [styles.card, upNext && styles.upNext, pressed && styles.pressed]}
    >
      <View aria-hidden style={{ width: upNext ? 100 : 68 }}>
        {activityCoverKey(activity) === null ? <ClassWeekArt small number={activityPlace(activity.id)?.week ?? 1} activityId={activity.id} /> : <ActivityCover activity={activity} />}
        {activity.section === 'language' && (
          <View style={[styles.letter, { backgroundColor: activity.language === 'hi' ? '#EE8C66' : '#46A093' }]}>
            <AppText translate={false} allowFontScaling={false} style={styles.letterText}>
              {activity.language === 'hi' ? 'अ' : 'A'}
            </AppText>
          </View>
        )}
        {done && (
          <View style={styles.flower}>
            <SvgXml xml={marigold} width={26} height={26} />
          </View>
        )}
      </View>
      <View style={styles.words}>
        <AppText translate={false} style={upNext ? styles.nextTitle : styles.title}>
          {activity.title}
        </AppText>
        {upNext && !locked && (
          <View style={styles.play}>
            <AppText translate={false} style={styles.playText}>
              {`▶ ${status}`}
            </AppText>
          </View>
        )}
        {locked && lockReason !== '' && <AppText style={s.small}>{lockReason}</AppText>}
      </View>
      <Icon name={locked ? 'lock-closed-outline' : done ? 'refresh-outline' : 'chevron-forward'} color={locked ? C.muted : C.ink} />
    </Pressable>
  );
}

/**
 * The letter and the flower are placed absolutely with negative offsets, so they hang over two
 * corners of the cover and take no room in the row. Clipping the picture's box would cut them off.
 * `flex: 1` on the words makes a long title wrap between picture and icon instead of pushing the
 * icon out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 92,
    padding: 12,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: C.line,
    backgroundColor: C.paper,
  },
  upNext: { borderWidth: 2, borderColor: '#638D75', backgroundColor: '#EFF6E9' },
  pressed: { opacity: 0.8 },
  // The blocks of the bookshelf: both languages have the same cover.
  letter: { position: 'absolute', left: -5, top: -5, width: 28, height: 28, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  letterText: { fontFamily: F.display, fontSize: 17, lineHeight: 22, color: C.paper },
  flower: { position: 'absolute', right: -9, bottom: -7 },
  words: { flex: 1, gap: 4 },
  title: { fontFamily: F.strong, fontSize: 16, lineHeight: 23, color: C.ink },
  nextTitle: { fontFamily: F.strong, fontSize: 20, lineHeight: 27, color: C.ink },
  play: { alignSelf: 'flex-start', marginTop: 4, borderRadius: 18, paddingVertical: 5, paddingHorizontal: 16, backgroundColor: C.accent },
  playText: { fontFamily: F.strong, fontSize: 17, lineHeight: 24, color: C.paper },
});
