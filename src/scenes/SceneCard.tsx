/*
 * Draws a rounded, tinted card with stretched SVG art as its backdrop and lays the children over
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { Ground } from './sceneGrounds';

interface SceneCardProps {
  /**
   * The art is markup without its own svg element, drawn for a 320 by 160 canvas. Slice fills the
   * card and YMax holds the bottom edge: at 320 by 124 the top 36 units are cut off.
   */
  ground: Ground;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A small painted place with things in it. */
export const SceneCard = ({ ground: { tone, art }, style, children }: SceneCardProps) => (
  <View style={[styles.card, { backgroundColor: tone }, style]}>
    <View aria-hidden style={styles.ground}>
      <SvgXml
        xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 160" preserveAspectRatio="xMidYMax slice">${art}</svg>`}
        width="100%"
        height="100%"
      />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { minHeight: 124, padding: 8, gap: 8, borderRadius: 24, overflow: 'hidden', justifyContent: 'center' },
  ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
