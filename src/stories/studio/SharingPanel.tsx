/*
 * Lets a parent read the saved story and make it public or private. While it is published, the one
 * way on is to make it private; otherwise the review chip and the publish button are shown.
 * Publishing needs a review of its own, `reviewedForAll`, which is separate from the one for
 * saving. StoryEditor mounts this panel only for a draft that has an `updated_at`.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { C, s } from '../../ui/theme';
import { ReviewChip } from './ReviewChip';
import { isExactlySaved, type Studio, type StudioState } from './studio';
import { studioWords as say } from './studioWords';

interface SharingPanelProps {
  studio: Studio;
  state: StudioState;
  onRead: () => void;
}

/** What can be done with a story that the family already has. */
export function SharingPanel({ studio, state, onRead }: SharingPanelProps) {
  const { t } = useAppLanguage();
  // A null `publication` counts as not published. Publishing and making private share the task
  // 'share', so whichever button is mounted shows the loading.
  const { task, publication, reviewedForAll } = state;
  // While this is false, the notice is shown and publishing stays disabled, even with
  // `reviewedForAll` ticked.
  const exact = isExactlySaved(state);
  return (
    <View style={styles.panel}>
      <Button variant="secondary" icon="book-outline" title={t(...say.readSaved)} disabled={task !== null} onPress={onRead} />
      <AppText style={s.small}>{t(...say.privateByDefault)}</AppText>
      {publication?.published ? (
        <Button
          variant="secondary"
          icon="lock-closed-outline"
          title={t(...say.makePrivate)}
          loading={task === 'share'}
          disabled={task !== null}
          onPress={studio.unpublish}
        />
      ) : (
        <>
          {!exact && <Notice>{t(...say.saveFirst)}</Notice>}
          <ReviewChip label={t(...say.reviewedForAll)} reviewed={reviewedForAll} onPress={() => studio.review('reviewedForAll')} />
          <Button
            variant="secondary"
            icon="earth-outline"
            title={t(...say.publish)}
            loading={task === 'share'}
            disabled={task !== null || !reviewedForAll || !exact}
            onPress={studio.publish}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12, padding: 16, borderRadius: 24, backgroundColor: C.learning } });
