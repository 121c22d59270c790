/** No screen shows this yet. */
import type { Href } from 'expo-router';
import { Image, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { companionById } from '../../content/companionPosters';
import { box, dot, line, path } from '../../pictures/shapes';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';

/**
 * The order here is the order on the rail. `as const` keeps ids and routes as exact strings, from
 * which the types below are made, and `satisfies` checks each route against `Href` without
 * widening it.
 */
export const JOURNEY_OFFERINGS = [
  { id: 'rupo', title: 'Rupo', hi: 'रूपो', route: '/explore-rupo' },
  { id: 'reading', title: 'Read & speak', hi: 'पढ़ें और बोलें', route: '/read-speak' },
  { id: 'stories', title: 'Stories', hi: 'कहानियाँ', route: '/(tabs)/stories' },
  { id: 'week', title: 'This week', hi: 'इस सप्ताह', route: '/this-week' },
] as const satisfies readonly { id: string; title: string; hi: string; route: Href }[];

/**
 * Derived from the list, so a new entry there widens the accepted ids and routes by itself.
 */
type Offering = (typeof JOURNEY_OFFERINGS)[number];

/**
 * A piece of SVG without its outer tag, shared by two drawings. Later shapes are painted over
 * earlier ones, so the blue pages must follow the cover, and the line down the middle comes last.
 */
const openBook =
  path('M1.5 10C7 9 12 9 16 13C20 9 25 9 30.5 10V27.5C25 26.5 20 26.5 16 30C12 26.5 7 26.5 1.5 27.5Z', C.accent) + path('M16 11C12 7 7 7 3 8V25C7 24 12 24 16 28C20 24 25 24 29 25V8C25 7 20 7 16 11Z', C.blue) + line('M16 11V27', C.accent, 1.6);

/**
 * Coordinates fit the 32 by 32 view box that OfferingIcon puts around them. The type asks for a
 * drawing for every id but “rupo”, which has a picture instead, so an offering added without one
 * doesn't compile. Reading and stories lay their own sign over the open book.
 */
const drawings: Readonly<Record<Exclude<Offering['id'], 'rupo'>, string>> = {
  week:
    box(4, 7, 24, 21, 5, C.blue) + path('M4 14V12C4 9 6 7 9 7H23C26 7 28 9 28 12V14Z', C.accent) + line('M11 4V9M21 4V9', C.yellow, 2.6) +
    dot(10, 18.5, 1.7, C.accent) + dot(16, 18.5, 1.7, C.accent) + dot(10, 24, 1.7, C.accent) + line('M17.5 23L20 25.5L24.5 20', C.accent, 2),
  reading: openBook + path('M17 3H27C29 3 30 4 30 6V10C30 12 29 13 27 13H22L19 16V13H17C15 13 14 12 14 10V6C14 4 15 3 17 3Z', C.yellow) + dot(19.5, 8, 1.4, C.accent) + dot(24.5, 8, 1.4, C.accent),
  stories: openBook + path('M22 1C22.6 5 24 6.4 28 7C24 7.6 22.6 9 22 13C21.4 9 20 7.6 16 7C20 6.4 21.4 5 22 1Z', C.yellow),
};

/**
 * The test for “rupo” must come first: it also narrows the type of `id`, without which
 * `drawings[id]` wouldn't compile. Picture and drawing both fill the same square of `size`.
 */
export const OfferingIcon = ({ id, size = 30 }: { id: Offering['id']; size?: number }) => (
  <View aria-hidden style={{ width: size, height: size }}>
    {id === 'rupo' ? (
      <Image source={companionById('rupo').image} resizeMode="contain" fadeDuration={0} style={styles.companion} />
    ) : (
      <SvgXml xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${drawings[id]}</svg>`} width={size} height={size} />
    )}
  </View>
);

interface OfferingRailProps {
  /**
   * Called with the route of the pressed offering. The rail doesn't navigate by itself.
   */
  onChoose: (route: Offering['route']) => void;
  /**
   * Sets the width of the rail: 88 when true, which is the default, and the full width otherwise.
   */
  vertical?: boolean;
}

/** The other places that the journey leads to. */
export function OfferingRail({ onChoose, vertical = true }: OfferingRailProps) {
  // Needed here only for the label of the whole rail. The titles are handed on as they stand in
  // the list.
  const { t } = useAppLanguage();
  return (
    <View aria-label={t('Choose an activity')} style={[styles.rail, { width: vertical ? 88 : '100%' }]}>
      {JOURNEY_OFFERINGS.map(({ id, title, route }) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          accessibilityLabel={title}
          onPress={() => onChoose(route)}
          style={({ pressed }) => [styles.offering, pressed && styles.pressed]}
        >
          <OfferingIcon id={id} />
          <AppText style={styles.title}>{title}</AppText>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * `companion` fills the square that OfferingIcon sets up, so its size comes from there and not
 * from the rail.
 */
const styles = StyleSheet.create({
  rail: { gap: 10 },
  offering: { minHeight: 76, borderRadius: 20, alignItems: 'center', justifyContent: 'center', gap: 5, padding: 8, backgroundColor: C.paper },
  pressed: { opacity: 0.7 },
  companion: { width: '100%', height: '100%' },
  title: { fontFamily: F.strong, fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
