import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

/** The face of whoever is playing, on a frame of 48 × 48. */
export const KidHead = () => (
  <>
    <Path d="M14 21c0-6.6 4.4-10 10-10s10 3.4 10 10v4c0 6.6-4.6 11-10 11s-10-4.4-10-11Z" fill="#F2C69E" />
    <Path d="M12.6 23.6C11.2 13.4 16.2 7.4 24.2 7.4c8 0 12.6 6 11.2 16.2-1.3-3.5-3.2-5.7-5.9-7-2.6 3.4-7.7 6-13.9 7.5-.9.2-2 .1-3-.5Z" fill="#554956" />
    <Circle cx={20} cy={25} r={1.4} fill="#554956" />
    <Circle cx={29} cy={25} r={1.4} fill="#554956" />
    <Path d="M22 29.5q3.2 2.8 6 0" fill="none" stroke="#A76B58" strokeWidth={1.8} strokeLinecap="round" />
  </>
);

/** A child's head and shoulders, for whoever is playing. */
export const KidProfileIcon = () => (
  <View aria-hidden>
    <Svg width={38} height={38} viewBox="0 0 48 48">
      <Circle cx={24} cy={24} r={23} fill="#F3DEB9" />
      <Path d="M8 42.5C9.6 32.6 15.6 27 24 27s14.4 5.6 16 15.5A23 23 0 0 1 24 47 23 23 0 0 1 8 42.5Z" fill="#40848C" />
      <Path d="M16 32l8 7 8-7" fill="none" stroke="#B3D8D0" strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round" />
      <KidHead />
    </Svg>
  </View>
);
