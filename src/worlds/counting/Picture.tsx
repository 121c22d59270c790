import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

interface PictureProps {
  /** In units of the scene. */
  width: number;
  height: number;
  unit: number;
  top?: number;
  children: string;
}

/** One layer of a scene's surroundings. Nothing on it is touched. */
export const Picture = ({ width, height, unit, top = 0, children }: PictureProps) => (
  <View aria-hidden style={[styles.layer, { top }]}>
    <SvgXml
      xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${children}</svg>`}
      width={width * unit}
      height={height * unit}
    />
  </View>
);

const styles = StyleSheet.create({ layer: { position: 'absolute', left: 0, pointerEvents: 'none' } });
