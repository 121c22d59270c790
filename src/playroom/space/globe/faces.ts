/** What colour each point of a planet has: noise, and the things for which the planet is known, where they really are. */
import { fbm3 } from '../rules/noise';
import { TAU, clamp, rng, smooth } from '../rules/numbers';
import { earthLand } from './earthLand';
import { D2R, angDist, sph, wrapDegrees, type Vector } from './sphere';

/** Red, green and blue, from 0 to 255. */
export type Colour = [number, number, number];
/** Writes the colour of a point, which is given both in degrees and as a vector. */
type Face = (lat: number, lon: number, P: Vector, out: Colour) => void;

/**
 * Splits a colour written as 0xRRGGBB: 0x8db574 becomes 141, 181, 116.
 */
function fill(out: Colour, colour: number) {
  out[0] = colour >> 16;
  out[1] = (colour >> 8) & 255;
  out[2] = colour & 255;
}

/**
 * Moves `out` towards a colour. The share is clamped, and the faces rely on it: a formula that
 * drops below 0 away from its feature leaves the point as it was, and one above 1 covers it fully.
 * Fractions are kept, so many thin layers don't add up rounding errors.
 */
function mixTo(out: Colour, colour: number, share: number) {
  const t = clamp(share, 0, 1);
  out[0] += ((colour >> 16) - out[0]) * t;
  out[1] += (((colour >> 8) & 255) - out[1]) * t;
  out[2] += ((colour & 255) - out[2]) * t;
}

/** `along` is the scale from pole to pole: greater than the other one, it draws streaks along the equator. */
const noise = (P: Vector, octaves: number, across: number, along = across, shift = 0) => fbm3(P[0] * across + shift, P[1] * along, P[2] * across, octaves);

type Bands = readonly (readonly [lat: number, colour: number])[];

/**
 * Bands must run from north to south, because `bandColor` takes the first edge at or below the
 * latitude.
 */
const JUP_BANDS: Bands = [
  [90, 0xa9a297], [62, 0xb8ab99], [46, 0xd7c3a6], [36, 0xc79f7a], [27, 0xeee0c4], [18, 0xba8b64], [9, 0xf0e3c8], [-6, 0xe9d6b4],
  [-11, 0xbf9169], [-17, 0xead9ba], [-28, 0xefe0c3], [-33, 0xc8a17c], [-44, 0xdcc7a8], [-62, 0xb6a997], [-90, 0xa49e94],
];
const SAT_BANDS: Bands = [
  [90, 0xb6a57f], [76, 0xc6b386], [60, 0xd8c394], [42, 0xe6d3a3], [27, 0xdac08c], [14, 0xeedfb4],
  [0, 0xf1e3bb], [-12, 0xe5cd9b], [-25, 0xd8bd89], [-40, 0xe3cd9c], [-60, 0xcfb98e], [-90, 0xbca988],
];

/**
 * Blends the two edges around a latitude. At 40° on Jupiter these are 46 and 36, and the southern
 * colour gets (46 - 40) / 10 = 0.6. Noise can push the latitude past a pole; then both edges are
 * the same one, and its colour is used without dividing by zero.
 */
function bandColor(bands: Bands, lat: number, out: Colour) {
  let below = bands.findIndex(([edge]) => edge <= lat);
  if (below < 0) below = bands.length;
  const north = bands[Math.max(0, below - 1)]!;
  const south = bands[Math.min(bands.length - 1, below)]!;
  fill(out, north[1]);
  if (north !== south) mixTo(out, south[1], (north[0] - lat) / (north[0] - south[0]));
}

/** Light streaks and dark ones. */
const streak = (out: Colour, s: number, light: number, dark: number, strength: number) => mixTo(out, s > 0 ? light : dark, strength * Math.abs(s));

interface Crater {
  centre: Vector;
  radius: number;
  brightness: number;
  /** The cosine of the angle as far as which it is seen. */
  reach: number;
}

/**
 * Scatters craters over a unit sphere, the same ones for the same seed. Radii are angles in
 * radians, and `reach` counts in radii how far around a crater points are still painted.
 */
