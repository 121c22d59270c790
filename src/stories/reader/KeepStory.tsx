/*
 * Offers to save the story on the device, or to remove the saved copy, and tells how that went.
 * The work and its progress live in the keeping store, which this component subscribes to; the
 * rules for the save button come from copyControls. The parent hears through onChange when what
 * plays now is affected.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StoryRecord } from '../../content/stories/story';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { s } from '../../ui/theme';
import type { NarrationRecord } from '../narration';
import type { ReaderEdition } from '../readerEdition';
import { holdsSavedVoice, saveButton, storyToKeep } from './copyControls';
import type { StoryKeeping } from './storyKeeping';

interface KeepStoryProps {
  story: StoryRecord;
  edition: ReaderEdition;
  narration: NarrationRecord | null;
  /** Of the voice that plays now. */
  revision?: string;
  keeping: StoryKeeping;
  signedIn: boolean;
  /** What plays now is about to be replaced. */
  onChange: () => void;
}

/** Keeps the story on the device for the road. */
export function KeepStory({ story, edition, narration, revision, keeping, signedIn, onChange }: KeepStoryProps) {
  const { t } = useAppLanguage();
  // useSyncExternalStore needs current to return the same object until something changes; a fresh
  // one on each call would make it render without end.
  const { saving, removing, notice } = useSyncExternalStore(keeping.subscribe, keeping.current, keeping.current);
  const { download: copy, readingLatest } = edition;
  // The save button and the remark about the voice judge from this one object, so they can't
  // disagree about the facts.
  const situation = { copy, readingLatest, narration };
  const button = saveButton(situation, saving);
  const save = async () => {
    // The parent is told only after a save that succeeded; otherwise what plays now is left alone.
    if (await keeping.save(storyToKeep(story, narration, revision))) onChange();
  };
  const remove = () => {
    // The order is the reverse of saving: the parent is told first, before the copy that may be
    // playing starts to go.
    onChange();
    void keeping.remove();
  };
  return (
    <View style={styles.section}>
      <Button variant="secondary" icon="download-outline" title={button.title} disabled={!button.enabled || removing} onPress={() => void save()} />
      {holdsSavedVoice(situation) && <AppText style={styles.remark}>The new edition can replace your download when its voice is ready.</AppText>}
      {copy && <Button variant="ghost" title="Remove saved download" disabled={removing || saving !== null} onPress={remove} />}
      {notice !== '' && (
        <AppText accessibilityLiveRegion="polite" style={styles.notice}>
          {notice}
        </AppText>
      )}
      <AppText translate={false} style={styles.remark}>
        {t(`Bookmarks and downloads stay with this ${signedIn ? 'account on this device' : 'device'}.`)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  notice: { ...s.body, textAlign: 'center' },
  remark: { ...s.small, textAlign: 'center' },
});
