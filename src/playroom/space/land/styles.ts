/** How each place looks: one row a place, from its sky down to its ground. Heights are units of a strip 600 high, 0 at the top. */
type Colours = readonly [string, string, string];

/**
 * What every kind of layer shares; LayerStyle adds the kind and its own fields. As p is the share
 * of the ground's movement, 100 units of travel shift the two ridges of caloris by 22 and 48.
 * Within each scene p rises along the list, in step with the order from far to near, and stays
 * below 1. Keep both orders together, or a distant layer would overtake a nearer one.
 */
interface LayerBase {
  /** 0 stays still, 1 moves with the ground. */
  p: number;
  /**
   * Required on every layer, which lets dustplains recolour both dunes of sahara in one map. The
   * new colour has to follow the spread there, because the later of two equal keys wins.
   */
  color: string;
}
/**
 * For layers whose shape comes from a seed rather than from a given place and size. The cliffsides
 * layer has a seed as well but builds on LayerBase directly, since it has no y.
 */
interface Seeded extends LayerBase {
  /**
   * Counted downwards, so a larger number lies lower: 405 is 195 units above the bottom edge of
   * the strip.
   */
  y: number;
  /**
   * Layers of the same scene have different seeds, while separate scenes reuse them freely: 1
   * serves the ridges of caloris and the puffs of vclouds. A copied layer takes its seed along, so
   * dustplains repeats the seeds of the dunes in sahara.
   */
  seed: number;
}
/**
 * For one single landmark with a given place and size, in contrast to Seeded. The volcano, peak
 * and shield layers build on it, and none of them takes a seed.
 */
interface Hill extends LayerBase {
  /**
   * A length like the other measures of a layer, here between 330 and 470, and not a share of the
   * window as in SkyObject.
   */
  x: number;
  y: number;
  h: number;
  /**
   * Height and width are independent, so changing both alters the slope. For lavariver the volcano
   * of maat goes from 215 by 820 to 175 by 1080, and its ratio of height to width falls from about
   * 0.26 to 0.16.
   */
  w: number;
}

/** What stands or drifts behind the ground. */
export type LayerStyle =
  | (Seeded & { kind: 'ridges'; amp: number; freq: number; bumps?: true; haze?: string; shiny?: true })
  | (Seeded & { kind: 'scarps' | 'cirrus' | 'reef' | 'boulders' })
  | (Seeded & { kind: 'dunes'; amp: number })
  | (Seeded & { kind: 'mountains'; h: number; snow: string })
  | (Seeded & { kind: 'icebergs'; water: string })
  | (Hill & { kind: 'volcano'; glow: string })
  | (Hill & { kind: 'peak'; frost?: string; grooves?: true })
  | (Hill & { kind: 'shield' })
  | (Seeded & { kind: 'wall'; stripes: readonly string[] })
  | (LayerBase & { kind: 'cliffsides'; seed: number; stripes: readonly string[] })
  | (Seeded & { kind: 'terraces'; stripe: string })
  | (Seeded & { kind: 'clouds'; speed: number; tilt?: number })
  | (Seeded & { kind: 'puffs'; spread: number; speed: number; tilt?: number })
  | (Seeded & { kind: 'haze'; speed: number })
  | (Seeded & { kind: 'bands'; h: number; speed: number })
  | (Seeded & { kind: 'kelp'; n: number })
  | (Seeded & { kind: 'cyclones'; col2: string })
  | (Seeded & { kind: 'chunks'; spread: number; size: number; n: number })
  | (Seeded & { kind: 'dustband'; big?: true });

/** One great thing in the sky. Places are shares of the window, radii units of the strip. */
export type SkyObject =
  | { kind: 'swirl'; x: number; y: number; r: number; colors: Colours }
  | { kind: 'aurora'; colors: Colours }
  | { kind: 'planet'; planet: string; x: number; y: number; r: number; roll?: number }
  | { kind: 'hexagon'; x: number; y: number; r: number }
  | { kind: 'darkspot'; x: number; y: number; rx: number; ry: number };

/**
 * Scenes of type 'ground' and 'ocean' have one; those of type 'sky' have a deck instead, and
 * urings, of type 'space', has neither. The type does not enforce this pairing, so a new scene
 * must be given the right one by hand.
 */