export function makeCraters(seed: number, count: number, min: number, max: number, reach: number): readonly Crater[] {
  const random = rng(seed);
  return Array.from({ length: count }, () => {
    // An even spread in height gives an even spread over the sphere; even latitudes would crowd
    // the poles.
    const u = 2 * random() - 1;
    const angle = TAU * random();
    // The power makes small craters the common ones: a draw of 0.5 gives only about 0.22 of the
    // way from `min` to `max`.
    const radius = min + (max - min) * random() ** 2.2;
    const around = Math.sqrt(1 - u * u);
    return { centre: [around * Math.cos(angle), u, around * Math.sin(angle)], radius, brightness: random(), reach: Math.cos(radius * reach) };
  });
}

/**
 * The reach of 1.6 matches the fading in `mercury`, which ends at 1.6 radii. With one changed
 * alone, the halo would break off or be painted with a wrong share.
 */
const MERC_CRATERS = makeCraters(7, 70, 0.025, 0.16, 1.6);
const CER_CRATERS = makeCraters(21, 45, 0.03, 0.14, 1.5);
const VES_CRATERS = makeCraters(33, 30, 0.03, 0.12, 1.5);

/** Calls back for each crater around a point, with the distance from its middle in its own radii. */
function nearCraters(craters: readonly Crater[], P: Vector, paint: (distance: number, crater: Crater) => void) {
  for (const crater of craters) {
    const { centre, radius, reach } = crater;
    // For unit vectors this is the cosine of the angle between them, greater the nearer they are.
    // Comparing it spares the costly `acos` for the many craters out of reach.
    const cosine = P[0] * centre[0] + P[1] * centre[1] + P[2] * centre[2];
    // Rounding can lift the cosine just above 1, where `acos` would give NaN.
    if (cosine > reach) paint(Math.acos(Math.min(1, cosine)) / radius, crater);
  }
}

/**
 * Paints a floor up to 0.8 of the radius and a bright rim up to 1; beyond that nothing, though the
 * craters reach 1.5.
 */
function dig(craters: readonly Crater[], P: Vector, out: Colour, dark: number, light: number) {
  nearCraters(craters, P, (q) => {
    if (q < 0.8) mixTo(out, dark, 0.4);
    else if (q < 1) mixTo(out, light, 0.45);
  });
}

const CALORIS = sph(31, 163);
const HELLAS = sph(-42, 70);
const OLYMPUS = sph(18.6, -134);
const THARSIS = [sph(-9, -121), sph(1, -113), sph(12, -104)];
const OVALS = [sph(-40, -60), sph(-40, 10), sph(-41, 80), sph(-39, 150)];
const OCCATOR = sph(20, -121);
const SPOTS = [[sph(22, -115), 0.018], [sph(18, -128), 0.012], [sph(24, -126), 0.01]] as const;

/** Two latitudes and two longitudes at which a desert begins, and two and two at which it ends. */
const desert = (lat: number, lon: number, south: Edge, north: Edge, west: Edge, east: Edge) =>
  smooth(...south, lat) * smooth(...north, lat) * smooth(...west, lon) * smooth(...east, lon);
/**
 * The order of the two numbers sets the direction: [10, 17] grows northwards, [36, 29] fades
 * northwards.
 */
type Edge = readonly [nothing: number, all: number];

