import { useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { SheetWindow } from './SheetWindow';

interface AtlasPictureProps {
  source: ImageSourcePropType;
  /** Counted row by row. */
  index: number;
  columns?: number;
  rows?: number;
  /** Without one the picture is not announced. */
  label?: string;
  /** How much of the cell is cut away at every edge, so that no neighbour peeps in. */
  inset?: number;
}

/** One cell of an atlas, as a square as wide as its place. */
export function AtlasPicture({ source, index, columns = 4, rows = 2, label, inset = 0.007 }: AtlasPictureProps) {
  const [width, setWidth] = useState(280);
  const side = width / (1 - 2 * inset);
  return (
    <View
      {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
      style={styles.frame}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0 && Math.abs(layout.width - width) > 0.5) setWidth(layout.width);
      }}
    >
      <SheetWindow
        sheet={source}
        width={side * columns}
        height={side * rows}
        left={((index % columns) + inset) * side}
        top={(Math.floor(index / columns) + inset) * side}
        window={{ width, height: width }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { width: '100%', aspectRatio: 1, overflow: 'hidden' } });
