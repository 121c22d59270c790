import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { inks } from '../../pictures/palette';
import { path } from '../../pictures/shapes';

const moon = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20">${path('M12.6 1.6A8.7 8.7 0 1 0 18.6 13.2A7.6 7.6 0 0 1 12.6 1.6Z', inks.honey[1])}${path('M12.6 1.6A8.7 8.7 0 0 0 4 14.6A9 9 0 0 1 12.6 1.6Z', inks.honey[0])}</svg>`;

/** A moon for each night until a week opens: sleeps can be counted long before dates can be read. */
export const Moons = ({ nights, size = 13 }: { nights: number; size?: number }) =>
  nights > 0 && (
    <View aria-hidden style={[styles.sky, { paddingHorizontal: size * 0.6, paddingVertical: size * 0.3, gap: size * 0.22 }]}>
      {Array.from({ length: nights }, (_, night) => (
        <SvgXml key={night} xml={moon} width={size} height={size} />
      ))}
    </View>
  );

const styles = StyleSheet.create({ sky: { alignSelf: 'center', flexDirection: 'row', borderRadius: 20, backgroundColor: inks.night[2] } });
