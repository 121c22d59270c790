import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useTallest } from './useTallest';

interface SketchProps {
  /** SVG text in units of `wide` by `high`. */
  art: string;
  wide?: number;
  high: number;
  /** On the screen; the drawing is fitted in and centred. Without one it is as high as its width lets it be, up to `high`. */
  height?: number;
  width?: number | '100%';
  label?: string;
}

/** One drawing of a picture. Without a label it is part of what the picture around it says. */
export function Sketch({ art, wide = 360, high, height, width = '100%', label }: SketchProps) {
  const tallest = useTallest();
  const size = height === undefined ? { aspectRatio: wide / high, maxHeight: Math.min(high, tallest) } : { height, maxHeight: tallest };
  return (
    <View accessible={Boolean(label)} role={label ? 'img' : undefined} aria-label={label} aria-hidden={!label} style={[{ width }, size]}>
      <SvgXml xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${wide} ${high}">${art}</svg>`} width="100%" height="100%" />
    </View>
  );
}
