/*
 * Lays dashed boxes that can be pressed over a plant picture, one for each part. Their places are
 * per cents of the parent, so they fit the picture at any size as long as the parent has the
 * picture's bounds. A press hands the part's key to onPart, whatever the language, and does
 * nothing without a handler.
 */
import { StyleSheet } from 'react-native';
import { Pressable } from '../../../ui/Pressable';
import { C } from '../../../ui/theme';

export type PlantPart = 'roots' | 'stem' | 'leaves';

/** In per cent of the picture. */
type Place = readonly [left: number, top: number, width: number, height: number];

/**
 * The key is also the English label, so renaming one changes what a screen reader says as well as
 * what onPart receives.
 */
const names: readonly (readonly [PlantPart, string])[] = [
  ['roots', 'जड़ें'],
  ['stem', 'तना'],
  ['leaves', 'पत्तियाँ'],
];

interface PlantPartsProps {
  places: Readonly<Record<PlantPart, Place>>;
  language: string;
  onPart?: (part: PlantPart) => void;
}

/** The parts of a plant that a finger can point at. */
export const PlantParts = ({ places, language, onPart }: PlantPartsProps) =>
  names.map(([part, hindi]) => {
    const [left, top, width, height] = places[part];
    return (
      <Pressable
        key={part}
        accessibilityRole="button"
        accessibilityLabel={language === 'hi' ? hindi : part}
        onPress={() => onPart?.(part)}
        style={({ pressed }) => [styles.part, pressed && styles.pressed, { left: `${left}%`, top: `${top}%`, width: `${width}%`, height: `${height}%` }]}
      />
    );
  });

const styles = StyleSheet.create({
  part: { position: 'absolute', borderWidth: 2.5, borderStyle: 'dashed', borderRadius: 14, borderColor: C.paper },
  pressed: { borderColor: C.accent, backgroundColor: 'rgba(255, 255, 255, 0.35)' },
});
