import { dot, line, oval, path } from '../../../src/pictures/shapes';

/**
 * What the world pictures share. A picture is 720 square; menus crop it to a circle and cover its lowest fifth,
 * openings crop it to a tall or a wide stage, so the subject lives between 110 and 610 across and 90 and 570 down.
 */
export const picture = (...layers: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="720" viewBox="0 0 720 720">${layers.join('')}</svg>`;

type Spot = readonly [x: number, y: number, radius: number];

export const dots = (spots: readonly Spot[], fill: string, more = '') => spots.map(([x, y, radius]) => dot(x, y, radius, fill, more)).join('');

export const at = (x: number, y: number, scale: number, turn: number, ...content: string[]) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content.join('')}</g>`;

/** One ink or paint from light to deep. */
export type Tones = readonly [string, string, string, string];

/** A filled outline whose shading and pattern stay inside it. Ids are unique within one picture. */
export const cut = (id: string, d: string, fill: string, ...inside: string[]) =>
  `<clipPath id="${id}"><path d="${d}"/></clipPath>${path(d, fill)}<g clip-path="url(#${id})">${inside.join('')}</g>`;

/** Copies turned about the origin: petals, feathers, spokes. */
export const fan = (count: number, from: number, to: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => {
    const turn = count === 1 ? from : from + ((to - from) * index) / (count - 1);
    return `<g transform="rotate(${turn.toFixed(2)})">${draw(index)}</g>`;
  }).join('');

export const sky = (top: string, bottom: string) =>
  `<linearGradient id="sky" x1="0" y1="0" x2="0.25" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient><rect width="720" height="720" fill="url(#sky)"/>`;

/** A soft light, brightest in its middle. */
export const glow = (id: string, x: number, y: number, radius: number, colour: string, strength = 0.8) =>
  `<radialGradient id="${id}"><stop offset="0" stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>${dot(x, y, radius, `url(#${id})`)}`;

export const cloud = (x: number, y: number, scale: number, fill: string, more = '') =>
  at(x, y, scale, 0, path('M-70 20a26 26 0 0 1 4-51a42 42 0 0 1 78-14a32 32 0 0 1 48 24a21 21 0 0 1 6 41Z', fill, more));

/** A fern or palm leaf that bends to one side as it grows. */
export const frond = (x: number, y: number, scale: number, turn: number, bend: number, fill: string) => {
  const leaflets = Array.from({ length: 11 }, (_, index) => {
    const t = (index + 1.4) / 12.4;
    const [px, py] = [bend * t * t, -(260 * t * (1 - t) + 220 * t * t)];
    const forward = (Math.atan2(-(260 * (1 - 2 * t) + 440 * t), 2 * bend * t) * 180) / Math.PI;
    const length = 26 + 62 * Math.sin(Math.PI * (0.2 + 0.74 * t));
    const blade = `M0 0Q${length * 0.4} ${-15} ${length} 0Q${length * 0.4} 11 0 0Z`;
    return [-56, 56]
      .map((side) => `<path d="${blade}" transform="translate(${px.toFixed(1)} ${py.toFixed(1)}) rotate(${(forward + side).toFixed(1)})"/>`)
      .join('');
  }).join('');
  return at(x, y, scale, turn, `<g fill="${fill}">${leaflets}</g>`, line(`M0 0Q0 -130 ${bend} -224`, fill, 7));
};

/** Water to the bottom edge, its top a row of round swells. */
export const water = (y: number, swell: number, height: number, shift: number, fill: string) => {
  let d = `M${-shift} ${y}`;
  for (let x = -shift; x < 720; x += swell) d += `q${swell / 4} ${-height} ${swell / 2} 0t${swell / 2} 0`;
  return path(`${d}V720H${-shift}Z`, fill);
};

export const stars = (spots: readonly Spot[], fill: string) =>
  spots.map(([x, y, size]) => at(x, y, size, 0, path('M0 -1Q.16 -.16 1 0Q.16 .16 0 1Q-.16 .16 -1 0Q-.16 -.16 0 -1Z', fill))).join('');

/** A face about 60 across, centred on the origin; hair is drawn behind and over it by the picture. */
export const face = (skin: string, cheek = '#D9694F') =>
  [
    dot(0, 0, 30, skin),
    oval(-11, 0, 3.6, 4.6, '#2E2A3B'),
    oval(11, 0, 3.6, 4.6, '#2E2A3B'),
    oval(-18, 10, 5.5, 4, cheek, 'opacity=".35"'),
    oval(18, 10, 5.5, 4, cheek, 'opacity=".35"'),
    path('M-8 10Q0 21 8 10Z', '#fff'),
  ].join('');
