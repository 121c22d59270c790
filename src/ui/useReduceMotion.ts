import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

let lastAnswer = true;

/** Whether the device asks for calm pictures. True until it has first answered, so that nothing moves by mistake. */
export function useReduceMotion() {
  const [calm, setCalm] = useState(lastAnswer);
  useEffect(() => {
    let left = false;
    const hear = (answer: boolean) => {
      lastAnswer = answer;
      if (!left) setCalm(answer);
    };
    AccessibilityInfo.isReduceMotionEnabled().then(hear, () => undefined);
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', hear);
    return () => {
      left = true;
      changes.remove();
    };
  }, []);
  return calm;
}
