/*
 * Turns an animal's name into SVG markup at a given place and scale. The drawings are plain
 * strings around the origin, put together once when the module loads; `animalAt` then only looks
 * one up and wraps it in two groups. Within a drawing, later shapes paint over earlier ones, so
 * the order of the pieces is part of the picture. `elephant` is exported as well, so that the same
 * shape can be drawn in other colours.
 */
import { things } from '../nursery/things';
import { PICTURE_PALETTE } from '../palette';
import { escapeText, placedAt, round } from '../svgText';

const { ink, green, yellow, rose, blue } = PICTURE_PALETTE;

/**
 * Keeps two decimals, so thirds stay short in the markup: 49 - 5 / 3 becomes 47.33.
 */
const tidy = (value: number) => Math.round(value * 100) / 100;
/**
 * The white glint has a third of the eye's radius and sits a third of it up and to the left. Its
 * far edge reaches about .8 of the radius, so it stays inside the dark circle at any size. Both
 * eyes of a face get it on the same side, not mirrored.
 */
const eye = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${ink}"/><circle cx="${tidy(x - r / 3)}" cy="${tidy(y - r / 3)}" r="${tidy(r / 3)}" fill="#ffffff"/>`;

/**
 * Takes the three colours by position, and each goes straight into an attribute, so it must be a
 * valid SVG paint. `shade` draws the far legs, `body` the near ones, and `ear` the inner ear and
 * the toes.
 */
export function elephant([body, shade, ear]: readonly [body: string, shade: string, ear: string]) {
  // Legs come before the body, which hides their tops, and the head comes after the trunk to cover
  // its root. The trunk is one path stroked twice, 21 wide in `shade` and then 16 wide in `body`,
  // which leaves a rim of 2.5 on each side.
  return (
    `<path d="M-56 -6C-64 2 -66 10 -64 20" fill="none" stroke="${shade}" stroke-width="6"/><path d="M-38 16V58M10 20V58" stroke="${shade}" stroke-width="21"/><path d="M-18 20V60M30 16V60" stroke="${body}" stroke-width="21"/>` +
    `<path d="M-58 4C-58 -26 -34 -42 -6 -42C26 -42 44 -22 44 6C44 26 34 36 20 36H-34C-50 36 -58 24 -58 4Z" fill="${body}"/><path d="M-56 14C-30 34 10 36 42 18C39 30 31 36 20 36H-34C-46 36 -54 28 -56 14Z" fill="${shade}" opacity=".6"/>` +
    `<path d="M48 -22C64 -14 56 10 56 24C56 34 62 37 67 31" fill="none" stroke="${shade}" stroke-width="21"/><path d="M48 -22C64 -14 56 10 56 24C56 34 62 37 67 31" fill="none" stroke="${body}" stroke-width="16"/>` +
    `<circle cx="36" cy="-28" r="28" fill="${body}"/><path d="M22 -52C40 -52 42 -16 28 -4C12 4 -6 -10 -6 -28C-6 -44 8 -54 22 -52Z" fill="${shade}"/><path d="M20 -47C34 -47 35 -18 25 -9C12 -3 -1 -14 -1 -28C-1 -41 10 -48 20 -47Z" fill="${ear}"/>` +
    `${eye(49, -32, 5)}<path d="M50 -6C56 -2 56 4 50 8" fill="none" stroke="#fff6e2" stroke-width="7"/><path d="M-26 62h14M22 62h14" stroke="${ear}" stroke-width="5"/>`
  );
}

/** From the body over the knee to the ground; the three far ones first. */
const legs = [
  [-4, -8, -20, '#6f4330'], [4, 16, 20, '#6f4330'], [12, 42, 58, '#6f4330'],
  [-6, -24, -40, '#8f5a41'], [2, 0, 0, '#8f5a41'], [10, 30, 40, '#8f5a41'],
] as const;

/**
 * The template strings run at load, so `eye` and `legs` must be initialised above this table. A
 * row of `legs` becomes a bent line: [-4, -8, -20] gives M-4 4L-8 20L-20 52. The cat reuses
 * `things.cat` from its 100-unit frame: at .84 the middle, 50, becomes 42, and the shift of -42
 * puts it on x = 0.
 */
