/*
 * Runs animations and keeps the unfinished ones in a set, so that one call pauses or resumes them
 * together.
 */
import { reducedMotion } from '../../lib/page/motion';

/** Movements that a pause holds still and that go on afterwards. */
export function createMotions() {
  const running = new Set<Animation>();
  return {
    run(moving: Element, frames: Keyframe[], milliseconds: number, onEnd: () => void) {
      // Reduced motion still gets 1 ms instead of none, so the end is reported in the same way.
      const animation = moving.animate(frames, { duration: reducedMotion() ? 1 : milliseconds, easing: 'ease-in', fill: 'forwards' });
      running.add(animation);
      animation.onfinish = () => {
        // Playing a finished animation starts it over, so it must leave the set before a later
        // resume.
        running.delete(animation);
        onEnd();
      };
    },
    pause: () => running.forEach((animation) => animation.pause()),
    resume: () => running.forEach((animation) => animation.play()),
  };
}
