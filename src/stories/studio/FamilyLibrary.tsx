/*
 * Lists the family's saved stories and lets a parent read, edit or delete each one. The studio
 * holds the list and does the work, while the caller opens the reader and puts the questions.
 * Steps that could cost a parent some work pass through `onAsk` first; the rest go straight to the
 * studio or the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Notice } from '../../ui/Notice';
import { C, F } from '../../ui/theme';
import { StoryCover } from '../covers/StoryCover';
import { familyCover } from './familyCover';
import type { FamilyStoryDraft, SavedStory } from './familyStoryDraft';
import type { Studio, StudioState } from './studio';
import { studioQuestions, studioWords as say, type Question } from './studioWords';

interface FamilyLibraryProps {
  studio: Studio;
  /**
   * Missing until there is a list to show. The notice for an empty shelf waits for a list of
   * length 0, so it doesn't claim too early that there are no stories.
   */
  library: StudioState['library'];
  draft: FamilyStoryDraft | null;
  busy: boolean;
  /**
   * Gets the question together with the step it is about. The step runs only if the caller calls
   * `go`, so dropping it leaves everything as it was.
   */
  onAsk: (question: Question, go: () => void) => void;
  onRead: (id: string) => void;
}

/** All that the family has written, below the table where one is being made. */
export function FamilyLibrary({ studio, library, draft, busy, onAsk, onRead }: FamilyLibraryProps) {
  const { t } = useAppLanguage();
  // Another story takes the place of the draft on the table, so that is asked about first. With no
  // draft, or with this same story already open, there is nothing to ask and it opens at once.
  const edit = (story: SavedStory) => {
    const open = () => studio.open(story);
    if (draft && draft.id !== story.id) onAsk(studioQuestions.openOther, open);
    else open();
  };
  return (
    <View style={styles.library}>
      <AppText accessibilityRole="header" style={styles.heading}>
        {t(...say.bookshelf)}
      </AppText>
      {library?.stories.length === 0 && <Notice>{t(...say.noStories)}</Notice>}
      <View style={styles.stories}>
        {library?.stories.map((story) => (
          <SavedStoryCard
            key={story.id}
            story={story}
            busy={busy}
            onRead={() => onRead(story.id)}
            onEdit={() => edit(story)}
            onDelete={() => onAsk(studioQuestions.delete, () => void studio.delete(story.id))}
          />
        ))}
      </View>
      <Button variant="ghost" icon="refresh" title={t(...say.refresh)} loading={busy} onPress={studio.refresh} />
      {library?.hasMore && <Button variant="secondary" title={t(...say.more)} disabled={busy} onPress={studio.more} />}
    </View>
  );
}

/**
 * The card knows neither studio nor ids: the library binds each handler to its story, and the
 * question before a deletion lies in `onDelete`.
 */
interface SavedStoryCardProps {
  story: SavedStory;
  busy: boolean;
  onRead: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

/**
 * While the studio is busy, editing and deleting rest but reading stays open. The title is the
 * family's own text, so it is shown with `translate={false}`.
 */
function SavedStoryCard({ story, busy, onRead, onEdit, onDelete }: SavedStoryCardProps) {
  const { t } = useAppLanguage();
  return (
    <View style={styles.card}>
      <View style={styles.book}>
        <StoryCover story={familyCover(story)} style={styles.cover} />
        <AppText translate={false} style={styles.title}>
          {story.title}
        </AppText>
      </View>
      <Button icon="book-outline" title={t(...say.read)} onPress={onRead} />
      <View style={styles.changes}>
        <View style={styles.change}>
          <Button variant="secondary" icon="create-outline" title={t(...say.edit)} disabled={busy} onPress={onEdit} />
        </View>
        <View style={styles.change}>
          <Button variant="ghost" title={t(...say.delete)} disabled={busy} onPress={onDelete} />
        </View>
      </View>
    </View>
  );
}

/**
 * Cards wrap by their basis of 300 and then grow to fill the row. Two need 300 + 14 + 300 = 614: a
 * shelf 700 wide shows two of 343 each, one 600 wide a single card. The two buttons under a story
 * do the same from 120 + 8 + 120 = 248 on.
 */
const styles = StyleSheet.create({
  library: { gap: 14, marginTop: 10 },
  heading: { fontFamily: F.display, fontSize: 22, lineHeight: 29, letterSpacing: -0.4 },
  stories: { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  card: { flexGrow: 1, flexBasis: 300, gap: 10, padding: 14, borderRadius: 24, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  book: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  cover: { width: 112, aspectRatio: 4 / 3, borderTopLeftRadius: 5, borderBottomLeftRadius: 5, borderTopRightRadius: 12, borderBottomRightRadius: 12 },
  title: { flex: 1, fontFamily: F.strong, fontSize: 18, lineHeight: 24 },
  changes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  change: { flexGrow: 1, flexBasis: 120 },
});
