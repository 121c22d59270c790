/*
 * Draws a sheet of paper on a table, either while it is being folded or opened again with its
 * crease. The drawing is an SVG string put together from layers: table, sheet, then one of four
 * ready pictures chosen by `lying` and `opened`. Later layers cover earlier ones, so the order of
 * joining matters. The sheet can't be touched itself.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { inks } from '../../pictures/palette';
import { box, line, oval, path } from '../../pictures/shapes';
import { useFlat } from '../../ui/useFlat';

interface FoldedSheetProps {
  /** Folded from top to bottom, so that the crease lies. */
  lying: boolean;
  opened: boolean;
  hi: boolean;
}

/**
 * Cuts the same amount from both sides, so the middle stays at 180: with 60 the table runs from 60
 * to 300, which still holds the sheet from 80 to 280.
 */
const tableFrom = (left: number) => box(left, 0, 360 - 2 * left, 270, 26, inks.peach[0]) + oval(180, 250, 122, 9, '#2E2A3B', 'opacity=".1"');
/**
 * The tinted copy lies 4 to the right and 5 down and is painted first, so it shows as an edge
 * beneath the white sheet.
 */
const sheet = box(84, 25, 200, 220, 5, inks.cream[3]) + box(80, 20, 200, 220, 5, '#FFFFFF');

/** Half of it lies in another light; the crease is a valley with a bright edge. */
const crease = (half: string, way: string, edge: string) => path(half, inks.sky[0], 'opacity=".55"') + line(way, inks.sky[3], 5) + line(edge, '#FFFFFF', 2);

/** One half turns over onto the other. */
const fold = (half: string, way: string, head: string) =>
  path(half, inks.sky[1]) + line(way, inks.cream[0], 17) + line(way, inks.peach[2], 9) + path(head, inks.peach[2], `stroke="${inks.peach[2]}" stroke-width="6" stroke-linejoin="round"`);

/**
 * Built once for all renders. The halves repeat the sheet's measures: it spans 80 to 280 and 20 to
 * 240, so the crease is at x 180 or y 130. Whoever moves the sheet has to move these paths too.
 */
const pictures = {
  standing: {
    closed: fold('M180 20H275Q280 20 280 25V235Q280 240 275 240H180Z', 'M110 125H222', 'M220 106L245 125L220 144Z'),
    opened: crease('M180 20H275Q280 20 280 25V235Q280 240 275 240H180Z', 'M180 22V238', 'M183.5 22V238'),
  },
  lying: {
    closed: fold('M80 130H280V235Q280 240 275 240H85Q80 240 80 235Z', 'M180 50V167', 'M161 165L180 190L199 165Z'),
    opened: crease('M80 130H280V235Q280 240 275 240H85Q80 240 80 235Z', 'M82 130H278', 'M82 133.5H278'),
  },
};

export function FoldedSheet({ lying, opened, hi }: FoldedSheetProps) {
  const { height } = useWindowDimensions();
  // Less of the table, so that the sheet stays large beside its buttons.
  const left = useFlat() ? 60 : 0;
  const label = opened ? (hi ? 'खुला कागज़, बीच में मोड़ की रेखा' : 'An open sheet with a crease') : hi ? 'कागज़ मोड़ा जा रहा है' : 'A sheet that is being folded';
  const art = pictures[lying ? 'lying' : 'standing'][opened ? 'opened' : 'closed'];
  // At most 270 high, and 120 less than the window on low screens: a window of 360 gives 240. The
  // label speaks for the whole drawing.
  return (
    <View accessible role="img" aria-label={label} pointerEvents="none" style={[styles.sheet, { height: Math.min(270, height - 120) }]}>
      <SvgXml xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} 0 ${360 - 2 * left} 270">${tableFrom(left)}${sheet}${art}</svg>`} width="100%" height="100%" />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { width: '100%' } });