const animals: Readonly<Record<string, string>> = {
  bird:
    `<path d="M-40 6L-70 -12C-74 -14 -74 -20 -68 -20L-38 -18Z" fill="${rose}"/><path d="M-12 46V64M-20 64H-2M10 46V64M2 64H20" fill="none" stroke="#b9743c" stroke-width="5.5"/>` +
    `<path d="M46 -20C46 -46 28 -60 6 -58C-14 -56 -22 -40 -26 -24C-32 -10 -46 -14 -50 -2C-52 30 -26 52 6 50C34 48 46 18 46 -20Z" fill="${yellow}"/><path d="M45 -6C42 28 30 48 6 50C-8 51 -22 47 -32 39C-2 34 14 16 20 -6C28 0 38 0 45 -6Z" fill="#fff1cc"/>` +
    `<path d="M-42 -4C-22 -14 0 -10 10 4C2 30 -24 34 -42 20C-47 14 -47 2 -42 -4Z" fill="${rose}"/><path d="M-30 6C-18 2 -10 4 -4 8M-30 17C-22 15 -16 16 -12 18" fill="none" stroke="#f6cdbf" stroke-width="5"/>` +
    `<path d="M42 -36L61 -27C64 -25 64 -22 61 -21L43 -16Z" fill="${rose}"/><path d="M43 -25H63C64 -23 63 -21.5 61 -21L43 -16Z" fill="#c3715f"/>${eye(23, -30, 7.5)}<path d="M15 -43C20 -47 26 -47 31 -44" fill="none" stroke="${ink}" stroke-width="3.5"/>`,
  fish:
    `<g class="tm-motion-fin"><path d="M-30 0L-64 -30C-70 -34 -74 -28 -72 -22C-66 -6 -66 6 -72 22C-74 28 -70 34 -64 30Z" fill="${yellow}"/><path d="M-44 -5L-60 -17M-44 5L-60 17" stroke="#d99a3f" stroke-width="4"/></g>` +
    `<path d="M-14 -26C-8 -50 18 -54 32 -46C26 -38 24 -32 24 -24ZM-8 28C-6 44 8 52 20 50C18 42 18 36 20 28Z" fill="${yellow}"/>` +
    `<path d="M66 2C54 -32 10 -46 -22 -22C-32 -14 -38 -6 -40 0C-38 8 -32 16 -22 24C10 44 54 34 66 2Z" fill="${blue}"/><path d="M66 2C54 34 10 44 -22 24C-30 18.5 -35 12 -38 5.5C-8 22 34 22 66 2Z" fill="#e4f4f6"/>` +
    `<path d="M26 -27C16 -12 16 10 25 26" fill="none" stroke="#5b9db0" stroke-width="5"/><path d="M8 0C-6 -8 -18 0 -20 12C-8 16 4 12 8 0Z" fill="#5b9db0"/><path d="M-14 -17C-4 -25 6 -28 14 -28" fill="none" stroke="#c9e9ef" stroke-width="6"/>${eye(42, -7, 7)}<path d="M63 9C58 13 53 13 49 11" fill="none" stroke="${ink}" stroke-width="4"/>`,
  frog:
    '<path d="M-30 22C-62 4 -74 34 -52 48L-66 58H-30ZM30 22C62 4 74 34 52 48L66 58H30Z" fill="#4f9779" stroke="#4f9779" stroke-width="6"/>' +
    `<path d="M0 -34C36 -34 50 -12 46 18C43 46 26 56 0 56C-26 56 -43 46 -46 18C-50 -12 -36 -34 0 -34Z" fill="${green}"/><ellipse cy="34" rx="27" ry="21" fill="#e6f3cf"/><g fill="${green}"><circle cx="-18" cy="-36" r="18"/><circle cx="18" cy="-36" r="18"/></g>` +
    `<circle cx="-18" cy="-37" r="11.5" fill="#ffffff"/><circle cx="18" cy="-37" r="11.5" fill="#ffffff"/>${eye(-17, -36, 7)}${eye(17, -36, 7)}<path d="M-27 -6C-14 10 14 10 27 -6" fill="none" stroke="${ink}" stroke-width="5"/><g fill="${rose}" opacity=".7"><circle cx="-34" cy="-4" r="5.5"/><circle cx="34" cy="-4" r="5.5"/></g>` +
    '<path d="M-24 36V56M24 36V56" stroke="#61a789" stroke-width="13"/><path d="M-34 59H-15M15 59H34" stroke="#61a789" stroke-width="8"/>',
  snake: (() => {
    // One centre line serves three strokes, so the outline, skin and spots stay aligned when the
    // curve changes. Widths 28 and 21 leave a rim of 3.5 on each side, and the dashes repeat every
    // 18 units.
    const body = 'M-62 44C-34 66 38 62 38 30C38 2 -50 14 -50 -18C-50 -46 -4 -48 26 -33';
    // The head is painted after the body and the tongue, hiding the body's open end at (26, -33)
    // and the tongue's root.
    return (
      `<path d="${body}" fill="none" stroke="#4f9779" stroke-width="28"/><path d="${body}" fill="none" stroke="${green}" stroke-width="21"/><path d="${body}" fill="none" stroke="#e6f3cf" stroke-width="7" stroke-dasharray="1 17"/>` +
      `<path d="M58 -27H68L76 -34M68 -27L76 -20" fill="none" stroke="${rose}" stroke-width="4.5"/><path d="M14 -49C34 -57 60 -45 60 -29C60 -15 36 -11 18 -17C6 -23 4 -43 14 -49Z" fill="${green}" stroke="#4f9779" stroke-width="3.5"/>${eye(38, -37, 6)}<path d="M56 -25C50 -21 44 -21 39 -22" fill="none" stroke="${ink}" stroke-width="3.5"/>`
    );
  })(),
  ant:
    legs.map(([hip, knee, foot, tone]) => `<path data-leg="true" d="M${hip} 4L${knee} 20L${foot} 52" fill="none" stroke="${tone}" stroke-width="5.5"/>`).join('') +
    '<path d="M40 -24C42 -40 50 -48 60 -50M48 -22C54 -34 62 -38 72 -38" fill="none" stroke="#6f4330" stroke-width="4.5"/>' +
    '<ellipse cx="-40" cy="-6" rx="30" ry="23" fill="#a8694a"/><path d="M-14.5 -18A30 23 0 0 1 -56 13.5C-34 16 -14 2 -14.5 -18Z" fill="#8f5a41"/><ellipse cx="3" cy="0" rx="18" ry="14" fill="#a8694a"/><circle cx="37" cy="-9" r="20" fill="#b87858"/>' +
    `<path d="M-58 -10C-55 -18 -48 -22 -40 -22" fill="none" stroke="#e5b79a" stroke-width="6"/>${eye(44, -13, 5.5)}<path d="M52 -1C48 3 43 3 40 1" fill="none" stroke="${ink}" stroke-width="3.5"/>`,
  cat:
    '<path d="M30 52C62 54 66 26 54 10" fill="none" stroke="#e08c46" stroke-width="13"/><path d="M56 16L54 10" stroke="#fff3df" stroke-width="13"/><path d="M0 -8C28 -8 40 24 40 48C40 60 32 64 22 64H-22C-32 64 -40 60 -40 48C-40 24 -28 -8 0 -8Z" fill="#f4ae69"/><ellipse cy="30" rx="17" ry="24" fill="#fff3df"/>' +
    '<path d="M-13 34V60M13 34V60" stroke="#f4ae69" stroke-width="18"/><path d="M-17 62h8M9 62h8" stroke="#fff3df" stroke-width="11"/><path d="M0 38V62" stroke="#c9703a" stroke-width="3"/>' +
    `<g transform="translate(-42 -74) scale(.84)">${things.cat}</g>`,
  elephant: elephant([blue, '#5b9db0', '#d6eef2']),
};

/**
 * Counts own keys only, so an inherited name such as `constructor` is no animal. The match is
 * exact, including case.
 */
export const isAnimal = (name: string) => Object.hasOwn(animals, name);

/**
 * An unknown name gives the two groups with nothing inside instead of an error. Placement sits on
 * the outer group and the motion class on the inner one, so a CSS transform on the inner group
 * does not replace the placement.
 */
export function animalAt(name: string, x: number, y: number, scale = 1) {
  // Only the attributes use the escaped form; the lookup needs the raw name, as the keys are not
  // escaped.
  const word = escapeText(name);
  // Without the check, a missing key would print the word "undefined" into the drawing.
  return `<g data-object="${word}" ${placedAt(x, y, scale)} ${round}><g class="tm-motion-${word}">${isAnimal(name) ? animals[name] : ''}</g></g>`;
}
