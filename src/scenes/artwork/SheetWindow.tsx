import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

interface SheetWindowProps {
  sheet: ImageSourcePropType;
  /** How large the whole sheet is drawn, and how far it is pushed to the left and up. */
  width: number;
  height: number;
  left: number;
  top: number;
  /** What can be seen of it. */
  window: { width: number; height: number };
}

/** A part of a sheet. One picture in memory serves everything on the screen that is cut from it. */
export const SheetWindow = ({ sheet, width, height, left, top, window }: SheetWindowProps) => (
  <View aria-hidden pointerEvents="none" style={[styles.window, window]}>
    <Image source={sheet} resizeMode="stretch" fadeDuration={0} style={[styles.sheet, { width, height, left: -left, top: -top }]} />
  </View>
);

const styles = StyleSheet.create({ window: { overflow: 'hidden' }, sheet: { position: 'absolute' } });
