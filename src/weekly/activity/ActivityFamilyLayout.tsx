/*
 * Arranges the blocks of a step, which the caller hands over ready made, by the activity's family.
 * The family decides whether the picture or the prompt comes first, which frame the picture gets
 * and whether a mark stands above it. Choices and feedback follow below in every family. A block
 * that isn't given leaves no empty box, apart from the canvas of 'explore-canvas'.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import type { AppLanguage } from '../../ui/appLanguageSetting';
import { Icon, type IconName } from '../../ui/Icon';
import { LargeText } from '../../ui/lesson/LargeText';
import { C } from '../../ui/theme';
import type { ActivityFamily } from '../activityFamilies';

interface ActivityFamilyLayoutProps {
  family: ActivityFamily;
  /** The app's language: the marks above the picture are for the grown-up beside the child. */
  language: AppLanguage;
  scene?: ReactNode;
  prompt?: ReactNode;
  choices?: ReactNode;
  feedback?: ReactNode;
  /**
   * Makes a difference only for 'curiosity-observation', where it changes the words of the mark.
   */
  teaching?: boolean;
}

/**
 * Both languages are written out here, and the text is shown with `translate={false}`, so a new
 * mark needs both.
 */
interface Mark {
  icon: IconName;
  text: { en: string; hi: string };
}
const along: Mark = { icon: 'repeat-outline', text: { en: 'Look along the pattern', hi: 'क्रम को ध्यान से देखो' } };
const withMe: Mark = { icon: 'eye-outline', text: { en: 'Look with me', hi: 'मेरे साथ देखो' } };
const closely: Mark = { icon: 'eye-outline', text: { en: 'Look closely', hi: 'ध्यान से देखो' } };

/** Puts the blocks of a step into the order in which they are looked at. */
export function ActivityFamilyLayout({ family, language, scene, prompt, choices, feedback, teaching = false }: ActivityFamilyLayoutProps) {
  // A window lower than 740 gets smaller gaps and a tighter panel: 700 gives a gap of 8, and 740
  // itself already gives 14.
  const low = useWindowDimensions().height < 740;
  // The other families have no mark, and without one the picture gets no padding and reaches the
  // edge of its frame.
  const mark = family === 'pattern-sequence' ? along : family === 'curiosity-observation' ? (teaching ? withMe : closely) : undefined;
  const pictureFirst = family === 'reading-language' || family === 'curiosity-observation';
  // 'explore-canvas' keeps its frame without a scene, and its minimum height of 180 keeps that
  // visible. In the other families a missing scene takes the mark away with it.
  const picture = (scene || family === 'explore-canvas') && (
    <View style={[styles.stage, frames[family], mark && (low ? styles.tightPanel : styles.panel)]}>
      {mark && (
        <View style={styles.mark}>
          <Icon name={mark.icon} size={18} color={C.muted} />
          <LargeText size={14} font="strong" translate={false} style={styles.quiet}>
            {mark.text[language]}
          </LargeText>
        </View>
      )}
      {scene}
    </View>
  );
  // Only 'reading-language' gets the yellow line beside its prompt.
  const question = prompt && <View style={family === 'reading-language' && styles.read}>{prompt}</View>;
  return (
    <View testID={`family-${family}`} style={{ gap: low ? 8 : 14 }}>
      {pictureFirst ? picture : question}
      {pictureFirst ? question : picture}
      {choices && <View>{choices}</View>}
      {feedback}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { width: '100%', borderRadius: 26, overflow: 'hidden' },
  panel: { padding: 12, gap: 10 },
  tightPanel: { padding: 6, gap: 4 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 6 },
  quiet: { color: C.muted },
  read: { borderLeftWidth: 4, borderLeftColor: C.yellow, paddingLeft: 12 },
});

/**
 * The record type asks for an entry for each family, so a new family doesn't compile until it has
 * a frame here.
 */
const frames = StyleSheet.create<Record<ActivityFamily, object>>({
  'visual-choice': { backgroundColor: C.paper },
  'event-reasoning': { borderWidth: 1, borderColor: C.line, backgroundColor: C.blue },
  'pattern-sequence': { backgroundColor: C.blue },
  'reading-language': { backgroundColor: C.paper },
  'explore-canvas': { minHeight: 180, backgroundColor: C.blue },
  'curiosity-observation': { borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
});
