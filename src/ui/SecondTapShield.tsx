import { StyleSheet, View } from 'react-native';
import { useLate } from './useLate';

/** Stands before what a tap on a page, or away from one, has brought up, as long as the second of two taps may come. */
export function SecondTapShield() {
  return useLate(350) ? null : <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
