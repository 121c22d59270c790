import { useWindowDimensions } from 'react-native';

/** How a lesson uses its window. */
export function useLessonRoom() {
  const { width, height } = useWindowDimensions();
  const low = height < 740;
  const beside = width > height;
  const grow = Math.min(1.6, Math.max(1, Math.min(width, height) / 512));
  return {
    /** The smallest phones: a step is to be seen whole on them too. */
    low,
    /** Held sideways, the companion stands beside the step instead of above it. */
    beside,
    /** A phone held sideways has no height to spare: what belongs together stands side by side. */
    flat: low && beside,
    /** How much larger than on a phone everything is drawn. */
    grow,
    /** The companion's stage. The meadow begins behind it, so that both keep their place from step to step. */
    stage: low ? { width: 76 * grow, height: 88 * grow } : { width: 112 * grow, height: 132 * grow },
  };
}