export interface GroundStyle {
  /**
   * Some options belong to one profile: rim goes with 'bowl' and amp with 'rolling'. The compiler
   * accepts them on any other profile too, so a stray one goes unnoticed.
   */
  profile: 'bowl' | 'scarp' | 'craters' | 'rolling' | 'seabed' | 'ice' | 'dunes' | 'terraces' | 'arc' | 'chunks';
  /**
   * Between 500 for antarctica and 545 for ocean, which leaves 100 to 55 units of the strip
   * beneath it. Creatures without a y in PLACEMENT give only their place along the strip, so they
   * have no height of their own to adjust when this changes.
   */
  y: number;
  /**
   * Given for the rolling grounds, from 14 in valles to 28 in maxwell. The dunes go without it
   * here, although a layer of kind 'dunes' must have its own amp.
   */
  amp?: number;
  /** How high the walls of a bowl are. */
  rim?: number;
  /**
   * This flag and the next two can be true or absent, but not false. A copy made by spreading
   * therefore cannot switch one off by writing false; it has to write the ground anew, as
   * dustplains does.
   */
  shadow?: true;
  /**
   * Separate from the grooves of a peak layer. For vesta both are set, one on the mountain behind
   * and one on the ground, so change them together.
   */
  grooves?: true;
  /**
   * Set for psyche, whose ridges carry their own flag, shiny.
   */
  metal?: true;
  /** From the surface down. */
  colors: Colours;
}

/** Something that answers a tap. */
export interface FeatureStyle {
  /**
   * Many features belong to something that the scene shows elsewhere: 'aurora' comes with an
   * aurora in sky2, 'hexagon' with the hexagon there, 'volcano' with a volcano layer, 'sleepy'
   * with a shield and 'sun' with a sun. Nothing in the types checks this. Whoever takes the object
   * out of a scene should look at its features too, and iceclouds, which adds an aurora to the
   * scene of nclouds, duly sets both.
   */
  type:
    | 'sun' | 'sunswap' | 'volcano' | 'sleepy' | 'peak' | 'pebbles' | 'ice' | 'clam' | 'aurora' | 'oasis' | 'echo' | 'dustdevil' | 'salt' | 'floatrock'
    | 'metal' | 'swirl' | 'storms' | 'hexagon' | 'icechunk' | 'ringband';
  /**
   * Along the strip, on the same scale as the homes in PLACEMENT. The pebbles, clam, oasis, dust
   * devil and salt have one; the other features leave it out. The salt of ceres and the home of
   * the salt-sprite share 1250, so moving one without the other parts them.
   */
  x?: number;
  /**
   * Given for the storms of diamonds but not for those of bands, nor for cloudstorm, which copies
   * bands. Whatever draws them must therefore cope without it.
   */
  glow?: string;
  /**
   * Tells the swirl of darkspot from that of redspot, as both have the same type.
   */
  dark?: true;
}

/**
 * Adding a name here is enough for the compiler to accept it in a scene, but it says nothing about
 * how the thing is drawn.
 */
export type DecorKind =
  | 'craters' | 'rocks' | 'cracks' | 'icepatch' | 'lavaflow' | 'lavacrack' | 'glitter' | 'coral' | 'shells' | 'kelpfg' | 'snowmound' | 'iceblock'
  | 'ripples' | 'shrub' | 'pebbles' | 'frost' | 'duststreak' | 'saltspot' | 'saltdot' | 'nugget';

/**
 * Type, sky, layers, particles and tapAll are required; a scene leaves out whatever else it lacks.
 * Since likeOthers spreads whole scenes, an optional part stays in the copy until it is
 * overwritten: dustplains still has the sun of mpolar and its dust devil at 1350. Gravity replaces
 * the planet's g outright and is no factor: rings has 0.06 where Saturn has 1.06, about an
 * eighteenth of it.
 */
