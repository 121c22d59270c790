import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useTallest } from '../../drawing/useTallest';
import { plantSvgs } from './plantSvg';

interface PlantSquareProps {
  plant: keyof typeof plantSvgs;
  /** What a screen reader says of the picture. */
  label: string;
  /** Belongs to the picture and takes no touches. */
  water?: ReactNode;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A plant in its soil. */
export function PlantSquare({ plant, label, water, children }: PlantSquareProps) {
  const tallest = useTallest();
  return (
    <View style={[styles.square, { maxWidth: Math.min(360, tallest) }]}>
      <View accessible role="img" aria-label={label} pointerEvents="none" style={StyleSheet.absoluteFill}>
        <SvgXml xml={plantSvgs[plant]} width="100%" height="100%" />
        {water}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ square: { width: '100%', aspectRatio: 1, alignSelf: 'center' } });
