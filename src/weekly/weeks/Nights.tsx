import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { inks } from '../../pictures/palette';
import { dot, path } from '../../pictures/shapes';
import { dateOnly } from '../weekRules';

const moon = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">${dot(12, 12, 11, inks.night[1])}${path('M14.5 5A7.5 7.5 0 1 0 19 15.5A6.2 6.2 0 0 1 14.5 5Z', inks.honey[0])}</svg>`;

const day = (date: string) => Date.parse(`${date}T12:00:00Z`) / 86_400_000;

interface NightsProps {
  today: string;
  until: string | null;
}

/** How often to sleep until a week opens, a moon for each night. More than a week of them is too many to count. */
export function Nights({ today, until }: NightsProps) {
  const nights = dateOnly(today) && dateOnly(until) ? day(until) - day(today) : 0;
  if (nights < 1 || nights > 7) return null;
  return (
    <View aria-hidden style={styles.nights}>
      {Array.from({ length: nights }, (_, night) => (
        <SvgXml key={night} xml={moon} width={17} height={17} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  nights: { position: 'absolute', bottom: 4, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 1 },
});
