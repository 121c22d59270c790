import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { nurseryArtSvg } from '../../pictures/nurseryArt';

/** The child grows with every year. */
export function AgeChildIcon({ age }: { age: number | null }) {
  if (age === null) return null;
  const side = 18 + 4 * age;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={`Age ${age}`} style={{ height: 42, justifyContent: 'flex-end' }}>
      <SvgXml xml={nurseryArtSvg('friend')} width={side} height={side} />
    </View>
  );
}
