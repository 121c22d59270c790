/*
 * Turns a scene and an elapsed time into the picture for that moment. Two scene families are told
 * as two text cards joined by a growing arrow; the others become a drawn frame, and one plant mode
 * sets a claim card above it. The components here hold no state, so the picture follows from the
 * props, whether the time comes from playback or from a chosen still.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkbookScene } from '../../content/workbook/scenes';
import { workbookDescription } from '../../content/workbook/specs';
import { line } from '../../pictures/shapes';
import { AppText } from '../../ui/AppText';
import { C, s } from '../../ui/theme';
import { arrowHead, markColor } from '../drawing/marks';
import { Sketch } from '../drawing/Sketch';
import { claimCard, reasonings } from './cardTexts';
import { filmFrame } from './filmFrame';
import { FilmPicture } from './FilmPicture';
import { demoPhase, demoProgress } from './models';

interface DemonstrationPictureProps {
  scene: WorkbookScene;
  elapsedMs: number;
  language: string;
}

/** One moment of a step's film. */
export function WorkbookDemonstrationPicture({ scene, elapsedMs, language }: DemonstrationPictureProps) {
  // Texts picked in this component know two languages, so anything but 'hi' reads as English. The
  // frame and its description receive the language as it was passed.
  const spoken = language === 'hi' ? 'hi' : 'en';
  if (scene.family === 'story-evidence' || scene.family === 'source-check') return <Reasoning stepId={scene.stepId} elapsedMs={elapsedMs} language={spoken} />;
  const frame = filmFrame(scene, elapsedMs, language);
  if (scene.family !== 'plant' || scene.mode !== 'PL08') return <FilmPicture frame={frame} label={workbookDescription(scene, language)} />;
  const rootsLabel = {
    en: 'Soil surrounds roots. A blue arrow enters a root from the soil. Match this evidence to the claim.',
    hi: 'जड़ों के आसपास मिट्टी है। नीला तीर मिट्टी से जड़ में प्रवेश करता है। इसे दावे से मिलाओ।',
  }[spoken];
  return (
    <View style={styles.claim}>
      <View style={[styles.card, styles.tinted]}>
        <AppText translate={false} style={s.body}>
          {claimCard(scene.stepId)[spoken]}
        </AppText>
      </View>
      <FilmPicture frame={frame} height={330} label={scene.stepId === 'PL08-S03' ? rootsLabel : workbookDescription(scene, language)} />
    </View>
  );
}

/** From what is written to what follows from it. */
function Reasoning({ stepId, elapsedMs, language }: { stepId: string; elapsedMs: number; language: 'en' | 'hi' }) {
  // A step of these two families must have an entry in reasonings: the assertion silences the type
  // checker, and a missing one throws here while rendering.
  const { source, conclusion } = reasonings[stepId]!;
  const phase = demoPhase(elapsedMs);
  const reach = 50 * demoProgress(elapsedMs, 4000, 10_000);
  // A reach of 0 draws no shaft, and the head waits for the last phase. At full reach the shaft
  // runs from y 5 to 55 and the head sits at 58, inside the 65-high sketch.
  const arrow = (reach ? line(`M180 5V${5 + reach}`, markColor, 5) : '') + (phase === 2 ? arrowHead(180, 58, 90, markColor) : '');
  return (
    <View style={styles.reasoning}>
      <View style={[styles.card, styles.source, phase === 0 && styles.bold]}>
        <AppText translate={false} style={s.body}>
          {source[language]}
        </AppText>
      </View>
      <Sketch art={arrow} high={65} />
      <View style={[styles.card, phase === 0 && styles.faint, phase === 2 && [styles.bold, styles.found]]}>
        <AppText translate={false} style={s.body}>
          {conclusion[language]}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Border plus padding is 17 for both card (1 + 16) and bold (3 + 14); change them together. The
 * conclusion applies found after bold, so the green border wins over markColor.
 */
const styles = StyleSheet.create({
  claim: { gap: 10 },
  reasoning: { gap: 12 },
  // A thicker border takes its room from the padding, so that nothing moves.
  card: { padding: 16, borderRadius: 16, borderWidth: 1, borderColor: C.line, backgroundColor: '#F3F8FD' },
  tinted: { borderWidth: 0, backgroundColor: C.lilac },
  source: { backgroundColor: '#FFF6E2', borderColor: '#E4CFAE' },
  bold: { padding: 14, borderWidth: 3, borderColor: markColor },
  faint: { opacity: 0.35 },
  found: { borderColor: '#5B9A4B', backgroundColor: C.mint },
});
