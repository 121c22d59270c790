/*
 * Shows the one guide picture that run.guide points at, with title and text under `words`, and the
 * visual and controls under `things`. Turning a page goes through move, which hands the current
 * run to turnGuide together with the length of the guide. The button back to the question depends
 * on run.guideOpen, so a guide reached as a step of its own, with that flag unset, does without
 * it.
 */
import { SpokenText } from '../companion/SpokenText';
import type { GuidePicture } from '../content/discovery/lesson';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { LargeText } from '../ui/lesson/LargeText';
import { closeGuide, turnGuide } from './run';
import type { Parts } from './StepCard';
import { StepPictures } from './StepPictures';
import { Turning } from './Turning';
import type { LessonRun } from './useLessonRun';

interface GuideCardProps extends Parts {
  guide: readonly GuidePicture[];
  at: LessonRun;
  pictureHeight: number;
}

/** Pictures to look things up in; they can also be opened over a question. */
export function GuideCard({ guide, at: { run, move }, pictureHeight, words, things }: GuideCardProps) {
  const picture = guide[run.guide];
  // An empty guide or an index past its end draws nothing; everything below relies on a picture
  // being there.
  if (!picture) return null;
  return (
    <Card style={{ gap: 10, padding: 14 }}>
      {words && (
        <>
          <LargeText size={14} font="strong">Picture guide</LargeText>
          <LargeText size={19} translate={false} accessibilityRole="header">{picture.title}</LargeText>
        </>
      )}
      {things && <StepPictures parts={picture.visual} height={pictureHeight} />}
      {words && <SpokenText size={17}>{picture.text}</SpokenText>}
      {things && <Turning counted back="Previous picture" on="Next picture" place={run.guide} length={guide.length} onTurn={(by) => move((now) => turnGuide(now, by, guide.length))} />}
      {things && run.guideOpen && <Button title="Back to my question" icon="arrow-back" onPress={() => move(closeGuide)} />}
    </Card>
  );
}
