/*
 * Lays out one question of a weekly activity: its picture, its answers and the words that follow
 * an answer. What is asked and whether its pictures are ready come in through asked, and what the
 * child has done comes in through attempt. Nothing is stored here; a tap goes out through move as
 * a function from one attempt to the next, and the new attempt comes back as props. Questions
 * answered by sharing things out inside the scene get no answer list and no feedback here.
 */
import { StyleSheet, View } from 'react-native';
import { SpokenText } from '../../companion/SpokenText';
import type { WeeklyActivity } from '../../content/weekly/activity';
import { activityPlace } from '../../content/weekly/place';
import { hasWords } from '../../lib/hasWords';
import { ChildScene } from '../../scenes/ChildScene';
import { DiscoveryVisual } from '../../scenes/DiscoveryVisual';
import { LearningEventPicture } from '../../scenes/LearningEventPicture';
import { PictureText } from '../../scenes/PictureText';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';
import { activityTargetSize } from '../activityFamilies';
import { earlyLanguageGuidance } from '../presentActivity';
import { ActivityChoiceList } from './ActivityChoiceList';
import { ActivityFamilyLayout } from './ActivityFamilyLayout';
import { choose, pick, type Attempt } from './attempt';
import { answerName } from './questionPictures';
import type { Question } from './useQuestion';

interface QuestionPanelProps {
  activity: WeeklyActivity;
  classId: string;
  compact: boolean;
  attempt: Attempt;
  asked: Question;
  move: (next: (attempt: Attempt) => Attempt) => void;
}

interface QuestionPictureProps extends Omit<QuestionPanelProps, 'move' | 'classId'> {
  /** How high a thing may be that stands alone. */
  highest?: number;
}

/** What the question shows. */
function QuestionPicture({ activity: { id, language }, compact, attempt, asked, highest }: QuestionPictureProps) {
  // The source decides which of the other fields may be read, and the non-null assertions below
  // rest on that. They only quiet the compiler, so whoever sets source must also have filled the
  // matching scene, event or art.
  const { source, entry, art, question, sharing, scope, report } = asked;
  const { flat } = useLessonRoom();
  switch (source) {
    case 'semantic': {
      // Number scenes can be handled by the child, so they keep their full size on a compact
      // screen unless they are made of panels. With compact set, a number scene of kind 'panels'
      // is drawn small, and one of another kind is not.
      const numbers = activityPlace(id)?.slot === 'numbers';
      const scene = entry!.scene!;
      return (
        <ChildScene
          scene={scene}
          interactive={numbers}
          compact={compact && !(numbers && scene.kind !== 'panels')}
          highest={highest}
          sharingInteraction={sharing ? { ...sharing.interaction, result: sharing.checked } : undefined}
        />
      );
    }
    case 'event':
      return <LearningEventPicture event={question.event!} compact={compact} replayKey={attempt.replay} language={language} />;
    case 'artwork':
      // A new scope remounts the picture, so its loading state starts afresh. A flat room is
      // tested first: 88 even when compact, then 104, else 260.
      return <DiscoveryVisual key={scope} parts={art!.visual} assessment maxImageHeight={flat ? 88 : compact ? 104 : 260} imageScope="question" onImageState={report} />;
    case 'authored':
      return (
        <View style={[styles.line, compact && styles.tight]}>
          <PictureText text={question.scene} large illustrated pictureSize={compact ? 40 : undefined} language={language} />
        </View>
      );
    case 'empty':
      return null;
  }
}

interface FeedbackProps extends Pick<QuestionPanelProps, 'attempt' | 'asked'> {
  /** In one bubble with its question, where the answers need the room. */
  brief?: boolean;
}

/** Why the answer is right, or where to look again. */
export function Feedback({ attempt: { selected, correct }, asked: { question }, brief = false }: FeedbackProps) {
  // Compared with null because 0 is the first answer and must still get its feedback.
  if (selected === null) return null;
  return (
    <View aria-live="polite" style={[styles.feedback, brief && styles.brief, correct && styles.right]}>
      {!brief && (
        <LargeText size={15} font="strong">
          {correct ? 'Let’s see why' : 'Let’s look again'}
        </LargeText>
      )}
      <SpokenText size={brief ? 14 : 17}>{correct ? question.explanation : question.hint}</SpokenText>
    </View>
  );
}

