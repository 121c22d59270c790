import { StyleSheet, View } from 'react-native';
import type { useLessonNarration } from '../../audio/useLessonNarration';
import { CompanionStage } from '../../companion/CompanionStage';
import type { CompanionRecord } from '../../content/companionPosters';
import type { FoundationStep, FoundationWord } from '../../content/foundation/lesson';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { C, s } from '../../ui/theme';
import { bubbleText, companionMood, isTrial, type LessonPlay } from './lessonPlay';
import { useLowWindow } from './useLowWindow';

interface LessonGuideProps {
  buddy: CompanionRecord;
  /** Undefined once the lesson is finished. */
  step: FoundationStep | undefined;
  word: FoundationWord | undefined;
  play: LessonPlay;
  narration: ReturnType<typeof useLessonNarration>;
  onListen: () => void;
}

/** The companion beside the step, with its words in a bubble. */
export function LessonGuide({ buddy, step, word, play: { place, selected, replays, hint }, narration, onListen }: LessonGuideProps) {
  const { t } = useAppLanguage();
  const compact = useLowWindow();
  const trial = isTrial(step, hint);
  const listen = step && onListen;
  const text = step && bubbleText(step, word);
  return (
    <View testID="activity-companion-guide" style={[styles.row, { minHeight: compact ? 88 : 124 }]}>
      <CompanionStage
        buddyId={buddy.id}
        state={companionMood(step, selected, narration)}
        reactionKey={[place, selected, replays].join('/')}
        teacherMode={step !== undefined}
        text={narration.text}
        position={narration.position}
        duration={narration.duration}
        timing={narration.words}
        playing={narration.phase === 'speaking'}
        assessment={trial}
        helpLevel={trial ? 'independent' : 'full'}
        storyMode={step?.type === 'story'}
        onPress={listen}
        onPlay={(_, source) => source !== 'hover' && listen?.()}
        accessibilityLabel={t(`${buddy.name}, your learning companion`, `${buddy.name}, तुम्हारा सीखने वाला साथी`)}
        style={[styles.stage, compact && styles.smallStage, { backgroundColor: buddy.color }]}
      />
      <View style={styles.bubble}>
        <View style={styles.tail} />
        <AppText translate={text === undefined || text === null} style={styles.words}>
          {text ?? (step ? 'Let’s explore together.' : 'What did you notice?')}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  stage: { width: 112, height: 132, borderRadius: 30 },
  smallStage: { width: 76, height: 88, minHeight: 88, borderRadius: 24 },
  bubble: { flex: 1, borderRadius: 22, paddingVertical: 14, paddingHorizontal: 16, backgroundColor: C.paper, borderWidth: 1, borderColor: C.line },
  tail: {
    position: 'absolute',
    left: -8,
    top: '50%',
    width: 14,
    height: 14,
    marginTop: -7,
    backgroundColor: C.paper,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderColor: C.line,
    transform: [{ rotate: '45deg' }],
  },
  words: { ...s.body, fontSize: 17 },
});