export interface SceneStyle {
  /** On the ground, above a floor of clouds, under water, or in the dust of a ring. */
  type: 'ground' | 'sky' | 'ocean' | 'space';
  /**
   * Exactly three colours, as the tuple type refuses two or four. Several scenes can hold the very
   * same array, which is why it must stay readonly.
   */
  sky: Colours;
  /**
   * From 40 in sideways to 240 in urings. It does not depend on the scene's type: jpole and
   * sideways are skies above clouds and have stars as well.
   */
  stars?: number;
  /** Its place is a share of the window. */
  sun?: { x: number; y: number; r: number; color: string; glow: string; hazy?: true };
  /**
   * At most one for each scene. Its units are mixed: with x at 0.56, the swirl of redspot sits at
   * 560 in a window 1000 wide, while its r of 330 is measured in the strip's 600. For a planet,
   * the id is a plain string that has to match a row in planetRows, and the roll of 98 in urings
   * repeats the one in Uranus's row, so a change there must be made here too.
   */
  sky2?: SkyObject;
  /** From far to near. */
  layers: readonly LayerStyle[];
  /**
   * Missing wherever the scene is not of type 'ground' or 'ocean', so check before use. In urings,
   * which has no deck either, both inhabitants bring their own y in PLACEMENT.
   */
  ground?: GroundStyle;
  /** The floor of a world of clouds. */
  deck?: { y: number; colors: readonly [front: string, back: string]; tilt?: number };
  /**
   * A tuple of kind, count and perhaps a colour: ['rocks', 34, '#8a847b'] asks for 34 rocks in
   * that colour. In these scenes rocks always name one, to suit their ground, and the other kinds
   * never do. Scenes without a ground have no decor.
   */
  decor?: readonly (readonly [kind: DecorKind, count: number, colour?: string])[];
  /**
   * Required, so a scene without any would need n at 0. The numbers run from 8 in scarp and vesta
   * to 65 in dustplains. Dust, mist and streaks always bring a colour here, whereas snow does so
   * in mpolar but not in antarctica; a default is needed for the kinds that leave it out.
   */
  particles: { kind: 'heat' | 'glint' | 'ember' | 'dust' | 'mist' | 'bubble' | 'snow' | 'streak' | 'diamond'; n: number; color?: string };
  features?: readonly FeatureStyle[];
  /** What a tap on nothing does. */
  tapAll: 'dust' | 'puff' | 'bubbles' | 'snow' | 'diamonds' | 'gust' | 'icesparkle';
  /**
   * Covers the scene as a whole and is not to be confused with the layer of kind 'haze' or with
   * the haze colour of ridges. Strength is a fraction, from 0.08 in valles to 0.18 in maat.
   */
  haze?: { color: string; strength: number };
  /**
   * Used for mpole alone, at an opacity of 0.1; much more would drown the scene's own colours.
   */
  tint?: { color: string; opacity: number };
  /** Light falls through the water. */
  rays?: true;
  /** Instead of the planet's own. */
  gravity?: number;
  /**
   * Set for wind, and so also for windtunnels, which is the same object.
   */
  windy?: true;
}

/**
 * Shared by caloris, scarp, ceres, vesta, psyche and rings, and through caloris by craterfield, so
 * a change shows on Mercury, in the belt and at Saturn alike. The skies of mpole and urings are
 * written out separately and would not follow.
 */
const SPACE_SKY: Colours = ['#0d1120', '#171c2e', '#252a3c'];
/**
 * For maat and maxwell, and for lavariver as a copy of maat. Although earthvolcano copies maat
 * too, it brings its own sky, and vclouds has one of its own.
 */
const VENUS_SKY: Colours = ['#d59d55', '#e8bd77', '#f3d89d'];
/**
 * For olympus and valles. The polar scene and dustplains have their own skies.
 */
const MARS_SKY: Colours = ['#c48d63', '#dcae82', '#eed0a6'];

/**
 * The keys are place ids. With satisfies, each row is checked against SceneStyle and yet keeps its
 * exact type. An annotation as a Record would check just as well but forget that the second layer
 * of maat is a volcano, and likeOthers builds on that when it picks layers by index and overrides
 * h and w. Reordering the layers of maat would therefore break lavariver and earthvolcano. A
 * misspelt key still compiles; the test finds the place that is then left without a style.
 */
