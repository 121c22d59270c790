/*
 * Lays out the panels of one draft in two groups: what the story is made of, and then its words,
 * cover, review and sharing. All panels get the same studio and report changes to it themselves;
 * this component only hands state down. Sharing appears once the draft has an `updated_at`.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { CastPanel } from './CastPanel';
import { CoverPanel } from './CoverPanel';
import type { FamilyStoryDraft } from './familyStoryDraft';
import { IdeaPanel } from './IdeaPanel';
import { ReviewPanel } from './ReviewPanel';
import { SharingPanel } from './SharingPanel';
import { StoryBasics } from './StoryBasics';
import type { Studio, StudioState } from './studio';
import type { Question } from './studioWords';
import { WordsPanel } from './WordsPanel';

interface StoryEditorProps {
  studio: Studio;
  state: StudioState;
  draft: FamilyStoryDraft;
  onAsk: (question: Question, go: () => void) => void;
  onRead: (id: string) => void;
}

/** The story on the table, in the order in which one is made. Where there is room, what it is made of lies beside the paper. */
export function StoryEditor({ studio, state, draft, onAsk, onRead }: StoryEditorProps) {
  const { width, fontScale } = useWindowDimensions();
  // Large type needs more room, so the width is divided by the font scale: 1000 points at scale
  // 1.5 count as 666 and the groups are stacked, while at scale 1 they lie side by side. The
  // maximum keeps small type from counting as extra width.
  const beside = width / Math.max(1, fontScale) >= 700;
  const half = [styles.panels, beside && styles.half];
  const busy = state.task !== null;
  return (
    <View style={[styles.panels, beside && styles.beside]}>
      <View style={half}>
        <StoryBasics studio={studio} draft={draft} />
        <CastPanel studio={studio} cast={draft.cast} busy={busy} />
        <IdeaPanel studio={studio} draft={draft} task={state.task} onAsk={onAsk} />
      </View>
      <View style={half}>
        <WordsPanel studio={studio} title={draft.title} text={draft.text} busy={busy} />
        <CoverPanel studio={studio} draft={draft} task={state.task} />
        <ReviewPanel studio={studio} state={state} draft={draft} />
        {draft.updated_at !== undefined && <SharingPanel studio={studio} state={state} onRead={() => onRead(draft.id)} />}
      </View>
    </View>
  );
}

/**
 * On the web, `minWidth: 0` lets a column become narrower than its content instead of overflowing
 * the row.
 */
const styles = StyleSheet.create({
  panels: { gap: 14 },
  beside: { flexDirection: 'row', gap: 18 },
  half: { flex: 1, minWidth: 0 },
});
