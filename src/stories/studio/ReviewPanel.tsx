/*
 * Shows the parent's review and the button that saves the story. Saving needs three things at
 * once: no running task, `reviewedForChild` set, and a draft that `canBeSaved` accepts. Once the
 * story has been saved before, any error in the state also brings up a second button, which keeps
 * the draft as a new story.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { C } from '../../ui/theme';
import type { FamilyStoryDraft } from './familyStoryDraft';
import { ReviewChip } from './ReviewChip';
import { canBeSaved, type Studio, type StudioState } from './studio';
import { studioWords as say, type Words } from './studioWords';

interface ReviewPanelProps {
  studio: Studio;
  state: StudioState;
  draft: FamilyStoryDraft;
}

/** A story goes to the family’s library once a parent has read it. */
export function ReviewPanel({ studio, state: { task, reviewedForChild, error }, draft }: ReviewPanelProps) {
  const { t } = useAppLanguage();
  // The draft has no `updated_at` until the service has saved it, so its presence decides between
  // the words for saving a new story and for saving changes.
  const saved = draft.updated_at !== undefined;
  const save: Words = saved ? say.saveChanges : say.saveNew;
  return (
    <View style={styles.panel}>
      <ReviewChip label={t(...say.reviewedForChild)} reviewed={reviewedForChild} onPress={() => studio.review('reviewedForChild')} />
      <Button
        icon="heart-outline"
        title={t(...save)}
        loading={task === 'save'}
        disabled={task !== null || !reviewedForChild || !canBeSaved(draft)}
        onPress={studio.save}
      />
      {saved && error && <Button variant="secondary" icon="copy-outline" title={t(...say.keepAsNew)} disabled={task !== null} onPress={studio.keepAsNew} />}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12, padding: 16, borderRadius: 24, backgroundColor: C.mint } });
