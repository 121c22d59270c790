/** Line drawings on a square of 24 units, in the colour of the text around them. A thicker line has its width beside it. */
type Lines = string | readonly [path: string, width: number];

/**
 * A circle of radius 8.5 around the middle, made of two half arcs, since a single arc can't end
 * where it began.
 */
const disc = 'M3.5 12a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0-17 0';
const speaker = 'M4 9.5v5h3.5l4.5 4v-13l-4.5 4Z';

/**
 * The paths are stroked, not filled, so an area shows as its outline. A stretch of `h.01` is a
 * dot: the line is nearly without length, and its round ends make a spot as wide as the stroke.
 * `satisfies` checks each entry but keeps the exact keys, from which `IconName` is made.
 */
export const ICON_PATHS = {
  home: ['M3.5 11.5 12 4.5l8.5 7M6 10v9.5h12V10M10 19.5v-5h4v5'],
  back: ['M9 4.5 4.5 9 9 13.5M4.5 9h9a5.5 5.5 0 0 1 0 11H10'],
  sound: [speaker, 'M15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a7.8 7.8 0 0 1 0 11'],
  mute: [speaker, 'M16 9.5l5 5M21 9.5l-5 5'],
  plus: [['M12 5v14M5 12h14', 2.6]],
  minus: [['M5 12h14', 2.6]],
  fit: ['M4 9V4h5M15 4h5v5M20 15v5h-5M9 20H4v-5'],
  pause: [['M9 6v12M15 6v12', 3]],
  play: ['M8 5.5v13l10.5-6.5Z'],
  belt: ['M9.6 12a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0-4.8 0', ['M12 3.8h.01M17.8 6.2h.01M20.2 12h.01M17.8 17.8h.01M12 20.2h.01M6.2 17.8h.01M3.8 12h.01M6.2 6.2h.01', 2.6]],
  crater: ['M3.5 9a8.5 3 0 1 0 17 0a8.5 3 0 1 0-17 0M3.5 9c.8 6 4.3 9.5 8.5 9.5s7.7-3.5 8.5-9.5'],
  cliff: ['M3.5 19.5V5.5h6V11h5.5v4.5h5.5v4Z'],
  ice: ['M12 3.5v17M4.6 7.75l14.8 8.5M4.6 16.25l14.8-8.5M9.7 4.8 12 7l2.3-2.2M9.7 19.2 12 17l2.3 2.2M4 10.9l3.1-.8-.9-3M20 13.1l-3.1.8.9 3M4 13.1l3.1.8-.9 3M20 10.9l-3.1-.8.9-3'],
  volcano: ['M3.5 20 9 11h6l5.5 9ZM10 8c-1.2-1.6 1-2.6 0-4.4M14 8c-1.2-1.6 1-2.6 0-4.4'],
  mountain: ['M10.8 19H2.5L9 7l4 7M10.8 19 16 10.5l5.5 8.5Z'],
  cloud: ['M7 18.5a4 4 0 0 1-.4-8 5.6 5.6 0 0 1 10.7-1.2 4.6 4.6 0 0 1 .2 9.2Z'],
  wave: ['M3 9.5c2-3 4-3 6 0s4 3 6 0 4-3 6 0M3 16c2-3 4-3 6 0s4 3 6 0 4-3 6 0'],
  dune: ['M2.5 19.5c3.5-7.5 7-7.5 10.5-3 2.5-3 5.5-2.5 8.5 3ZM14.5 6.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0'],
  canyon: ['M2.5 6h5l1.2 5 1.3 1.8v6.7h4v-6.7l1.3-1.8 1.2-5h5M2.5 11h2.5M19 11h2.5M2.5 15.5h4M17.5 15.5h4'],
  storm: ['M12.2 12.4c-.3-1.7 2.5-1.9 3.1.1.7 2.5-1.8 4.6-4.4 4.2-3.3-.5-4.9-3.6-4.3-6.5.8-3.5 4.2-5.4 7.5-4.7 3.9.8 6.1 4.2 5.7 7.9'],
  stripes: [disc, 'M5 8.2h14M3.5 12h17M5 15.8h14'],
  aurora: ['M3.5 9c1.5-4.5 4-5.5 5.5-2.5s3.5 2.5 4.5-.5 4.5-4 7 .5M3.5 9v5M7 5.5v7M10.5 8.3v6.2M14 5.5v7.5M17.5 4.2v7M20.5 6.5v7M3 19.5h18'],
  ring: ['M6.7 12a5.3 5.3 0 1 0 10.6 0a5.3 5.3 0 1 0-10.6 0M5.8 11.3A10.6 3.0 -18 0 0 1.9 15.3A10.6 3.0 -18 0 0 22.1 8.7A10.6 3.0 -18 0 0 16.6 7.8'],
  hexagon: ['M12 3.5l7.4 4.25v8.5L12 20.5l-7.4-4.25v-8.5Z', ['M12 12h.01', 3]],
  diamond: ['M7 4.5h10l4 5L12 20 3 9.5ZM3 9.5h18M8.5 9.5 12 20l3.5-10.5'],
  haze: ['M4 7.5h11M8 12h12M4 16.5h12'],
  sun: ['M8 12a4 4 0 1 0 8 0a4 4 0 1 0-8 0M12 2.8v2M12 19.2v2M2.8 12h2M19.2 12h2M5.5 5.5l1.4 1.4M17.1 17.1l1.4 1.4M5.5 18.5l1.4-1.4M17.1 6.9l1.4-1.4'],
  wind: ['M3 9h10.5a2.8 2.8 0 1 0-2.5-4.1M3 13h15a2.7 2.7 0 1 1-2.4 3.9M3 17h7a2.1 2.1 0 1 1-1.8 3.2'],
  spot: [disc, 'M8 13.5a4 2.5 0 1 0 8 0a4 2.5 0 1 0-8 0M8 8.2h5'],
  sparkle: ['M10.5 3.5c.8 5.2 2.3 6.7 7.5 7.5-5.2.8-6.7 2.3-7.5 7.5-.8-5.2-2.3-6.7-7.5-7.5 5.2-.8 6.7-2.3 7.5-7.5ZM18.5 16v5M16 18.5h5'],
  metal: ['M5 4.5V12a7 7 0 0 0 14 0V4.5h-4.5V12a2.5 2.5 0 0 1-5 0V4.5ZM5 8.5h4.5M14.5 8.5H19'],
} as const satisfies Record<string, readonly Lines[]>;

export type IconName = keyof typeof ICON_PATHS;

/**
 * Builds the icon as SVG text. Any string may be asked for: an unknown name gives a drawing
 * without lines. `Object.hasOwn` keeps names that every object inherits, such as `toString`, from
 * being taken for icons.
 */
export function icon(name: string, extra = '') {
  const lines: readonly Lines[] = Object.hasOwn(ICON_PATHS, name) ? ICON_PATHS[name as IconName] : [];
  // A width beside the path overrides the 1.9 that the other lines inherit from the `svg` element.
  const paths = lines.map((line) => (typeof line === 'string' ? `<path d="${line}"/>` : `<path d="${line[0]}" stroke-width="${line[1]}"/>`));
  // `extra` takes finished attributes, such as width and height. The namespace is needed when the
  // text is loaded as an image by itself, as `drawIcon` does. There it also replaces
  // `currentColor` with its ink, and only the first occurrence, so the colour should be named just
  // once here.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.9" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true" ${extra}>${paths.join('')}</svg>`;
}