const styles = {
  caloris: {
    type: 'ground',
    sky: SPACE_SKY,
    stars: 140,
    sun: { x: 0.8, y: 0.19, r: 80, color: '#fff5da', glow: '#ffe2a4' },
    layers: [
      { kind: 'ridges', p: 0.22, y: 405, amp: 60, freq: 0.004, seed: 1, color: '#45433f' },
      { kind: 'ridges', p: 0.48, y: 440, amp: 34, freq: 0.007, seed: 2, bumps: true, color: '#5f5b56' },
    ],
    ground: { profile: 'bowl', y: 505, rim: 120, colors: ['#a69f95', '#8b857c', '#6d675f'] },
    decor: [['craters', 9], ['rocks', 34, '#8a847b'], ['cracks', 12]],
    particles: { kind: 'heat', n: 12 },
    features: [{ type: 'sun' }],
    tapAll: 'dust',
  },
  scarp: {
    type: 'ground',
    sky: SPACE_SKY,
    stars: 140,
    sun: { x: 0.24, y: 0.26, r: 72, color: '#fff5da', glow: '#ffe2a4' },
    layers: [
      { kind: 'ridges', p: 0.22, y: 400, amp: 50, freq: 0.004, seed: 3, color: '#45433f' },
      { kind: 'scarps', p: 0.5, y: 430, seed: 4, color: '#5d5954' },
    ],
    ground: { profile: 'scarp', y: 520, colors: ['#a39c92', '#888279', '#6b665f'] },
    decor: [['craters', 7], ['rocks', 30, '#8a847b']],
    particles: { kind: 'heat', n: 8 },
    features: [{ type: 'pebbles', x: 1030 }, { type: 'sun' }],
    tapAll: 'dust',
  },
  mpole: {
    type: 'ground',
    sky: ['#070a14', '#0e1322', '#1b2032'],
    stars: 220,
    sun: { x: 0.1, y: 0.6, r: 64, color: '#fff2d0', glow: '#ffd98f' },
    layers: [
      { kind: 'ridges', p: 0.22, y: 400, amp: 46, freq: 0.005, seed: 5, color: '#2c2f3b' },
      { kind: 'ridges', p: 0.5, y: 440, amp: 28, freq: 0.008, seed: 6, color: '#3b3f4c' },
    ],
    ground: { profile: 'craters', y: 505, shadow: true, colors: ['#7f838e', '#5f636f', '#424652'] },
    decor: [['icepatch', 9], ['rocks', 22, '#6d717c']],
    particles: { kind: 'glint', n: 22 },
    features: [{ type: 'ice' }],
    tapAll: 'dust',
    tint: { color: '#3d5a9a', opacity: 0.1 },
  },
  maat: {
    type: 'ground',
    sky: VENUS_SKY,
    sun: { x: 0.3, y: 0.22, r: 46, color: '#fff1c6', glow: '#ffe0a0', hazy: true },
    layers: [
      { kind: 'ridges', p: 0.18, y: 420, amp: 40, freq: 0.004, seed: 7, color: '#c89463', haze: '#f1cf91' },
      { kind: 'volcano', p: 0.42, x: 470, y: 460, h: 215, w: 820, color: '#8f6043', glow: '#ff9a4d' },
    ],
    ground: { profile: 'rolling', y: 505, amp: 22, colors: ['#7c513a', '#61402e', '#462d21'] },
    decor: [['lavaflow', 4], ['rocks', 26, '#5c3d2d'], ['lavacrack', 10]],
    particles: { kind: 'ember', n: 26 },
    features: [{ type: 'volcano' }],
    tapAll: 'dust',
    haze: { color: '#f3c983', strength: 0.18 },
  },
  maxwell: {
    type: 'ground',
    sky: VENUS_SKY,
    sun: { x: 0.25, y: 0.2, r: 46, color: '#fff1c6', glow: '#ffe0a0', hazy: true },
    layers: [
      { kind: 'ridges', p: 0.18, y: 430, amp: 30, freq: 0.005, seed: 8, color: '#c89463', haze: '#f1cf91' },
      { kind: 'peak', p: 0.4, x: 430, y: 470, h: 300, w: 1000, color: '#8a5e44', frost: '#e9e6ef' },
    ],
    ground: { profile: 'rolling', y: 510, amp: 28, colors: ['#8a5c40', '#6c4632', '#4f3224'] },
    decor: [['rocks', 30, '#62412f'], ['glitter', 14]],
    particles: { kind: 'dust', n: 18, color: '#f4d7a4' },
    features: [{ type: 'peak' }],
    tapAll: 'dust',
    haze: { color: '#f3c983', strength: 0.16 },
  },
  vclouds: {
    type: 'sky',
    sky: ['#dc9f55', '#edc27f', '#f7e0ad'],
    sun: { x: 0.75, y: 0.16, r: 52, color: '#fff4d2', glow: '#ffe6b0', hazy: true },
    layers: [
      { kind: 'puffs', p: 0.15, y: 210, spread: 120, speed: 5, seed: 1, color: '#f7e1b3' },
      { kind: 'puffs', p: 0.35, y: 330, spread: 140, speed: 10, seed: 2, color: '#f3d29a' },
      { kind: 'clouds', p: 0.62, y: 500, speed: 16, seed: 3, color: '#eebf7c' },
    ],
    deck: { y: 548, colors: ['#f6dca7', '#efcd90'] },
    particles: { kind: 'mist', n: 10, color: '#fff3dc' },
    tapAll: 'puff',
  },
  ocean: {
    type: 'ocean',
    sky: ['#86c7d6', '#4f94ae', '#2d5f80'],
    layers: [
      { kind: 'reef', p: 0.25, y: 470, seed: 2, color: '#3e7891' },
      { kind: 'kelp', p: 0.5, y: 540, n: 18, seed: 3, color: '#4f8e7c' },
    ],
    ground: { profile: 'seabed', y: 545, colors: ['#e6d6a7', '#d3bd89', '#b9a273'] },
    decor: [['coral', 14], ['shells', 10], ['kelpfg', 8]],
    particles: { kind: 'bubble', n: 30 },
    features: [{ type: 'clam', x: 1050 }],
    tapAll: 'bubbles',
    rays: true,
  },
  antarctica: {
    type: 'ground',
    sky: ['#90b1d0', '#bed4e4', '#e9f1f3'],
    sun: { x: 0.2, y: 0.34, r: 34, color: '#fffdf3', glow: '#fff4d6' },
    sky2: { kind: 'aurora', colors: ['#7fe3b9', '#7ccfe6', '#c69be8'] },
    layers: [
      { kind: 'mountains', p: 0.18, y: 430, h: 150, seed: 2, color: '#c4d3e1', snow: '#f4f8fb' },
      { kind: 'icebergs', p: 0.45, y: 470, seed: 3, color: '#dbe8f0', water: '#7fa8c4' },
    ],
    ground: { profile: 'ice', y: 500, colors: ['#f5f9fb', '#dce8ef', '#bccfdc'] },
    decor: [['snowmound', 10], ['iceblock', 8]],
    particles: { kind: 'snow', n: 55 },
    features: [{ type: 'aurora' }],
    tapAll: 'snow',
  },
  sahara: {
    type: 'ground',
    sky: ['#83bedc', '#bcdaea', '#f5e5c1'],
    sun: { x: 0.7, y: 0.15, r: 40, color: '#fffbe8', glow: '#fff0bf' },
    layers: [
      { kind: 'dunes', p: 0.2, y: 440, amp: 40, seed: 1, color: '#ecd3a0' },
      { kind: 'dunes', p: 0.45, y: 470, amp: 34, seed: 2, color: '#e3c385' },
    ],
    ground: { profile: 'dunes', y: 505, colors: ['#e8c68a', '#d8b06f', '#c49858'] },
    decor: [['ripples', 22], ['shrub', 8], ['rocks', 10, '#c79f6c']],
    particles: { kind: 'dust', n: 18, color: '#f5e2b8' },
    features: [{ type: 'oasis', x: 1700 }],
    tapAll: 'dust',
  },
  olympus: {
    type: 'ground',
    sky: MARS_SKY,
    sun: { x: 0.22, y: 0.2, r: 28, color: '#fffaf0', glow: '#fbe6c8' },
    layers: [
      { kind: 'ridges', p: 0.15, y: 440, amp: 26, freq: 0.004, seed: 9, color: '#cf9a74', haze: '#e9c39b' },
      { kind: 'shield', p: 0.38, x: 420, y: 470, h: 175, w: 1350, color: '#a96248' },
    ],
    ground: { profile: 'rolling', y: 510, amp: 24, colors: ['#bb6841', '#9b5134', '#783d26'] },
    decor: [['rocks', 40, '#8a4129'], ['pebbles', 40]],
    particles: { kind: 'dust', n: 22, color: '#e8b48b' },
    features: [{ type: 'sleepy' }],
    tapAll: 'dust',
    haze: { color: '#e7b689', strength: 0.12 },
  },
  valles: {
    type: 'ground',
    sky: MARS_SKY,
    sun: { x: 0.6, y: 0.12, r: 28, color: '#fffaf0', glow: '#fbe6c8' },
    layers: [
      { kind: 'wall', p: 0.22, y: 150, seed: 4, color: '#b86f50', stripes: ['#c98060', '#a7614a', '#d29373', '#9a573f'] },
      { kind: 'cliffsides', p: 0.5, seed: 5, color: '#9a5139', stripes: ['#a95c42', '#8a4632', '#b96a4e'] },
    ],
    ground: { profile: 'rolling', y: 515, amp: 14, colors: ['#c47249', '#a5573a', '#80412b'] },
    decor: [['ripples', 18], ['rocks', 28, '#8c432c']],
    particles: { kind: 'dust', n: 20, color: '#e8b48b' },
    features: [{ type: 'echo' }],
    tapAll: 'dust',
    haze: { color: '#e7b689', strength: 0.08 },
  },
  mpolar: {
    type: 'ground',
    sky: ['#c1917f', '#d9b3a1', '#efd9cc'],
    sun: { x: 0.82, y: 0.4, r: 26, color: '#fffaf2', glow: '#fbe6d6' },
    layers: [
      { kind: 'terraces', p: 0.2, y: 410, seed: 3, color: '#f1e4dd', stripe: '#cf9f8c' },
      { kind: 'terraces', p: 0.45, y: 455, seed: 4, color: '#ece0d8', stripe: '#c58f7b' },
    ],
    ground: { profile: 'terraces', y: 505, colors: ['#f4ece7', '#e2d2c9', '#c8aca0'] },
    decor: [['frost', 16], ['duststreak', 10]],
    particles: { kind: 'snow', n: 22, color: '#fff8f4' },
    features: [{ type: 'dustdevil', x: 1350 }],
    tapAll: 'snow',
  },
  ceres: {
    type: 'ground',
    sky: SPACE_SKY,
    stars: 200,
    sun: { x: 0.84, y: 0.18, r: 16, color: '#fffaf0', glow: '#fff0c8' },
    layers: [
      { kind: 'ridges', p: 0.25, y: 420, amp: 40, freq: 0.005, seed: 11, color: '#3f3e45' },
      { kind: 'ridges', p: 0.52, y: 455, amp: 30, freq: 0.007, seed: 12, bumps: true, color: '#55545b' },
    ],
    ground: { profile: 'arc', y: 505, colors: ['#807e84', '#67656b', '#4f4d53'] },
    decor: [['saltspot', 1], ['rocks', 24, '#67656b'], ['craters', 6]],
    particles: { kind: 'glint', n: 14 },
    features: [{ type: 'salt', x: 1250 }],
    tapAll: 'dust',
  },
  vesta: {
    type: 'ground',
    sky: SPACE_SKY,
    stars: 200,
    sun: { x: 0.18, y: 0.2, r: 16, color: '#fffaf0', glow: '#fff0c8' },
    layers: [
      { kind: 'peak', p: 0.22, x: 330, y: 470, h: 300, w: 1200, grooves: true, color: '#6f665c' },
      { kind: 'ridges', p: 0.5, y: 455, amp: 32, freq: 0.006, seed: 13, color: '#7d7368' },
    ],
    ground: { profile: 'arc', y: 505, grooves: true, colors: ['#978c7e', '#7b7165', '#5e554b'] },
    decor: [['rocks', 30, '#6f665b'], ['craters', 6]],
    particles: { kind: 'glint', n: 8 },
    features: [{ type: 'floatrock' }],
    tapAll: 'dust',
  },
  psyche: {
    type: 'ground',
    sky: SPACE_SKY,
    stars: 200,
    sun: { x: 0.7, y: 0.16, r: 15, color: '#fffaf0', glow: '#fff0c8' },
    layers: [
      { kind: 'ridges', p: 0.25, y: 430, amp: 46, freq: 0.006, seed: 15, shiny: true, color: '#565b63' },
      { kind: 'boulders', p: 0.52, y: 470, seed: 16, color: '#767b84' },
    ],
    ground: { profile: 'arc', y: 505, metal: true, colors: ['#a9aeb5', '#8c9199', '#6d727a'] },
    decor: [['nugget', 12], ['rocks', 16, '#7d828a']],
    particles: { kind: 'glint', n: 30 },
    features: [{ type: 'metal' }],
    tapAll: 'dust',
  },
  redspot: {
    type: 'sky',
    sky: ['#c69d78', '#e2c29b', '#f1dcbb'],
    sky2: { kind: 'swirl', x: 0.56, y: 0.42, r: 330, colors: ['#c4644a', '#de9670', '#f1d6b6'] },
    layers: [
      { kind: 'bands', p: 0.3, y: 470, h: 60, speed: -14, seed: 1, color: '#d9b28a' },
      { kind: 'bands', p: 0.55, y: 510, h: 70, speed: 20, seed: 2, color: '#eedbbf' },
    ],
    deck: { y: 552, colors: ['#f0dcc0', '#e2c29d'] },
    particles: { kind: 'streak', n: 20, color: '#fff4e2' },
    features: [{ type: 'swirl' }],
    tapAll: 'puff',
  },
  bands: {
    type: 'sky',
    sky: ['#b8885f', '#e8d2b1', '#d4ad86'],
    layers: [
      { kind: 'bands', p: 0.12, y: 150, h: 70, speed: 12, seed: 3, color: '#c49770' },
      { kind: 'bands', p: 0.2, y: 250, h: 60, speed: -16, seed: 4, color: '#f1e2c6' },
      { kind: 'bands', p: 0.32, y: 350, h: 70, speed: 20, seed: 5, color: '#b98660' },
      { kind: 'bands', p: 0.5, y: 450, h: 70, speed: -24, seed: 6, color: '#f0dfc1' },
    ],
    deck: { y: 552, colors: ['#e9d2ae', '#cfa880'] },
    particles: { kind: 'streak', n: 14, color: '#fff4e2' },
    features: [{ type: 'storms' }],
    tapAll: 'puff',
  },
  jpole: {
    type: 'sky',
    sky: ['#14203a', '#263a55', '#4b6577'],
    stars: 90,
    sky2: { kind: 'aurora', colors: ['#7fe3b9', '#7ccfe6', '#c69be8'] },
    layers: [
      { kind: 'cyclones', p: 0.35, y: 470, seed: 2, color: '#5d7a86', col2: '#89a4a8' },
    ],
    deck: { y: 556, colors: ['#7f9aa0', '#5f7b84'] },
    particles: { kind: 'glint', n: 10 },
    features: [{ type: 'aurora' }],
    tapAll: 'puff',
  },
  rings: {
    type: 'ground',
    sky: SPACE_SKY,
    stars: 220,
    sun: { x: 0.85, y: 0.14, r: 12, color: '#fffaf0', glow: '#fff0c8' },
    sky2: { kind: 'planet', planet: 'saturn', x: 0.26, y: 0.36, r: 270 },
    layers: [
      { kind: 'chunks', p: 0.2, y: 300, spread: 240, size: 10, n: 40, seed: 1, color: '#c9d3dc' },
      { kind: 'chunks', p: 0.45, y: 380, spread: 200, size: 20, n: 26, seed: 2, color: '#dfe6ec' },
    ],
    ground: { profile: 'chunks', y: 505, colors: ['#edf2f6', '#d0dbe4', '#aebdca'] },
    particles: { kind: 'glint', n: 30 },
    features: [{ type: 'icechunk' }],
    tapAll: 'dust',
    gravity: 0.06,
  },
  hexagon: {
    type: 'sky',
    sky: ['#7a8d9f', '#b4b59d', '#e3d3a8'],
    sky2: { kind: 'hexagon', x: 0.5, y: 0.34, r: 300 },
    layers: [
      { kind: 'puffs', p: 0.3, y: 430, spread: 70, speed: 8, seed: 4, color: '#e6d6a9' },
      { kind: 'clouds', p: 0.58, y: 505, speed: 14, seed: 5, color: '#e9d9b0' },
    ],
    deck: { y: 552, colors: ['#f0e2bb', '#dcc89a'] },
    particles: { kind: 'streak', n: 10, color: '#fffbea' },
    features: [{ type: 'hexagon' }],
    tapAll: 'puff',
  },
  diamonds: {
    type: 'sky',
    sky: ['#3e3236', '#6e5446', '#ad8460'],
    layers: [
      { kind: 'puffs', p: 0.2, y: 190, spread: 90, speed: 6, seed: 6, color: '#5d4943' },
      { kind: 'puffs', p: 0.38, y: 320, spread: 120, speed: 10, seed: 7, color: '#7b5e4b' },
      { kind: 'clouds', p: 0.6, y: 495, speed: 16, seed: 8, color: '#9b7656' },
    ],
    deck: { y: 552, colors: ['#b78d65', '#99714f'] },
    particles: { kind: 'diamond', n: 34 },
    features: [{ type: 'storms', glow: '#ffe7b8' }],
    tapAll: 'diamonds',
  },
  haze: {
    type: 'sky',
    sky: ['#79bec4', '#a7dad8', '#d4efea'],
    sun: { x: 0.8, y: 0.2, r: 18, color: '#ffffff', glow: '#effffc', hazy: true },
    layers: [
      { kind: 'haze', p: 0.12, y: 300, speed: 4, seed: 1, color: '#b4e0de' },
      { kind: 'puffs', p: 0.3, y: 300, spread: 160, speed: 7, seed: 2, color: '#c9eeea' },
      { kind: 'haze', p: 0.55, y: 480, speed: 10, seed: 3, color: '#c6ebe7' },
    ],
    deck: { y: 552, colors: ['#dcf3ef', '#bfe3de'] },
    particles: { kind: 'mist', n: 14, color: '#f2fffd' },
    tapAll: 'puff',
  },
  sideways: {
    type: 'sky',
    sky: ['#5b9cb1', '#94cbce', '#cfeee8'],
    stars: 40,
    sun: { x: 0.24, y: 0.27, r: 22, color: '#ffffff', glow: '#f4fff8' },
    layers: [
      { kind: 'puffs', p: 0.18, y: 330, spread: 120, speed: 6, seed: 3, tilt: -0.12, color: '#a9d9d7' },
      { kind: 'clouds', p: 0.42, y: 470, speed: 10, seed: 4, tilt: -0.12, color: '#bde3df' },
    ],
    deck: { y: 525, colors: ['#d9f1ec', '#b6dfd9'], tilt: -0.05 },
    particles: { kind: 'mist', n: 10, color: '#f2fffd' },
    features: [{ type: 'sunswap' }],
    tapAll: 'puff',
  },
  urings: {
    type: 'space',
    sky: ['#080b16', '#0f1424', '#181e30'],
    stars: 240,
    sun: { x: 0.12, y: 0.15, r: 10, color: '#ffffff', glow: '#f0f6ff' },
    sky2: { kind: 'planet', planet: 'uranus', x: 0.66, y: 0.42, r: 230, roll: 98 },
    layers: [
      { kind: 'dustband', p: 0.3, y: 300, seed: 1, color: '#585d66' },
      { kind: 'dustband', p: 0.62, y: 420, seed: 2, big: true, color: '#6b6f78' },
    ],
    particles: { kind: 'glint', n: 16 },
    features: [{ type: 'ringband' }],
    tapAll: 'dust',
  },
  wind: {
    type: 'sky',
    sky: ['#2a4a94', '#4b70be', '#7b9bda'],
    layers: [
      { kind: 'bands', p: 0.15, y: 230, h: 50, speed: -60, seed: 1, color: '#3d61ad' },
      { kind: 'bands', p: 0.3, y: 340, h: 60, speed: 90, seed: 2, color: '#5f86cf' },
      { kind: 'bands', p: 0.55, y: 460, h: 60, speed: -120, seed: 3, color: '#4c72c0' },
    ],
    deck: { y: 552, colors: ['#8eabe2', '#6e8fd2'] },
    particles: { kind: 'streak', n: 46, color: '#e9f0ff' },
    tapAll: 'gust',
    windy: true,
  },
  darkspot: {
    type: 'sky',
    sky: ['#20397a', '#3b5ea9', '#6c8ccd'],
    sky2: { kind: 'darkspot', x: 0.55, y: 0.42, rx: 330, ry: 130 },
    layers: [
      { kind: 'bands', p: 0.35, y: 480, h: 60, speed: -40, seed: 4, color: '#4a6db9' },
    ],
    deck: { y: 552, colors: ['#7f9ddb', '#5d7ec6'] },
    particles: { kind: 'streak', n: 24, color: '#e9f0ff' },
    features: [{ type: 'swirl', dark: true }],
    tapAll: 'puff',
  },
  nclouds: {
    type: 'sky',
    sky: ['#35569f', '#5679c2', '#8cade2'],
    layers: [
      { kind: 'cirrus', p: 0.18, y: 160, seed: 1, color: '#f4f7ff' },
      { kind: 'cirrus', p: 0.4, y: 280, seed: 2, color: '#ffffff' },
      { kind: 'bands', p: 0.62, y: 470, h: 60, speed: -50, seed: 3, color: '#6a8fd3' },
    ],
    deck: { y: 552, colors: ['#9db8e8', '#7d9cdb'] },
    particles: { kind: 'glint', n: 24 },
    tapAll: 'icesparkle',
  },
} as const satisfies Record<string, SceneStyle>;

