import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Mound } from '../ui/lesson/Meadow';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { C } from '../ui/theme';
import { CompanionStage, type CompanionStageProps } from './CompanionStage';

interface CompanionInSceneProps extends Omit<CompanionStageProps, 'style' | 'ref'> {
  stageRef?: Ref<View>;
  /** In front of its hill, whole and large, instead of looking over it. */
  whole?: boolean;
  /** What stands in the speech bubble. */
  children: ReactNode;
}

/** A companion that looks over its hill at the lesson below, with a speech bubble. */
export function CompanionInScene({ stageRef, whole = false, children, ...stage }: CompanionInSceneProps) {
  const { low, grow, stage: box } = useLessonRoom();
  const size = whole ? 1.7 : 1;
  const height = box.height * size;
  return (
    <View testID="activity-companion-guide" style={[styles.row, { minHeight: (low ? 88 : 124) * grow }]}>
      <View ref={stageRef}>
        <CompanionStage {...stage} style={{ width: box.width * size, height, minHeight: 0 }} />
        {!whole && <Mound />}
      </View>
      <View style={[styles.beside, { minHeight: height * 0.8 }]}>
        <View style={styles.bubble}>
          <View style={styles.tail} />
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  beside: { flex: 1, justifyContent: 'center' },
  bubble: { borderRadius: 22, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: C.paper },
  tail: { position: 'absolute', left: -7, top: 17, width: 16, height: 16, borderRadius: 3, backgroundColor: C.paper, transform: [{ rotate: '45deg' }] },
});
