import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

/** A child's head and shoulders, for whoever is playing. */
export const KidProfileIcon = () => (
  <View aria-hidden>
    <Svg width={38} height={38} viewBox="0 0 48 48">
      <Circle cx={24} cy={24} r={23} fill="#F3DEB9" />
      <Path d="M8 42.5C9.6 32.6 15.6 27 24 27s14.4 5.6 16 15.5A23 23 0 0 1 24 47 23 23 0 0 1 8 42.500Z" fill="#40848C" />
      <Path d="M16 32l8 7 8-7" fill="none" stroke="#B3D8D0" strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M14 21c0-6.600 4.400-10 10-10s10 3.400 10 10v4c0 6.600-4.600 11-10 11s-10-4.400-10-11Z" fill="#F2C69E" />
      <Path d="M12.600 23.600C11.200 13.400 16.200 7.400 24.200 7.400c8 0 12.600 6 11.200 16.200-1.300-3.500-3.200-5.700-5.900-7-2.600 3.400-7.700 6-13.900 7.500-.900.200-2 .100-3-.500Z" fill="#554956" />
      <Circle cx={20} cy={25} r={1.4} fill="#554956" />
      <Circle cx={29} cy={25} r={1.4} fill="#554956" />
      <Path d="M22 29.500q3.200 2.800 6 0" fill="none" stroke="#A76B58" strokeWidth={1.8} strokeLinecap="round" />
    </Svg>
  </View>
);