/** The places where nobody lives are like others, in another light. */
const likeOthers: Readonly<Record<string, SceneStyle>> = {
  craterfield: styles.caloris,
  lavariver: { ...styles.maat, layers: [styles.maat.layers[0], { ...styles.maat.layers[1], h: 175, w: 1080 }] },
  earthvolcano: {
    ...styles.maat,
    sky: ['#17233d', '#754f57', '#e6a477'],
    sun: { x: 0.8, y: 0.2, r: 25, color: '#ffdeb0', glow: '#ffcc85' },
    layers: [
      { ...styles.maat.layers[0], color: '#78616b' },
      { ...styles.maat.layers[1], color: '#453e43' },
    ],
    haze: { color: '#a98177', strength: 0.1 },
  },
  dustplains: {
    ...styles.mpolar,
    sky: ['#8a5443', '#c68662', '#e6b38a'],
    layers: styles.sahara.layers.map((layer) => ({ ...layer, color: '#a36d51' })),
    ground: { profile: 'dunes', y: 520, colors: ['#b17755', '#925e45', '#684536'] },
    decor: [['rocks', 35, '#8b503a'], ['ripples', 25]],
    particles: { kind: 'dust', n: 65, color: '#e2b78e' },
  },
  cyclonesea: styles.redspot,
  cloudstorm: { ...styles.bands, sky: ['#5d4b3d', '#bd9368', '#eed6a4'] },
  iceclouds: {
    ...styles.nclouds,
    sky: ['#397c91', '#80bbc4', '#cae9e5'],
    sky2: { kind: 'aurora', colors: ['#71efcf', '#9ce8ef', '#b4b5f4'] },
    features: [{ type: 'aurora' }],
  },
  windtunnels: styles.wind,
};

/**
 * Joins the 27 inhabited places and the 8 others into one lookup. Should an id occur in both, the
 * row from likeOthers wins, as it is spread last. An unknown id yields undefined at run time,
 * whatever the Record type suggests. Copies are shallow: craterfield, cyclonesea and windtunnels
 * are the very objects of caloris, redspot and wind, and the rest share the nested parts that they
 * do not replace. Treat styles as read-only, because writing to one place could alter another, and
 * expect an edit to a scene to show in its lookalike.
 */
export const SCENE_STYLE: Readonly<Record<string, SceneStyle>> = { ...styles, ...likeOthers };
