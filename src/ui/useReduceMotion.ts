import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the device asks for calm pictures. True until it has answered, so that nothing moves by mistake. */
export function useReduceMotion() {
  const [calm, setCalm] = useState(true);
  useEffect(() => {
    let left = false;
    AccessibilityInfo.isReduceMotionEnabled().then(
      (answer) => {
        if (!left) setCalm(answer);
      },
      () => undefined,
    );
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', setCalm);
    return () => {
      left = true;
      changes.remove();
    };
  }, []);
  return calm;
}
