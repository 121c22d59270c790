/*
 * Lets the child choose a point on a line from zero to one. A point's place in `points` decides
 * its name and number, while its `id` is what gets compared with `chosen` and reported. The line
 * is one rule laid behind a row of equally wide buttons.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkbookChoice } from '../../content/workbook/interaction';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';

interface NumberLineProps {
  /**
   * In order from zero to one, five of them: the end is recognised by place 4.
   */
  points: readonly WorkbookChoice[];
  chosen?: string;
  onChoose: (id: string) => void;
  hi: boolean;
  disabled: boolean;
}

/** The last point is one. */
const one = 4;

/**
 * Read aloud for each button. Points between the ends carry no number on screen, so place 2 is
 * told apart as "Point 2" without giving away its value.
 */
const nameOf = (place: number, hi: boolean) => {
  if (place === 0) return hi ? 'सिरा शून्य' : 'Endpoint zero';
  if (place === one) return hi ? 'सिरा एक' : 'Endpoint one';
  return `${hi ? 'बिंदु' : 'Point'} ${place}`;
};

/** From zero to one, in equal steps. */
export const NumberLine = ({ points, chosen, onChoose, hi, disabled }: NumberLineProps) => (
  <View style={styles.strip}>
    <View style={styles.rule} />
    <View style={styles.points}>
      {points.map(({ id }, place) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          accessibilityLabel={nameOf(place, hi)}
          aria-selected={id === chosen}
          disabled={disabled}
          onPress={() => onChoose(id)}
          style={styles.point}
        >
          <View style={styles.mark}>
            <View style={id === chosen ? styles.disc : styles.tick} />
          </View>
          <AppText translate={false} style={styles.number}>
            {place === 0 ? '0' : place === one ? '1' : ''}
          </AppText>
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * The rule starts 20 in, half a point's width, so it runs from the middle of the first point to
 * that of the last. On a strip of 340 the middles lie 75 apart. A mark is 63 high, so its centre
 * at 31.5 meets that of the rule, 30 plus half of 3. The negative margin pulls the number up to
 * 47, and with its 22 it fits into 70.
 */
const styles = StyleSheet.create({
  strip: { height: 90, borderRadius: 20, backgroundColor: C.paper },
  rule: { position: 'absolute', top: 30, left: 20, right: 20, height: 3, borderRadius: 2, backgroundColor: C.ink },
  points: { flexDirection: 'row', justifyContent: 'space-between' },
  point: { width: 40, height: 70, alignItems: 'center' },
  /** Centred on the rule. */
  mark: { height: 63, justifyContent: 'center', marginBottom: -16 },
  tick: { width: 4, height: 20, borderRadius: 2, backgroundColor: C.ink },
  disc: { width: 22, height: 22, borderRadius: 11, backgroundColor: C.accent },
  number: { fontSize: 17, lineHeight: 22, fontFamily: F.strong },
});
