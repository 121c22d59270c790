import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

interface PictureProps {
  /** In units of the scene. */
  width: number;
  height: number;
  unit: number;
  left?: number;
  top?: number;
  children: string;
}

/** One layer of a scene. Nothing on it is touched. */
export const Picture = ({ width, height, unit, left = 0, top = 0, children }: PictureProps) => (
  <View aria-hidden style={[styles.layer, { left, top }]}>
    <SvgXml
      xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${children}</svg>`}
      width={width * unit}
      height={height * unit}
    />
  </View>
);

const styles = StyleSheet.create({ layer: { position: 'absolute', pointerEvents: 'none' } });
