/*
 * Draws a standing child whose size follows the age, in a box of fixed height so that icons of
 * different ages line up at the feet.
 */
import { View } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { KidHead } from '../../shell/KidProfileIcon';

/** The child of the profile, from head to foot: it grows with every year. */
export function AgeChildIcon({ age }: { age: number | null }) {
  // Only null draws nothing; an age of 0 would still give a figure of 18.
  if (age === null) return null;
  // Four more for each year: 26 at age 2, 38 at age 5. At 6 it reaches 42, the full height of the
  // box, so a larger age would need a taller one.
  const side = 18 + 4 * age;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={`Age ${age}`} style={{ height: 42, justifyContent: 'flex-end' }}>
      <Svg width={side} height={side} viewBox="0 0 48 48">
        <Path d="M20 37V44M28 37V44" stroke="#F2C69E" strokeWidth={4} />
        <Path d="M16.4 46.6C16.4 44.6 18 43.4 22.2 43.4V46.6ZM31.6 46.6C31.6 44.6 30 43.4 25.8 43.4V46.6Z" fill="#554956" />
        <Path d="M17 33H31L31.6 41H25.2L24 37.5L22.8 41H16.4Z" fill="#D98A54" />
        <Path d="M17.5 28.5L12 34.5M30.5 28.5L37 24" stroke="#40848C" strokeWidth={4.4} strokeLinecap="round" />
        <Circle cx={11} cy={35.6} r={2.3} fill="#F2C69E" />
        <Circle cx={39} cy={21.8} r={2.5} fill="#F2C69E" />
        <Path d="M15.6 29.5C16 26 19 24 24 24S32 26 32.4 29.5L32 36H16Z" fill="#40848C" />
        <Path d="M20.4 25.4L24 29L27.6 25.4" fill="none" stroke="#B3D8D0" strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round" />
        <G transform="translate(4.1 -6) scale(0.83)">
          <KidHead />
        </G>
      </Svg>
    </View>
  );
}
