import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { wordmarkSvg } from './wordmark';

export const WordmarkPicture = ({ width, height }: { width: number; height: number }) => (
  <View accessible accessibilityRole="image" accessibilityLabel="Tembari">
    <SvgXml xml={wordmarkSvg} width={width} height={height} />
  </View>
);
