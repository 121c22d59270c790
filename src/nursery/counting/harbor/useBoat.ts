import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { glide, sway, swing } from '../../../ui/motion';
import { useReduceMotion } from '../../../ui/useReduceMotion';

/** How long a full boat stays, so that its parcels can be counted once more. */
const farewellMs = 2600;
const sailingMs = 4200;
/** Until a full boat is out of sight. */
export const awayMs = farewellMs + sailingMs;

interface BoatOptions {
  unit: number;
  /** Parcels on board. */
  cargo: number;
  /** A full boat sails to the left, out of a window this wide. */
  leaves: boolean;
  across: number;
  enabled: boolean;
}

/** A boat that lies on the water: empty it leans back on its cabin, and each parcel brings it lower and more upright. */
export function useBoat({ unit, cargo, leaves, across, enabled }: BoatOptions) {
  const calm = useReduceMotion();
  const [{ swell, load, dip, course }] = useState(() => ({
    swell: new Animated.Value(0),
    load: new Animated.Value(cargo),
    dip: new Animated.Value(0),
    course: new Animated.Value(0),
  }));

  useEffect(() => {
    if (calm || !enabled) return;
    const swaying = sway(swell, 1900);
    swaying.start();
    return () => swaying.stop();
  }, [swell, calm, enabled]);

  useEffect(() => swing(load, cargo, 30, 3.4).start(), [load, cargo]);

  const sail = useEffectEvent(() => {
    if (calm) return undefined;
    // The next boat comes from the other side.
    if (!leaves) course.stopAnimation((at) => at < -across / 3 && course.setValue(across));
    const sailing = leaves
      ? Animated.sequence([Animated.delay(farewellMs), glide(course, -across, sailingMs, Easing.in(Easing.quad))])
      : glide(course, 0, 1700, Easing.out(Easing.cubic));
    sailing.start();
    return () => sailing.stop();
  });
  useEffect(() => sail(), [leaves]);

  const steps = { inputRange: [0, 3] };
  return {
    /** Something heavy lands, or a finger knocks. */
    knock(weight: number) {
      if (calm) return;
      dip.stopAnimation();
      Animated.sequence([glide(dip, weight, 110, Easing.out(Easing.quad)), swing(dip, 0, 46, 2.6)]).start();
    },
    style: {
      transform: [
        { translateX: course },
        {
          translateY: Animated.add(
            Animated.add(load.interpolate({ ...steps, outputRange: [0, 9 * unit] }), swell.interpolate({ inputRange: [0, 1], outputRange: [0, 2.6 * unit] })),
            Animated.multiply(dip, 7 * unit),
          ),
        },
        { rotate: load.interpolate({ ...steps, outputRange: ['1.8deg', '0deg'] }) },
        { rotate: Animated.add(swell, Animated.multiply(dip, -1.8)).interpolate({ inputRange: [-4, 4], outputRange: ['-3.6deg', '3.6deg'] }) },
      ],
    },
  };
}
