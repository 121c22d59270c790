import { useEffect, useState, type ReactNode, type Ref } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { Bush } from '../ui/lesson/Meadow';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { C } from '../ui/theme';
import { useLate } from '../ui/useLate';
import { useReduceMotion } from '../ui/useReduceMotion';
import { CompanionStage, type CompanionStageProps } from './CompanionStage';

interface CompanionInSceneProps extends Omit<CompanionStageProps, 'style' | 'ref' | 'onReady'> {
  stageRef?: Ref<View>;
  /** Whole and large, instead of looking over its bush. */
  whole?: boolean;
  /** The drawing of what it looks over where no bushes grow. */
  hidesBehind?: string;
  /** What stands in the speech bubble. */
  children: ReactNode;
}

const patienceMs = 1200;

/** Behind its bush at 1, up at 0. A companion comes up once it is alive, or when that takes too long, as its picture. */
function useComingUp() {
  const calm = useReduceMotion();
  const [below] = useState(() => new Animated.Value(calm ? 0 : 1));
  const [alive, setAlive] = useState(false);
  const comes = useLate(patienceMs) || alive;
  useEffect(() => {
    if (comes) Animated.spring(below, { toValue: 0, tension: 60, friction: 7, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [below, comes]);
  return { below, onReady: () => setAlive(true) };
}

/** A companion that looks over its bush at the lesson below, with a speech bubble. */
export function CompanionInScene({ stageRef, whole = false, hidesBehind, children, ...stage }: CompanionInSceneProps) {
  const { stage: box } = useLessonRoom();
  const { below, onReady } = useComingUp();
  const size = whole ? 1.45 : 1;
  const height = box.height * size;
  return (
    <View testID="activity-companion-guide" style={styles.row}>
      <View ref={stageRef} style={styles.stage}>
        <View style={styles.clip}>
          {/* A page that is wholly out of sight would never draw. */}
          <Animated.View style={{ transform: [{ translateY: Animated.multiply(below, height * 0.9) }] }}>
            <CompanionStage {...stage} onReady={onReady} style={{ width: box.width * size, height, minHeight: 0 }} />
          </Animated.View>
        </View>
        {!whole && <Bush picture={hidesBehind} />}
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
  // On its meadow and behind its bush, however much it has to say.
  stage: { alignSelf: 'flex-start' },
  clip: { overflow: 'hidden' },
  beside: { flex: 1, justifyContent: 'center' },
  bubble: { borderRadius: 22, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: C.paper, boxShadow: '0 1px 7px rgba(46, 42, 59, 0.14)' },
  tail: { position: 'absolute', left: -7, top: 17, width: 16, height: 16, borderRadius: 3, backgroundColor: C.paper, boxShadow: '-3px 3px 4px -2px rgba(46, 42, 59, 0.14)', transform: [{ rotate: '45deg' }] },
});
