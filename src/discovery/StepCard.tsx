/*
 * Chooses the card for the current step and passes it the shared `words` and `things` flags, with
 * which a card can be drawn whole or in two halves. The tests run in order: an open guide covers
 * whatever step lies beneath it, then come the teaching entry and the question, and then the
 * remaining kinds of step. A step that matches none of them shows the first teaching picture. The
 * worked example is drawn here too, as it needs no more than a switch between two texts and two
 * pictures.
 */
import { StyleSheet } from 'react-native';
import { SpokenText } from '../companion/SpokenText';
import type { DiscoveryLesson, WorkedExample } from '../content/discovery/lesson';
import { Card } from '../ui/Card';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { DoneCard } from './DoneCard';
import { GuideCard } from './GuideCard';
import { QuestionCard } from './QuestionCard';
import { StepPictures } from './StepPictures';
import { TeachingCard } from './TeachingCard';
import type { LessonRun } from './useLessonRun';
import { WorkshopCard } from './WorkshopCard';

/** On a phone held sideways a step is shown in two parts: what belongs to the companion’s words, and what is looked at and touched. */
export interface Parts {
  words: boolean;
  things: boolean;
}

interface StepCardProps extends Parts {
  lesson: DiscoveryLesson;
  at: LessonRun;
}

/**
 * The rest object holds just the two flags of Parts, so they can be spread into any of the cards.
 */
export function StepCard({ lesson, at, ...parts }: StepCardProps) {
  const { run, step, entry, question } = at;
  const { flat } = useLessonRoom();
  const pictureHeight = flat ? 150 : 180;
  const { guide = [], worked, workshop } = lesson;
  if (run.guideOpen || step.kind === 'guide') return <GuideCard {...parts} guide={guide} at={at} pictureHeight={pictureHeight} />;
  // The key changes with the step, so two teaching steps in a row do not share state kept inside
  // the card.
  if (entry) return <TeachingCard key={run.step} {...parts} lesson={lesson} entry={entry} at={at} pictureHeight={pictureHeight} />;
  if (question) return <QuestionCard {...parts} question={question} at={at} />;
  // Needs the step, the spec and the model in the run; if one is absent, the fallback picture
  // below is drawn.
  if (step.kind === 'workshop' && workshop && run.workshop) return <WorkshopCard {...parts} spec={workshop} model={run.workshop} at={at} />;
  if (step.kind === 'worked' && worked) return <WorkedCard {...parts} worked={worked} revealed={run.revealed} pictureHeight={pictureHeight} />;
  if (step.kind === 'done') return <DoneCard {...parts} away={lesson.away} at={at} />;
  // Without a first teaching step the parts are undefined, which StepPictures takes as an empty
  // list.
  return (
    parts.things && (
      <Card style={styles.card}>
        <StepPictures parts={lesson.teaching[0]?.visual} height={pictureHeight} />
      </Card>
    )
  );
}

interface WorkedCardProps extends Parts {
  worked: WorkedExample;
  /**
   * Changes picture and text together, while the title stays. LessonButtons sets it off with its
   * “Show me how” button.
   */
  revealed: boolean;
  pictureHeight: number;
}

/** Solved together: first the problem, then how it goes. */
const WorkedCard = ({ worked: { title, text, visual, revealedText, revealedVisual }, revealed, pictureHeight, words, things }: WorkedCardProps) => (
  <Card style={styles.card}>
    {words && (
      <>
        <LargeText size={14} font="strong">Try together</LargeText>
        <LargeText size={19} translate={false} accessibilityRole="header">{title}</LargeText>
      </>
    )}
    {things && <StepPictures parts={revealed ? revealedVisual : visual} height={pictureHeight} />}
    {words && <SpokenText size={17}>{revealed ? revealedText : text}</SpokenText>}
  </Card>
);

const styles = StyleSheet.create({ card: { gap: 10, padding: 14 } });
