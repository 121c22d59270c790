/*
 * Celebrates a finished activity and tells whether the turn was saved. The kind of activity
 * chooses the title, and `status` chooses the line below it and the buttons. Saving itself is left
 * to the caller: this view only reports presses through `onSave` and `onLeave` and shows the
 * status it is given.
 */
import { StyleSheet, View } from 'react-native';
import type { NurseryActivity, NurseryKind, NurseryLanguage, NurseryText } from '../../content/nursery/activity';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { SecondTapShield } from '../../ui/SecondTapShield';
import { C, s } from '../../ui/theme';
import { CompanionMoment } from './CompanionMoment';

const picture: NurseryText = { en: 'Picture complete!', hinglish: 'Tasveer ban gayi!' };
/**
 * Partial on purpose of the type: a kind without an entry here gets the general `done` title, so a
 * new kind needs no change to work.
 */
const titles: Partial<Record<NurseryKind, NurseryText>> = {
  sow: { en: 'Seed planted!', hinglish: 'Beej laga diya!' },
  share: { en: 'You shared them equally!', hinglish: 'Barabar baant diya!' },
  count: { en: 'Basket filled!', hinglish: 'Tokri bhar gayi!' },
  pack: { en: 'Packed and ready!', hinglish: 'Tokri taiyaar!' },
  pairs: { en: 'You found the pairs!', hinglish: 'Jodiyaan mil gayin!' },
  halves: picture,
  puzzle: picture,
  find: { en: 'You found it!', hinglish: 'Mil gaya!' },
  pattern: { en: 'You finished the pattern!', hinglish: 'Pattern poora hua!' },
  trace: { en: 'You followed the path!', hinglish: 'Raasta poora hua!' },
};
const done: NurseryText = { en: 'All done!', hinglish: 'Ho gaya!' };

/**
 * The keys `preview`, `saved`, `unconfirmed` and `saving` must match the values of `status`, which
 * looks its line up here directly. The other three are button labels.
 */
const words = {
  en: {
    preview: 'Preview complete',
    saved: 'Saved in My Week',
    unconfirmed: 'Let’s save your turn.',
    saving: 'Saving…',
    again: 'Save again',
    week: 'My Week',
    back: 'Back to My Week',
  },
  hinglish: {
    preview: 'Preview poora hua',
    saved: 'My Week mein save hai',
    unconfirmed: 'Apni baari save karein.',
    saving: 'Save ho raha hai…',
    again: 'Phir save karo',
    week: 'Mera Week',
    back: 'My Week par waapas',
  },
} as const;

interface CompletionViewProps {
  activity: NurseryActivity;
  language: NurseryLanguage;
  /**
   * Only "unconfirmed" offers to save again, next to a way to leave without it. The other three
   * show a single button to the week, and "saved" adds a check mark.
   */
  status: 'preview' | 'saving' | 'saved' | 'unconfirmed';
  /** Nothing can be pressed while the service has not answered. */
  saving: boolean;
  onSave: () => void;
  onLeave: () => void;
}

/**
 * `saving` is separate from `status` and does no more than disable the button to the week; the
 * words on the page follow `status` alone.
 */
export function CompletionView({ activity, language, status, saving, onSave, onLeave }: CompletionViewProps) {
  const say = words[language];
  const unconfirmed = status === 'unconfirmed';
  return (
    <CompanionMoment companion={activity.companion} state="celebrating" title={(titles[activity.kind] ?? done)[language]}>
      <View style={styles.status}>
        {status === 'saved' && <Icon name="checkmark-circle" size={24} color="#258254" />}
        <AppText accessibilityLiveRegion="polite" style={s.body}>
          {say[status]}
        </AppText>
      </View>
      {unconfirmed ? (
        <>
          <Button title={say.again} icon="cloud-upload-outline" onPress={onSave} />
          <Button title={say.back} icon="arrow-back" variant="ghost" onPress={onLeave} />
        </>
      ) : (
        <Button title={say.week} icon="grid" disabled={saving} onPress={onLeave} />
      )}
      <SecondTapShield />
    </CompanionMoment>
  );
}

const styles = StyleSheet.create({
  status: { minHeight: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, backgroundColor: C.paper, borderRadius: 18, padding: 12 },
});
