/*
 * Lays out one question: its visual or scene, its answers, and the hint or explanation. The text
 * lengths and font scale first settle the answer layout, which then decides the picture height and
 * which half of a split screen holds the picture. Question pictures report their loading through
 * pictures.report, and until they are ready a notice with a reload button is shown. On a low
 * screen the result of a try is left to the speech bubble in SpeechText, and so is the result of
 * sharing into baskets.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DiscoveryQuestion } from '../content/discovery/lesson';
import { DiscoveryVisual } from '../scenes/DiscoveryVisual';
import { useLearningLanguage } from '../scenes/LearningVisual';
import { PictureText } from '../scenes/PictureText';
import { useAppLanguage } from '../ui/AppLanguage';
import { Button } from '../ui/Button';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Notice } from '../ui/Notice';
import { C } from '../ui/theme';
import { choiceLayout } from './choiceLayout';
import { Choices } from './Choices';
import { Said } from './Said';
import type { Parts } from './StepCard';
import type { LessonRun } from './useLessonRun';

interface QuestionCardProps extends Parts {
  question: DiscoveryQuestion;
  at: LessonRun;
}

/** A question with its pictures and answers, or with the baskets to share things into. */
export function QuestionCard({ question, at, words, things }: QuestionCardProps) {
  const { fontScale } = useWindowDimensions();
  const { low, flat } = useLessonRoom();
  const { t } = useAppLanguage();
  const language = useLearningLanguage();
  // pictures.scope is the key of the visual below, so a new scope mounts it afresh instead of
  // reusing the loaded images.
  const { run, pictures, baskets } = at;
  const { visual, scene, choices, multi, hint, explanation } = question;
  // The height below follows from this: flat gives 110, and low gives 100 unless the answers are
  // numbers. Otherwise pictures and words leave 120, numbers and a column 160, so a low screen
  // with a row of numbers still gets 160.
  const layout = choiceLayout(choices, fontScale);
  // A single row of numbers leaves room for a large picture above it.
  const pictureHeight = flat ? 110 : low && layout !== 'numbers' ? 100 : layout === 'pictures' || layout === 'words' ? 120 : 160;
  // The picture stands with the question, unless it has room above a single row of answers.
  const row = layout === 'numbers' || layout === 'words';
  // Groups as (baskets || row) ? things : words. Baskets are dragged into, so their picture has to
  // be in the half that is touched. With a flat screen, a row of answers and three object groups,
  // the picture stays in `things` and the answers move to `words`.
  const shows = baskets || row ? things : words;
  // Three groups or more would push the answers out of sight.
  const answers = flat && row && visual.some((part) => part.type === 'object-groups' && part.groups.length > 2) ? words : things;
  return (
    <View style={[styles.card, low && styles.tight]}>
      {words && flat && run.help && !run.outcome && <Said>{hint}</Said>}
      {shows && (
        <DiscoveryVisual
          key={pictures.scope}
          parts={visual}
          assessment
          maxImageHeight={pictureHeight}
          imageScope="question"
          onImageState={pictures.report}
          sharingInteraction={baskets ? { ...baskets.interaction, result: run.outcome && run.outcome === 'correct' } : undefined}
        />
      )}
      {shows && visual.length === 0 && scene !== '' && (
        <View accessible role="img" aria-label={t('Picture for this question')} style={styles.scene}>
          <PictureText text={scene} illustrated large language={language} />
        </View>
      )}
      {words && multi && <LargeText size={15} font="strong">Choose every group that fits.</LargeText>}
      {things && !pictures.ready && (
        <Notice>
          <LargeText size={16} font="body">{pictures.failed ? 'A picture could not load. Try the picture again before choosing.' : 'Getting the question pictures ready…'}</LargeText>
          <Button variant="secondary" icon="refresh" title="Reload question pictures" onPress={pictures.reload} />
        </Notice>
      )}
      {answers && !baskets && <Choices question={question} lesson={at} pictureHeight={pictureHeight} />}
      {run.outcome && !baskets && !low && <Said good={run.outcome === 'correct'}>{run.outcome === 'correct' ? explanation : hint}</Said>}
      {things && !flat && run.help && !run.outcome && <Said>{hint}</Said>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  tight: { gap: 8 },
  scene: { padding: 12, borderRadius: 22, backgroundColor: C.paper },
});
