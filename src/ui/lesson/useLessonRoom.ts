import { createContext, use } from 'react';
import { useWindowDimensions } from 'react-native';

/** On windows lower than this the companion's stage is small. */
export const SmallStageBelow = createContext(740);

/** How a lesson uses its window. */
export function useLessonRoom() {
  const { width, height } = useWindowDimensions();
  const smallBelow = use(SmallStageBelow);
  const low = height < 740;
  const beside = width > height;
  return {
    /** The smallest phones: a step is to be seen whole on them too. */
    low,
    /** Held sideways, the companion stands beside the step instead of above it. */
    beside,
    /** A tablet, which is looked at from farther away. */
    roomy: !low && width >= 700,
    /** A phone held sideways has no height to spare: what belongs together stands side by side. */
    flat: low && beside,
    /** The companion's stage. The meadow begins behind it, so that both keep their place from step to step. */
    stage: height < smallBelow ? { width: 76, height: 88 } : { width: 112, height: 132 },
  };
}
