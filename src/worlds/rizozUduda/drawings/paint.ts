/** The paints and woods of the toy box. Light falls from the upper left. */
import { ink } from '../../../pictures/palette';

/**
 * Three tones of one colour: light for glints and rims, face for the front, and side for the
 * darker layer that is painted beneath it and shows as an edge.
 */
export interface Paint {
  light: string;
  face: string;
  side: string;
}

export const coral: Paint = { light: '#F58B73', face: '#E4533F', side: '#AC3329' };
export const saffron: Paint = { light: '#FCD078', face: '#F2A838', side: '#BF741C' };
export const teal: Paint = { light: '#7CC8BA', face: '#3F9F92', side: '#256B62' };
export const blue: Paint = { light: '#86BDEB', face: '#3F83C9', side: '#245793' };
export const lilac: Paint = { light: '#CBB3EC', face: '#9C79D2', side: '#684A9B' };
/**
 * Not among the paints below, so paintAt never returns it.
 */
export const leaf: Paint = { light: '#A6D07C', face: '#6CA850', side: '#437636' };

/** In this order beads are threaded and carriages painted. */
export const paints = [coral, saffron, teal, blue, lilac] as const;
/**
 * Any whole number finds a paint. In JavaScript -1 % 5 is -1, so the length is added and the
 * remainder taken again: -1 gives 4, lilac, and 7 gives 2, teal.
 */
export const paintAt = (place: number) => paints[((place % paints.length) + paints.length) % paints.length]!;

/** Defined once in the page, for all drawings. */
export const fills = { wood: 'url(#wood)', hollow: 'url(#hollow)', glass: 'url(#glass)', gold: 'url(#gold)', shade: 'url(#shade)' } as const;
export const woodSide = '#A8713D';
export const woodDeep = '#7F5029';
/**
 * The plain colour for marks that bring their own opacity; the soft shade gradient is mixed from
 * it too.
 */
export const shadowInk = '#5B3A1E';

const stops = (...parts: readonly (readonly [offset: number, colour: string, opacity?: number])[]) =>
  parts.map(([offset, colour, opacity = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`).join('');

/**
 * The ids must match those in fills, or shapes that use them lose their paint. Wood is measured in
 * drawing units and reflected, so its grain keeps one size on long and short boards and goes on
 * past the first 23 units. The other gradients stretch to the box of each shape.
 */
export const definitions =
  // Rings of a tree, cut lengthwise.
  `<linearGradient id="wood" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="5" y2="23" spreadMethod="reflect">${stops([0, '#F1CB93'], [0.3, '#EBC084'], [0.36, '#DDAA69'], [0.42, '#EBBF83'], [0.74, '#E6B777'], [0.8, '#D9A562'], [0.86, '#E9BC7E'], [1, '#EFC88F'])}</linearGradient>` +
  `<linearGradient id="hollow" x1="0" y1="0" x2="0.5" y2="1">${stops([0, '#8A5A30'], [0.5, '#B98450'], [1, '#CC9A62'])}</linearGradient>` +
  `<linearGradient id="glass" x1="0" y1="0" x2="1" y2="0">${stops([0, '#FFFFFF', 0.85], [0.25, '#E8F5FA', 0.5], [1, '#B9DCEA', 0.7])}</linearGradient>` +
  `<radialGradient id="gold" cx=".36" cy=".3" r=".85">${stops([0, '#FFEBA6'], [0.45, '#F8C84E'], [1, '#D9942A'])}</radialGradient>` +
  `<radialGradient id="shade">${stops([0, shadowInk, 0.34], [0.6, shadowInk, 0.2], [1, shadowInk, 0])}</radialGradient>`;

/** Numbers and signs, centred where they stand. */
export const letters = (text: string | number, x: number, y: number, size: number, colour: string = ink) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${colour}" dy=".36em" text-anchor="middle" font-weight="800" font-family="Jakarta,system-ui,sans-serif">${text}</text>`;