function paintLand(lat: number, lon: number, P: Vector, m: number, out: Colour) {
  const high = Math.abs(lat);
  fill(out, 0x8db574);
  const z = noise(P, 3, 3, 3, 11);
  // Shaking the place with noise frays the edges of the deserts, which would otherwise be
  // rectangles.
  const [rough, wide] = [lat + 9 * z, lon + 14 * m];
  // The greatest counts, not the sum, so deserts that overlap don't become stronger.
  const dry = Math.max(
    desert(rough, wide, [10, 17], [36, 29], [-22, -12], [66, 56]),
    0.9 * desert(rough, wide, [-34, -28], [-15, -20], [114, 122], [150, 143]),
    0.7 * desert(rough, wide, [35, 39], [50, 45], [52, 60], [115, 105]),
    0.7 * desert(rough, wide, [-31, -27], [-17, -21], [11, 15], [27, 23]),
  );
  mixTo(out, 0xdcc48d, dry * (1.05 + 1.4 * z));
  // The green of the tropics is full within 8° of the equator, gone at 18°, and gives way to
  // desert.
  mixTo(out, 0x6a9a5c, smooth(18, 8, high) * 0.55 * (1 - dry));
  mixTo(out, 0x9eae84, smooth(44, 56, high) * 0.5);
  mixTo(out, 0xa99b7c, Math.min(0.3, 1.5 * noise(P, 2, 8)));
  // Greenland is white from about 60° on, farther south than the snow elsewhere, so it has its own
  // bounds.
  const greenland = smooth(58, 61, lat) * smooth(-76, -70, lon) * smooth(-10, -16, lon);
  mixTo(out, 0xf2f1ea, Math.max(smooth(64, 70, high + 4 * m), greenland));
}

/**
 * Each face first sets all of `out`, so nothing remains of the point before. After that the order
 * matters: later layers lie over earlier ones.
 */
