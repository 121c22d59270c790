/*
 * Draws one line of ink as absolutely placed SVG sheets over the paper. A growing line comes from
 * growingLine in pieces, a finished one from wholeLine as a single piece. For each piece inkSheet
 * gives a path and a box in paper units, and the box becomes percentages so that the ink scales
 * with the paper.
 */
import { StyleSheet, View, type DimensionValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { InkLine } from './drawing';
import { growingLine, inkSheet, inkWidth, wholeLine, type InkPiece } from './inkLine';
import { paperBox } from './paper';

/**
 * A length of 75 in a whole of 300 gives 25%.
 */
const share = (length: number, whole: number) => `${(length / whole) * 100}%` as DimensionValue;

/** A phone draws an SVG anew as a whole, so each piece has one of its own, no larger than it needs. */
function InkSheet({ color, points, begun, goesOn }: InkPiece & { color: string }) {
  const { path, left, top, width, height } = inkSheet({ points, begun, goesOn });
  const place = {
    left: share(left, paperBox.width),
    top: share(top, paperBox.height),
    width: share(width, paperBox.width),
    height: share(height, paperBox.height),
  };
  return (
    <View style={[styles.sheet, place]}>
      <Svg width="100%" height="100%" viewBox={`${left} ${top} ${width} ${height}`} preserveAspectRatio="none">
        <Path d={path} stroke={color} strokeWidth={inkWidth} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      </Svg>
    </View>
  );
}

export function Ink({ path, color, growing }: InkLine) {
  const pieces = growing ? growingLine(path) : [wholeLine(path)];
  // Keyed by place, so a piece that keeps its place keeps its sheet while the line grows.
  return pieces.map((piece, place) => <InkSheet key={place} color={color} {...piece} />);
}

const styles = StyleSheet.create({ sheet: { position: 'absolute' } });
