/*
 * Draws a string over a round knob as pure decoration, hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

/** The string that a framed picture hangs from. */
export const PictureHook = () => (
  <View aria-hidden style={styles.hook}>
    <Svg width="100%" height="100%" viewBox="0 0 160 44">
      <Path d="M4 46L80 9L156 46" stroke="#A97C52" strokeWidth={3} strokeLinejoin="round" fill="none" />
      <Circle cx={80} cy={9} r={6.5} fill="#8390A4" />
      <Circle cx={78} cy={7} r={2.4} fill="#F4F7FA" />
    </Svg>
  </View>
);

/**
 * The negative margin pulls what follows up by 14, so that it overlaps the ends of the string.
 */
const styles = StyleSheet.create({ hook: { width: 160, height: 44, alignSelf: 'center', marginBottom: -14 } });
