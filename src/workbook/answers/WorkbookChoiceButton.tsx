import { StyleSheet, View } from 'react-native';
import type { WorkbookChoice } from '../../content/workbook/interaction';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C, F, s } from '../../ui/theme';
import { useFlat } from '../../ui/useFlat';
import { WorkbookObjectPicture } from '../pictures/WorkbookObjectPicture';

interface WorkbookChoiceButtonProps {
  choice: WorkbookChoice;
  hi: boolean;
  selected: boolean;
  /** Its place in an order, from 1. */
  place?: number;
  /** Two of them fill a row. */
  half?: boolean;
  onPress: () => void;
  disabled: boolean;
}

/** A card with an answer: a picture, or so many of them that they can be counted. */
export function WorkbookChoiceButton({ choice, hi, selected, place, half, onPress, disabled }: WorkbookChoiceButtonProps) {
  const { object, quantity = 1, color } = choice;
  const label = hi ? choice.hi : choice.en;
  const counted = choice.quantity !== undefined;
  const flat = useFlat();
  // Held sideways, a phone shows two rows of them only when they are small.
  const [many, few] = flat && counted ? [36, 46] : [52, 76];
  const countIt = hi ? 'यह चित्र चुनो' : 'Choose this picture';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-selected={selected}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.card, object && styles.pictured, half && styles.half, counted && styles.counted, selected && styles.selected, pressed && styles.pressed, disabled && styles.resting]}
    >
      {object && (
        <View pointerEvents="none" aria-hidden style={[styles.pictures, counted && styles.close, quantity === 4 && !flat && styles.fourSquare, disabled && styles.dim]}>
          {Array.from({ length: quantity }, (_, index) => (
            <WorkbookObjectPicture key={index} kind={object} size={quantity > 2 ? many : few} color={color} />
          ))}
        </View>
      )}
      <AppText translate={false} style={[styles.label, counted && styles.small, disabled && styles.dim]}>
        {counted ? countIt : label}
      </AppText>
      {place !== undefined && (
        <View style={styles.place}>
          <AppText translate={false} style={styles.number}>
            {place}
          </AppText>
        </View>
      )}
    </Pressable>
  );
}

const green = '#3F9B63';

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minWidth: 110,
    maxWidth: '100%',
    minHeight: 64,
    padding: 10,
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 2,
    borderBottomWidth: 6,
    borderColor: '#DCE6E4',
    backgroundColor: C.paper,
  },
  /** Two of them share the row of a small phone, however much they show. */
  pictured: { flexBasis: 130 },
  half: { flexBasis: '45%' },
  counted: { flexBasis: '45%', paddingHorizontal: 0, paddingVertical: 4, gap: 0 },
  selected: { borderColor: green, backgroundColor: '#E4F6E9' },
  pressed: { transform: [{ translateY: 3 }] },
  /** The pictures stay to be looked at while the question is heard. */
  resting: { borderColor: '#E8EFED', borderBottomWidth: 2, backgroundColor: '#F3F8F3' },
  dim: { opacity: 0.65 },
  pictures: { maxWidth: 240, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  /** Up to three stand in one row. */
  close: { gap: 0 },
  /** Two and two are seen at one glance. */
  fourSquare: { maxWidth: 120 },
  label: { ...s.body, fontFamily: F.strong, textAlign: 'center' },
  small: { fontSize: 14, lineHeight: 18 },
  place: { position: 'absolute', left: 8, top: 8, width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center', backgroundColor: green },
  number: { fontSize: 18, lineHeight: 24, fontFamily: F.display, color: C.paper },
});
