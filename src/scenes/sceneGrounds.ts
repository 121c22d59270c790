/** What the things of a picture lie on. Nothing in a ground looks like a thing that could be counted. */
import { learningObjectKind } from '../pictures/pictureKinds';
import { line, oval, path } from '../pictures/shapes';

/**
 * `art` is bare SVG markup without an svg element around it, so whoever shows it supplies the
 * frame. Shapes are painted in the order of the string: what is added later covers what came
 * before.
 */
export interface Ground {
  /** What shows where the drawing ends. */
  tone: string;
  /** Drawn 320 wide and 160 high, and kept at the lower edge. */
  art: string;
}

/**
 * Both slopes run the full 320 across and close at 160, so no gap shows below. The darker one is
 * added last and covers the foot of the lighter one.
 */
const hills = path('M0 96C50 78 108 80 160 94S270 112 320 88V160H0Z', '#D9EDC9') + path('M0 124C70 104 140 112 200 126S290 134 320 122V160H0Z', '#C3E0AE');
/**
 * The outline is moved first and scaled second, so `x` and `y` count in units of the ground. At
 * (226, 20) with scale 0.7, its first point (20, 46) lands at (240, 52.2).
 */
const cloud = (x: number, y: number, scale: number) =>
  path('M20 46a15 15 0 0 1 2 -30a24 24 0 0 1 44 -4a17 17 0 0 1 28 10a12 12 0 0 1 6 24Z', '#fff', `opacity=".8" transform="translate(${x} ${y}) scale(${scale})"`);
/**
 * `t` mirrors the bend of the first half, so the line rises and then dips. A width of 48 gives two
 * halves of 24.
 */
const ripple = (x: number, y: number, width: number) => line(`M${x} ${y}q${width / 4} -5 ${width / 2} 0t${width / 2} 0`, '#fff', 3, 'opacity=".55"');

/**
 * A negative scale mirrors the reeds sideways, and the absolute value keeps them upright. The
 * stems start 4 below the lower edge, so their ends are cut off there.
 */
const reeds = (x: number, scale: number) =>
  `<g transform="translate(${x} 160) scale(${scale} ${Math.abs(scale)})">${line('M6 4C4 -30 8 -54 4 -84M18 4C20 -24 18 -44 24 -66M30 4C32 -14 34 -30 42 -44', '#7DB37A', 4)}${line('M4 -84V-66M24 -66V-51', '#A9744C', 9)}</g>`;
/**
 * The wedge has the colour of the pond's water, which makes it look like a notch in the leaf. The
 * two colours must change together.
 */
const pad = (x: number, y: number, width: number) => oval(x, y + 2, width, width * 0.26, '#86B98A') + oval(x - 1, y, width, width * 0.26, '#A5D1A0') + path(`M${x} ${y}l${width} ${-width * 0.1}v${width * 0.2}Z`, '#B4DDEB');
/**
 * The flat lower edge lies at 44 times the scale under `y`. The earth ground draws its first slope
 * after the bushes to cover that edge.
 */
const bush = (x: number, y: number, scale: number, tone: string) => path('M0 40C-8 20 10 10 22 14C28 -2 54 -4 62 10C76 2 96 12 94 26C104 30 102 40 98 44H0Z', tone, `transform="translate(${x} ${y}) scale(${scale})"`);

/**
 * `satisfies` checks the entries but keeps their exact names, which `keyof typeof grounds` needs
 * below.
 */
const grounds = {
  meadow: { tone: '#E2F1F6', art: cloud(18, 8, 0.55) + cloud(226, 20, 0.7) + hills },
  night: {
    tone: '#4A4F86',
    art:
      path('M0 104C60 84 120 90 176 102S280 112 320 92V160H0Z', '#3D4177') +
      path('M0 132C80 114 150 120 210 132S296 140 320 130V160H0Z', '#33366A'),
  },
  cloth: {
    tone: '#FFF4DF',
    art: [0, 64, 128, 192, 256].map((x) => path(`M${x} 0H${x + 32}V160H${x}Z`, '#FDE9C8')).join('') + [0, 64, 128].map((y) => path(`M0 ${y}H320V${y + 32}H0Z`, '#FBDDB2', 'opacity=".5"')).join(''),
  },
  boards: {
    tone: '#F8E8CD',
    art: [40, 80, 120].map((y) => line(`M0 ${y}H320`, '#EBD3AB', 2.5)).join('') + line('M92 0V40M230 40V80M60 80V120M196 120V160', '#EBD3AB', 2.5),
  },
  earth: {
    tone: '#E9F3DA',
    art: bush(-14, 42, 0.9, '#BBD8A0') + bush(244, 40, 1, '#C3DDA9') + path('M0 70C70 54 130 62 190 70S290 78 320 66V160H0Z', '#D6E8BD') + path('M0 118C80 102 150 112 214 120S300 124 320 116V160H0Z', '#C6DDA8'),
  },
  beach: { tone: '#DDF1F5', art: path('M0 44C50 32 90 50 150 42S270 34 320 46V160H0Z', '#FBE9C6') + path('M0 96C70 82 150 98 210 92S290 88 320 96V160H0Z', '#F5DEB2') },
  pond: {
    tone: '#CDE9F2',
    art:
      path('M0 60C70 48 140 54 200 60S290 66 320 56V160H0Z', '#B4DDEB') +
      ripple(34, 92, 48) + ripple(226, 84, 56) + ripple(60, 136, 60) + ripple(200, 140, 40) + pad(60, 112, 26) + pad(262, 118, 32) + pad(108, 146, 18) + reeds(6, 0.9) + reeds(316, -1),
  },
} satisfies Record<string, Ground>;

/**
 * These are kinds as `learningObjectKind` returns them, not raw object names. `boards` is missing
 * because it is the fallback; a kind listed twice would get the first ground.
 */
const kindsByGround: Partial<Record<keyof typeof grounds, readonly string[]>> = {
  meadow: ['bird', 'butterfly', 'cat', 'dog', 'rabbit', 'tree', 'sun', 'kite'],
  night: ['star', 'moon'],
  cloth: ['apple', 'berry', 'grape', 'banana', 'mango', 'orange', 'egg'],
  earth: ['leaf', 'flower', 'seed', 'stone', 'sprout'],
  beach: ['shell', 'shell-bundle'],
  pond: ['fish', 'lotus', 'water', 'boat'],
};

/** Where things of this kind are at home; toys, shapes and signs lie on the floor of a room. */
export function groundOf(object: string | undefined): Ground {
  const kind = learningObjectKind(object ?? '');
  // `Object.entries` widens the names to plain strings, hence the cast. The kind `shell` finds the
  // entry `beach`; a kind in no list gives undefined.
  const name = Object.entries(kindsByGround).find(([, kinds]) => kinds.includes(kind))?.[0] as keyof typeof grounds | undefined;
  return grounds[name ?? 'boards'];
}
