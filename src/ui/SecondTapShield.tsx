import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { catchFingers } from './fingerTaps';
import { useLate } from './useLate';

/** Stands before what a tap on a page, or away from one, has brought up, as long as more of these taps may come. */
export function SecondTapShield() {
  const [caught, setCaught] = useState(0);
  const passed = useLate(350, caught);
  return passed ? null : (
    <View collapsable={false} style={StyleSheet.absoluteFill} onTouchStart={(event) => catchFingers(event) && setCaught((before) => before + 1)} />
  );
}