export function QuestionPanel(props: QuestionPanelProps) {
  const { activity, classId, compact, attempt, asked, move } = props;
  const { language } = useAppLanguage();
  const { roomy } = useLessonRoom();
  // The default family is for the layout alone. Further down asked.family is read as it came: when
  // it is missing, a tap answers at once through choose; when it is present, the tap goes through
  // pick and the list follows attempt.trial.
  const { question, entry, art, family = 'visual-choice', ready, failed, open, scope, report, reload, sharing } = asked;
  const guidance = compact ? null : earlyLanguageGuidance(activity, classId);
  // One choice that is too long is enough to fail this: lengths 4, 9 and 17 do not pass a limit of
  // 16, so the answers lose the compact grid.
  const short = (length: number) => question.choices.every((choice) => choice.length <= length);

  // All answers stay in sight below what the question shows.
  const answerHeight = roomy || asked.source === 'empty' ? 112 : 84;
  // The third scene stands below the others: one large thing in them or above them would hide it.
  const highest = answerHeight < 112 && entry?.choices && question.choices.length > 2 ? answerHeight : undefined;

  // The entry's own scene comes first. If there is an entry but no scene for this index, the
  // artwork is not used in its place, so the two kinds of picture never mix within a question. The
  // result is null when there is nothing to draw, and textOf relies on that.
  const pictureOf = (index: number) => {
    const scene = entry?.choices?.[index];
    if (scene) return <ChildScene scene={scene} compact choice highest={highest} />;
    const parts = entry ? [] : (art?.choices[index] ?? []);
    return parts.length ? <DiscoveryVisual key={scope} parts={parts} compact assessment maxImageHeight={answerHeight} imageScope={`choice-${index}`} onImageState={report} /> : null;
  };

  // Text without words is dropped only where a picture stands for the answer. A choice without a
  // picture keeps whatever text it has, so that something is left to tap.
  const textOf = (text: string, index: number) => {
    if (pictureOf(index) && !hasWords(text)) return null;
    return <PictureText text={text} illustrated assessmentLabel="Picture to explore" language={activity.language} pictureSize={compact ? 28 : undefined} textStyle={styles.choice} />;
  };

  // While pictures are missing, the notice with its reload button stands above the question. In
  // the one-tap mode a wrong answer is passed on as a candidate with submitted null; a right one
  // fills both. The list is keyed by activity and question, so nothing it holds carries over to
  // the next one. A compact screen leaves the feedback out here.
  return (
    <View style={styles.step}>
      {!ready && (
        <Notice>
          <LargeText size={16} font="body">
            {failed ? 'A question picture could not load. Try the pictures again before choosing.' : 'Getting the question pictures ready…'}
          </LargeText>
          <Button variant="secondary" title="Reload question pictures" onPress={reload} />
        </Notice>
      )}
      {guidance && <Notice>{guidance}</Notice>}
      <ActivityFamilyLayout
        family={family}
        language={language}
        scene={asked.source !== 'empty' && <QuestionPicture {...props} highest={highest} />}
        choices={
          !sharing && (
            <ActivityChoiceList
              key={`${activity.id}/${attempt.question}`}
              items={question.choices}
              // A tap that answers at once leaves the others open until it is right.
              trial={asked.family ? attempt.trial : { candidate: attempt.selected, submitted: attempt.correct ? attempt.selected : null }}
              confirmedCorrect={attempt.correct}
              onChoose={(index) => open && move((now) => (asked.family ? pick(now, index, question.choices.length) : choose(now, index, question.answer)))}
              nameOf={(text, index) => answerName(text, entry?.choices?.[index], entry ? [] : art?.choices[index])}
              renderPicture={pictureOf}
              renderText={textOf}
              compactGrid={family !== 'event-reasoning' && short(16)}
              minTarget={activityTargetSize(classId)}
              language={language}
              disabled={!open}
            />
          )
        }
        feedback={!sharing && !compact && <Feedback attempt={attempt} asked={asked} />}
      />
    </View>
  );
}

/**
 * The brief bubble's side margins of -8 cancel its padding of 8, so its text keeps the same edge
 * as the text around it. The colour for a right answer comes last in the style list and therefore
 * wins.
 */
const styles = StyleSheet.create({
  step: { gap: 12 },
  line: { alignItems: 'center', padding: 16 },
  tight: { paddingHorizontal: 8 },
  choice: { textAlign: 'center' },
  feedback: { gap: 4, borderRadius: 22, padding: 14, backgroundColor: '#FFF1E8' },
  brief: { marginHorizontal: -8, marginBottom: -4, borderRadius: 14, paddingVertical: 4, paddingHorizontal: 8 },
  right: { backgroundColor: '#E4F5EA' },
});