export const TEX_FN: Readonly<Record<string, Face>> = {
  mercury(_lat, _lon, P, out) {
    fill(out, 0xa39d94);
    mixTo(out, 0x7f7a72, 0.5 - 1.4 * noise(P, 5, 2.4, 2.4, 3));
    streak(out, noise(P, 3, 9), 0xbdb6ab, 0x6e6962, 0.5);
    // Floor, rim, then a halo that fades from 0.35 at the rim to 0 at 1.6 radii. Craters with a
    // brightness above 0.7 get the lighter halo.
    nearCraters(MERC_CRATERS, P, (q, { brightness }) => {
      if (q < 0.82) mixTo(out, 0x837d75, 0.45);
      else if (q < 1) mixTo(out, 0xc9c2b6, 0.55);
      else mixTo(out, brightness > 0.7 ? 0xd6cfc3 : 0xaca59b, (0.35 * (1.6 - q)) / 0.6);
    });
    const c = angDist(P, CALORIS);
    // Only Caloris comes after this, so anything for the whole planet belongs above.
    if (c >= 0.3) return;
    mixTo(out, 0xb7a88f, 0.5 * (1 - c / 0.3));
    if (c > 0.26) mixTo(out, 0xd4cab8, 0.4);
  },

  venus(lat, _lon, P, out) {
    // Noise bends the bands of latitude into swirls.
    const clouds = Math.sin((7.5 * lat) / 90 + 4 * noise(P, 4, 1.6) + 0.8 * P[0]);
    fill(out, 0xe9d19a);
    mixTo(out, 0xd4ac66, 0.5 + 0.5 * clouds);
    mixTo(out, 0xf6e9c4, Math.min(0.6, 1.3 * noise(P, 3, 4, 6, 7)));
  },

  earth(lat, lon, P, out) {
    const m = noise(P, 5, 4);
    // Noise roughens the coast: where the cells give 0.4, noise of 0.2 makes 0.51 and so land,
    // noise of 0.1 makes 0.455 and stays sea.
    const land = earthLand(lat, lon) + 0.55 * m;
    if (land > 0.47) paintLand(lat, lon, P, m, out);
    else {
      fill(out, 0x4e85a8);
      // The water grows lighter from 0.22 up to the coast at 0.47, like shallows.
      mixTo(out, 0x69a3c3, smooth(0.22, 0.47, land) * 0.75);
      if (Math.abs(lat) > 76) mixTo(out, 0xeef1ee, smooth(77, 84, Math.abs(lat) + 8 * m));
    }
    const wind = noise(P, 3, 2.2, 3.2, 5);
    const clouds = fbm3(3.5 * P[0] + 2 * wind, 6 * P[1] + wind, 3.5 * P[2], 4);
    // Clouds need stronger noise at the equator, from 0.22, than around 56°, from 0.1, so they
    // gather there.
    mixTo(out, 0xfbfbf6, smooth(0.16 + 0.06 * Math.cos(3.2 * lat * D2R), 0.42, clouds) * 0.8);
  },

  mars(lat, lon, P, out) {
    const m = noise(P, 5, 2.6);
    fill(out, 0xc4704b);
    mixTo(out, 0xd9946a, 0.5 + m);
    mixTo(out, 0x8c4a35, smooth(0.06, 0.3, noise(P, 4, 1.7, 1.7, 10)) * 0.75);
    mixTo(out, 0xe3ab84, 0.7 * (1 - angDist(P, HELLAS) / 0.22));
    const olympus = angDist(P, OLYMPUS);
    // From the outside in: the light slope, the dark summit, and last a ring along the foot.
    if (olympus < 0.1) mixTo(out, 0xdea07a, 0.8);
    if (olympus < 0.022) mixTo(out, 0x9b5a41, 0.8);
    if (olympus < 0.1 && olympus > 0.084) mixTo(out, 0x9b5640, 0.5);
    for (const volcano of THARSIS) {
      const t = angDist(P, volcano);
      if (t < 0.04) mixTo(out, 0xd99a73, 0.6);
      if (t < 0.01) mixTo(out, 0x8f5039, 0.8);
    }
    if (lon > -112 && lon < -38) {
      // The canyon runs from 7° south at its western end to 14° south at its eastern one, with a
      // slight wave. It is darkest within 0.6° of that line and gone at 3.2°.
      const canyon = -7 - (7 * (lon + 112)) / 74 + 1.6 * Math.sin(0.2 * lon);
      mixTo(out, 0x7d4030, smooth(3.2, 0.6, Math.abs(lat - canyon)) * 0.9);
    }
    // Noise moves the edges of the ice caps, so they aren't perfect circles.
    const [north, south] = [80 + 8 * m, -83 + 5 * m];
    mixTo(out, 0xf6f1ea, smooth(north, north + 2, lat));
    mixTo(out, 0xf3eee8, smooth(south, south - 2, lat));
  },

  jupiter(lat, lon, P, out) {
    const t = noise(P, 4, 4);
    bandColor(JUP_BANDS, lat + 5.5 * t, out);
    streak(out, noise(P, 3, 3, 16), 0xf7ecd6, 0xa8805e, 0.45);
    // The distance from the red spot's middle in its own half axes, so its edge is where `e` is 1.
    // The cosine allows for degrees of longitude getting shorter away from the equator.
    const [ex, ey] = [(wrapDegrees(lon - 30) * Math.cos(lat * D2R)) / 12.5, (lat + 22) / 6.6];
    const e = Math.hypot(ex, ey);
    if (e < 1) {
      // Twice the angle gives two spiral arms, and the jump of `atan2` from one side to the other
      // leaves no seam.
      const swirl = Math.sin(11 * e - 2 * Math.atan2(ey, ex) + 3 * t);
      mixTo(out, 0xc4624a, 0.85 * (1 - 0.5 * e));
      mixTo(out, 0xdc8c66, 0.35 * (0.5 + 0.5 * swirl) + 0.2 * e);
    } else if (e < 1.35) mixTo(out, 0xf4e5ca, (0.8 * (1.35 - e)) / 0.35);
    for (const oval of OVALS) mixTo(out, 0xfbf3e3, 0.85 * (1 - angDist(P, oval) / 0.04));
  },

  saturn(lat, lon, P, out) {
    bandColor(SAT_BANDS, lat + 3 * noise(P, 3, 3), out);
    streak(out, noise(P, 3, 2, 18), 0xf6ead0, 0xb99f70, 0.3);
    const pole = 90 - lat;
    if (pole >= 20) return;
    // The distance of a hexagon's side from the pole, repeated every 60° of longitude: 13.5° in
    // the middle of a side, about 15.6° at a corner. With its dark edge it stays well inside the
    // 20° checked above.
    const side = 13.5 / Math.cos((lon - 60 * Math.floor(lon / 60) - 30) * D2R);
    if (pole < side) mixTo(out, 0xa8a58c, 0.75);
    if (Math.abs(pole - side) < 1.3) mixTo(out, 0x8b8064, 0.8);
    if (pole < 3) mixTo(out, 0x6c695a, 0.9);
  },

  uranus(lat, _lon, P, out) {
    fill(out, 0xa7dbdb);
    mixTo(out, 0xb9e5e2, 0.25 + 0.2 * Math.sin(9 * lat * D2R + 2 * noise(P, 3, 2)));
    mixTo(out, 0xd3f0ea, smooth(35, 70, lat) * 0.7);
    // Subtracting 0.3 leaves only the peaks of the noise as small clouds; lower values give a
    // negative share and paint nothing.
    mixTo(out, 0xf2fbf8, 1.6 * (noise(P, 3, 4, 10) - 0.3));
  },

  neptune(lat, lon, P, out) {
    fill(out, 0x5678c8);
    mixTo(out, 0x3f60b0, 0.35 + 0.3 * Math.sin(7 * lat * D2R + 2.5 * noise(P, 3, 3)));
    if (Math.abs(lat) > 60) mixTo(out, 0x4a6cbd, 0.5);
    // The dark spot, measured like Jupiter's, 17° by 8° from its middle; the next line adds a
    // bright cloud streak along its southern side.
    const e = Math.hypot((wrapDegrees(lon + 40) * Math.cos(lat * D2R)) / 17, (lat + 21) / 8);
    mixTo(out, 0x2a4387, smooth(1.1, 0.8, e) * 0.85 * (1 - 0.3 * e));
    mixTo(out, 0xeef3ff, smooth(4, 0, 1.6 * Math.abs(lat + 29.5)) * smooth(18, 4, Math.abs(wrapDegrees(lon + 32))) * 0.95);
    mixTo(out, 0xe9f0ff, 2.2 * (noise(P, 3, 3, 22, 4) - 0.28));
    mixTo(out, 0xf4f7ff, smooth(3, 0, Math.abs(lat + 42)) * smooth(14, 3, Math.abs(wrapDegrees(lon - 110))) * 0.85);
  },

  ceres(_lat, _lon, P, out) {
    fill(out, 0x8a8790);
    mixTo(out, 0x6f6d76, 0.5 - 1.2 * noise(P, 4, 3));
    dig(CER_CRATERS, P, out, 0x6d6b73, 0xa19ea7);
    const o = angDist(P, OCCATOR);
    if (o < 0.16) mixTo(out, 0x77757d, 0.5);
    if (o < 0.16 && o > 0.14) mixTo(out, 0xa9a6ae, 0.6);
    // The bright middle goes from full strength to 0.6 at its edge, over the floor and rim painted
    // before.
    if (o < 0.035) mixTo(out, 0xfbfdff, 1 - (0.4 * o) / 0.035);
    for (const [spot, radius] of SPOTS) if (angDist(P, spot) < radius) mixTo(out, 0xf2f7fb, 0.9);
  },

  vesta(lat, lon, P, out) {
    fill(out, 0x9e9280);
    mixTo(out, 0x7a6e60, 0.5 - 1.3 * noise(P, 4, 2.5));
    dig(VES_CRATERS, P, out, 0x7e7264, 0xb6aa96);
    mixTo(out, 0xb7ab95, smooth(-48, -60, lat) * 0.7);
    if (lat < -84) mixTo(out, 0xd6ccb8, 0.8);
    // Three troughs around 4°, 10° and 16° south, each swaying by 2° with the longitude and 2.2°
    // wide.
    for (let trough = 0; trough < 3; trough += 1) {
      if (Math.abs(lat + 4 + 6 * trough - 2 * Math.sin(2 * lon * D2R)) < 1.1) mixTo(out, 0x5f554a, 0.6);
    }
  },

  psyche(_lat, _lon, P, out) {
    fill(out, 0xa0a6ae);
    mixTo(out, 0x6e737b, 0.5 - 1.5 * noise(P, 5, 3));
    mixTo(out, 0xeef2f6, 2.2 * (noise(P, 2, 9) - 0.25));
    // These are Vesta's craters in other colours: changing that list changes both faces.
    dig(VES_CRATERS, P, out, 0x7a7f87, 0xc2c7ce);
  },
};
