/*
 * Draws the water over the plant for one moment of the model's time. It keeps no state: the caller
 * moves the water by passing a new elapsed time, and waterPoint turns that into places in the same
 * 360 by 360 space as the picture.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { inks } from '../../../pictures/palette';
import { PLANT_MODEL_MS, waterPoint } from './waterPath';

/** The drops follow one another. */
const drops = [
  { behind: 900, radius: 4, opacity: 0.6 },
  { behind: 450, radius: 4, opacity: 0.8 },
  { behind: 0, radius: 6, opacity: 1 },
];

/** What stays of the water's way where nothing may move. */
const arrows = [
  { from: 4_000, way: 'M102 292L120 292L150 266L175 237', head: 'M162 240L175 237L174 250' },
  { from: 8_000, way: 'M180 225V116', head: 'M171 126L180 116L189 126' },
  { from: 11_999, way: 'M185 113L240 118', head: 'M231 108L240 118L229 126' },
];

/**
 * An SVG path is filled with black unless told otherwise, hence no fill.
 */
const round = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const Water = ({ elapsed, still }: { elapsed: number; still: boolean }) => (
  <Svg viewBox="0 0 360 360" width="100%" height="100%" style={StyleSheet.absoluteFill}>
    {still &&
      arrows
        .filter(({ from }) => elapsed >= from)
        .flatMap(({ from, way, head }) => [
          <Path key={`${from} edge`} d={way + head} {...round} stroke={inks.cream[0]} strokeWidth={9} />,
          <Path key={from} d={way + head} {...round} stroke={inks.sky[3]} strokeWidth={5} />,
        ])}
    {elapsed > 0 &&
      elapsed < PLANT_MODEL_MS &&
      drops.flatMap(({ behind, radius, opacity }) => {
        // At 300 ms the two followers get -600 and -150, which waterPoint holds at the start, so
        // they wait there until their turn.
        const { x, y } = waterPoint(elapsed - behind);
        return [
          <Circle key={behind} cx={x} cy={y} r={radius} fill="#3C9BD8" opacity={opacity} />,
          <Circle key={`${behind} light`} cx={x - radius * 0.3} cy={y - radius * 0.35} r={radius * 0.38} fill={inks.sky[0]} opacity={opacity} />,
        ];
      })}
  </Svg>
);
