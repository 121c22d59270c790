import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Tells whether the device asks for calm pictures, now and at every change. A device that can't say gets calm ones. */
export function followReduceMotion(hear: (calm: boolean) => void) {
  let settled = false;
  const tell = (calm: boolean) => {
    settled = true;
    hear(calm);
  };
  const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', tell);
  // A change that comes before the first answer is newer.
  const answer = (calm: boolean) => !settled && tell(calm);
  AccessibilityInfo.isReduceMotionEnabled().then(answer, () => answer(true));
  return () => {
    settled = true;
    changes.remove();
  };
}

let lastAnswer = true;

/** Whether the device asks for calm pictures. True until it has first answered, so that nothing moves by mistake. */
export function useReduceMotion() {
  const [calm, setCalm] = useState(lastAnswer);
  useEffect(
    () =>
      followReduceMotion((answer) => {
        lastAnswer = answer;
        setCalm(answer);
      }),
    [],
  );
  return calm;
}
