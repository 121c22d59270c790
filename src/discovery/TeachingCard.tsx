/*
 * Shows one teaching step: a film, a moving model or a still picture, then the text, an optional
 * notice and observation, and an invitation to take part. Which film or picture is showing lives
 * in the run and not in this card, so the buttons change it through move. An entry may also bring
 * a list of explorer pictures, paged by run.model apart from the main picture. On a split screen
 * the seen and touched parts go with `things`, the texts with `words`.
 */
import { StyleSheet, View } from 'react-native';
import { SpokenText } from '../companion/SpokenText';
import type { DiscoveryLesson, DiscoveryTeachingStep } from '../content/discovery/lesson';
import { discoveryTeachingModel } from '../content/discovery/teachingModels';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { C } from '../ui/theme';
import { DiscoveryObservation } from './DiscoveryObservation';
import { DiscoverySilentFilm } from './DiscoverySilentFilm';
import { DiscoveryTeachingModel } from './DiscoveryTeachingModel';
import { showPhoto, turnModel, watchFilm } from './run';
import type { Parts } from './StepCard';
import { StepPictures } from './StepPictures';
import { Turning } from './Turning';
import type { LessonRun } from './useLessonRun';

interface TeachingCardProps extends Parts {
  lesson: DiscoveryLesson;
  entry: DiscoveryTeachingStep;
  at: LessonRun;
  pictureHeight: number;
}

/** The idea: seen first, and then told. */
export function TeachingCard({ lesson, entry, at, pictureHeight, words, things }: TeachingCardProps) {
  const { roomy, flat } = useLessonRoom();
  const { run, move, step, busy } = at;
  // The empty default lets the length test below hide the explorer and its paging when an entry
  // brings none.
  const { film, visual, text, notice, observation, participation, explorer = [] } = entry;
  // Looked up by the index within the kind of step, not by run.step, which is the place in the
  // whole lesson.
  const model = discoveryTeachingModel(lesson, step.index);
  // The film needs both a clip in the entry and the flag in the run, so a flag without a clip
  // changes nothing. With the film off, a model goes before the still picture, even under the
  // button named “Photo”. An observation takes room below, so it holds the still picture to 88: a
  // height of 180 becomes 88.
  const picture =
    film && run.film ? (
      <DiscoverySilentFilm film={film} companionBusy={busy} />
    ) : model ? (
      <DiscoveryTeachingModel model={model} language={lesson.language} />
    ) : (
      <StepPictures parts={visual} height={observation ? Math.min(pictureHeight, 88) : pictureHeight} />
    );
  // The words half of a split card has no picture, and gets the smaller gaps and padding.
  return (
    <Card style={[styles.card, !things && styles.tight]}>
      {things && film && (
        <View style={styles.row}>
          <Button narrow title="Photo" icon="image-outline" variant={run.film ? 'secondary' : 'primary'} onPress={() => move(showPhoto)} style={styles.share} />
          <Button narrow title="Watch film" icon="film-outline" variant={run.film ? 'primary' : 'secondary'} onPress={() => move(watchFilm)} style={styles.share} />
        </View>
      )}
      {things && picture}
      {words && <SpokenText size={roomy ? 23 : observation || flat ? 16 : 18}>{text}</SpokenText>}
      {words && !!notice && <LargeText size={15} font="body" translate={false} style={styles.quiet}>{notice}</LargeText>}
      {things && observation && <DiscoveryObservation observation={observation} />}
      {words && (
        <View style={styles.together}>
          <LargeText size={roomy ? 20 : flat ? 14 : 16} font="strong" translate={false}>{participation[lesson.language]}</LargeText>
        </View>
      )}
      {things && explorer.length > 0 && (
        <>
          <StepPictures parts={explorer[run.model]} height={pictureHeight} />
          <Turning back="Previous" on="Next" place={run.model} length={explorer.length} onTurn={(by) => move((now) => turnModel(now, by, explorer.length))} />
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 14 },
  tight: { gap: 6, padding: 10 },
  row: { flexDirection: 'row', gap: 8 },
  share: { flex: 1 },
  quiet: { color: C.muted },
  together: { borderRadius: 16, paddingVertical: 8, paddingHorizontal: 12, backgroundColor: C.mint },
});
