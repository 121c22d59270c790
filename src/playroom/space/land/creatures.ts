/** Everyone a child can greet. A creature lives on one planet only, often in two or three of its places. */
interface CreatureRow {
  /**
   * The name in words. It is separate from the key in the table below, which is what code goes by.
   */
  name: string;
  /** The body that draws it, and which of its looks. */
  kind: CreatureKind;
  /**
   * Tells apart creatures that share a kind: the rollers are 'fuzzy', 'rock' and 'ice'. A kind may
   * also have a plain look without any variant, as the hopper has beside its 'bunny'. This is an
   * ordinary string, so the compiler doesn't notice a misspelt one.
   */
  variant?: string;
  /** It lives on Earth, too, outside of this game. */
  real?: true;
  /** How many live around each home. */
  n?: number;
  /**
   * Not true to scale: the range runs from 18 for the Salt Sprite to 170 for the Blue Whale, and a
   * Dung Beetle of 22 stands beside a Camel of 96.
   */
  size: number;
  /**
   * Chosen for each creature and not implied by its kind: the Weddell Seal lies while the Haze
   * Seal floats, and one penguin walks while the other skates. A word outside this list is refused
   * when the table is compiled.
   */
  move: 'crawl' | 'walk' | 'cling' | 'skate' | 'hop' | 'peek' | 'roll' | 'lie' | 'float' | 'swim' | 'fly' | 'orbit';
  /**
   * In the table, those that crawl, walk or cling have a speed, from 9 for the Sizzle Snail to 52
   * for the Fennec Fox; the other ways of moving go without. The type doesn't enforce this, so a
   * new walker without a speed would still compile, and code that reads it has to allow for
   * undefined.
   */
  speed?: number;
  /** Its call and how high that is, in hertz. */
  voice: { t: string; f: number };
  /**
   * Only the body colour is certain to be there. The others vary from row to row, even within a
   * kind: the Puff Jelly has a glow but no belly.
   */
  c: Palette;
}

/**
 * Several creatures can share one kind and differ in variant, size, colours or voice: the Glitter
 * Goat and the Ridge Ram are both a 'goat', with calls at 520 and 380 hertz. A row can't use a
 * kind that isn't listed here, so a new one has to be added to this union first.
 */
export type CreatureKind =
  | 'snail' | 'hopper' | 'gecko' | 'mole' | 'tortoise' | 'crab' | 'goat' | 'jelly' | 'whale' | 'turtle' | 'octopus' | 'penguin' | 'seal'
  | 'camel' | 'fox' | 'beetle' | 'roller' | 'worm' | 'fluff' | 'sprite' | 'fish' | 'ray' | 'bird' | 'bee' | 'squid';

/** A creature has the colours that its body reads. */
export type Palette = Readonly<{ body: string } & Partial<Record<'belly' | 'accent' | 'shell' | 'nose' | 'horn' | 'glow' | 'beak' | 'ear' | 'ball' | 'shine' | 'wing', string>>>;

/**
 * Each key is the creature's id, so renaming a key changes the id wherever it is used. The
 * "satisfies" at the end checks every row against CreatureRow yet keeps the exact keys; declaring
 * the table as a Record of strings instead would turn CreatureId into plain string. The id isn't
 * written in the rows, as it is added from the key below. Where n is given it is 2 to 4; a row
 * without it leaves the number to whoever reads it.
 */
const rows = {
  'sizzle-snail': { name: 'Sizzle Snail', kind: 'snail', size: 34, move: 'crawl', speed: 9, voice: { t: 'squeak', f: 950 }, c: { body: '#e9a46e', belly: '#f6cf9f', accent: '#fff6dc', shell: '#dfe4e6' } },
  'crater-hopper': { name: 'Crater Hopper', kind: 'hopper', size: 46, move: 'hop', voice: { t: 'boing', f: 300 }, c: { body: '#b7a5d8', belly: '#e8dff2', accent: '#f2b16e' } },
  'cliff-gecko': { name: 'Cliff Gecko', kind: 'gecko', size: 30, move: 'cling', speed: 16, voice: { t: 'chirp', f: 1500 }, c: { body: '#7fb3a2', belly: '#d2e9d9', accent: '#f0c35c' } },
  'peek-mole': { name: 'Peek Mole', kind: 'mole', n: 3, size: 34, move: 'peek', voice: { t: 'squeak', f: 700 }, c: { body: '#71809f', belly: '#b0bcd4', accent: '#a6ecf4', nose: '#ee9f93' } },
  'lava-tortoise': { name: 'Lava Tortoise', kind: 'tortoise', size: 46, move: 'walk', speed: 10, voice: { t: 'rumble', f: 110 }, c: { body: '#8f7c69', belly: '#b9a189', accent: '#f59b4a', shell: '#5f4b42' } },
  'pebble-crab': { name: 'Pebble Crab', kind: 'crab', size: 30, move: 'walk', speed: 42, voice: { t: 'click', f: 1800 }, c: { body: '#d9845f', belly: '#f0b98f', accent: '#f7ddb2' } },
  'glitter-goat': { name: 'Glitter Goat', kind: 'goat', size: 48, move: 'cling', speed: 22, voice: { t: 'baa', f: 520 }, c: { body: '#d2bfa8', belly: '#f1e6d6', accent: '#fff3c4', horn: '#dde1e8' } },
  'puff-jelly': { name: 'Puff Jelly', kind: 'jelly', n: 3, size: 42, move: 'float', voice: { t: 'bubble', f: 600 }, c: { body: '#f3c3a2', accent: '#fff1dc', glow: '#ffdcb8' } },
  'fog-whale': { name: 'Fog Whale', kind: 'whale', variant: 'fog', size: 130, move: 'float', voice: { t: 'whale', f: 190 }, c: { body: '#d9c4a8', belly: '#f3e7d4', accent: '#f4b289' } },
  'blue-whale': { name: 'Blue Whale', kind: 'whale', real: true, size: 170, move: 'swim', voice: { t: 'whale', f: 120 }, c: { body: '#5f819e', belly: '#abc2d1', accent: '#86a4ba' } },
  'sea-turtle': { name: 'Sea Turtle', kind: 'turtle', real: true, size: 58, move: 'swim', voice: { t: 'bubble', f: 420 }, c: { body: '#9db47c', accent: '#cdb77d', shell: '#7d6c4d' } },
  octopus: { name: 'Octopus', kind: 'octopus', real: true, size: 46, move: 'swim', voice: { t: 'bubble', f: 820 }, c: { body: '#e08a77', belly: '#f3baa8', accent: '#c4635a' } },
  penguin: { name: 'Emperor Penguin', kind: 'penguin', real: true, n: 3, size: 52, move: 'walk', speed: 14, voice: { t: 'honk', f: 520 }, c: { body: '#34404f', belly: '#f6f3ea', accent: '#f2c15a', beak: '#e98a5b' } },
  seal: { name: 'Weddell Seal', kind: 'seal', real: true, size: 54, move: 'lie', voice: { t: 'arf', f: 340 }, c: { body: '#6c7786', belly: '#a9b1bc', accent: '#4f5967' } },
  camel: { name: 'Camel', kind: 'camel', real: true, size: 96, move: 'walk', speed: 16, voice: { t: 'hmm', f: 150 }, c: { body: '#c99b63', belly: '#e2c08f', accent: '#a77a49' } },
  'fennec-fox': { name: 'Fennec Fox', kind: 'fox', real: true, size: 34, move: 'walk', speed: 52, voice: { t: 'yip', f: 1250 }, c: { body: '#eac690', belly: '#f8e9cb', accent: '#d99a68', ear: '#f2b9a0' } },
  'dung-beetle': { name: 'Dung Beetle', kind: 'beetle', variant: 'ball', real: true, size: 22, move: 'walk', speed: 12, voice: { t: 'click', f: 2300 }, c: { body: '#3f4b40', accent: '#7d8c6d', ball: '#a27e54' } },
  'ridge-ram': { name: 'Ridge Ram', kind: 'goat', size: 50, move: 'cling', speed: 24, voice: { t: 'baa', f: 380 }, c: { body: '#ab6650', belly: '#dba383', accent: '#f2dfc3', horn: '#f2dfc3' } },
  'dusty-roller': { name: 'Dusty Roller', kind: 'roller', variant: 'fuzzy', size: 38, move: 'roll', voice: { t: 'giggle', f: 700 }, c: { body: '#db9c6e', belly: '#f2c79f', accent: '#b96d49' } },
  'sand-wiggler': { name: 'Sand Wiggler', kind: 'worm', n: 2, size: 56, move: 'peek', voice: { t: 'wiggle', f: 500 }, c: { body: '#e48f6c', belly: '#f5c4a5', accent: '#b35f45' } },
  'frost-fluff': { name: 'Frost Fluff', kind: 'fluff', n: 2, size: 40, move: 'hop', voice: { t: 'achoo', f: 900 }, c: { body: '#f5eef2', belly: '#ffffff', accent: '#e7b4c3' } },
  'salt-sprite': { name: 'Salt Sprite', kind: 'sprite', n: 4, size: 18, move: 'float', voice: { t: 'twinkle', f: 1800 }, c: { body: '#ffffff', accent: '#bfe7ff', glow: '#e9f7ff' } },
  'boing-bunny': { name: 'Boing Bunny', kind: 'hopper', variant: 'bunny', size: 40, move: 'hop', voice: { t: 'boing', f: 420 }, c: { body: '#cbc5db', belly: '#f0ebf7', accent: '#f2a6b4' } },
  'pebble-roly': { name: 'Pebble Roly', kind: 'roller', variant: 'rock', size: 32, move: 'roll', voice: { t: 'giggle', f: 520 }, c: { body: '#9c968e', belly: '#c0bab0', accent: '#7b756e' } },
  'magnet-beetle': { name: 'Magnet Beetle', kind: 'beetle', variant: 'magnet', n: 3, size: 24, move: 'walk', speed: 22, voice: { t: 'clink', f: 1500 }, c: { body: '#909aa9', accent: '#d9603f', shine: '#eef2f6' } },
  'swirl-fish': { name: 'Swirl Fish', kind: 'fish', variant: 'swirl', n: 3, size: 34, move: 'orbit', voice: { t: 'blub', f: 700 }, c: { body: '#e78b63', belly: '#f7caa9', accent: '#fff0d6' } },
  'storm-ray': { name: 'Storm Ray', kind: 'ray', size: 84, move: 'fly', voice: { t: 'whoosh', f: 300 }, c: { body: '#bb9176', belly: '#eddac4', accent: '#fff3e0' } },
  'zap-jelly': { name: 'Zap Jelly', kind: 'jelly', variant: 'zap', n: 2, size: 44, move: 'float', voice: { t: 'zap', f: 900 }, c: { body: '#bfd8e7', accent: '#fff6b8', glow: '#e9f6ff' } },
  'glow-owl': { name: 'Glow Owl', kind: 'bird', variant: 'owl', size: 46, move: 'fly', voice: { t: 'hoot', f: 420 }, c: { body: '#6fa6a0', belly: '#d1efe1', accent: '#b6f2c6' } },
  'ring-skater': { name: 'Ring Skater', kind: 'penguin', variant: 'skater', n: 2, size: 44, move: 'skate', voice: { t: 'honk', f: 720 }, c: { body: '#7fa7c9', belly: '#eef6fa', accent: '#cfe9f6', beak: '#f2c46a' } },
  'hex-bee': { name: 'Hex Bee', kind: 'bee', n: 3, size: 26, move: 'fly', voice: { t: 'buzz', f: 220 }, c: { body: '#f1c65c', accent: '#6b5a43', wing: '#fff8e6' } },
  'gold-glider': { name: 'Gold Glider', kind: 'bird', variant: 'glider', size: 56, move: 'fly', voice: { t: 'tweet', f: 1300 }, c: { body: '#e4c074', belly: '#f8e9c4', accent: '#c98a50' } },
  'gem-gobbler': { name: 'Gem Gobbler', kind: 'fluff', variant: 'gobbler', size: 48, move: 'float', voice: { t: 'munch', f: 600 }, c: { body: '#c99bd6', belly: '#edd8f3', accent: '#bdf0ff' } },
  'haze-seal': { name: 'Haze Seal', kind: 'seal', variant: 'float', size: 58, move: 'float', voice: { t: 'arf', f: 520 }, c: { body: '#90c8ca', belly: '#d8f1ef', accent: '#5f9fa5' } },
  'tilt-roly': { name: 'Tilt Roly', kind: 'roller', variant: 'ice', n: 2, size: 34, move: 'roll', voice: { t: 'giggle', f: 900 }, c: { body: '#c1e6eb', belly: '#ecf9f9', accent: '#7fbac4' } },
  'glimmer-wisp': { name: 'Glimmer Wisp', kind: 'sprite', variant: 'wisp', n: 3, size: 26, move: 'float', voice: { t: 'twinkle', f: 1400 }, c: { body: '#ecfbff', accent: '#9fe0e6', glow: '#d6fbff' } },
  'dusk-moth': { name: 'Dusk Moth', kind: 'bird', variant: 'moth', size: 42, move: 'fly', voice: { t: 'flutter', f: 800 }, c: { body: '#706d91', belly: '#bbb6d8', accent: '#ead68f' } },
  'kite-squid': { name: 'Kite Squid', kind: 'squid', size: 54, move: 'fly', voice: { t: 'whoosh', f: 500 }, c: { body: '#90b2ea', belly: '#d8e4fa', accent: '#f5f0ff' } },
  'whirl-bug': { name: 'Whirl Bug', kind: 'bee', variant: 'whirl', n: 3, size: 24, move: 'orbit', voice: { t: 'buzz', f: 330 }, c: { body: '#80d2d7', accent: '#2f4f7a', wing: '#e9fbff' } },
  'blue-puffer': { name: 'Blue Puffer', kind: 'fish', variant: 'puffer', n: 2, size: 42, move: 'float', voice: { t: 'blub', f: 500 }, c: { body: '#709cdc', belly: '#d1e1f8', accent: '#f6e3a1' } },
} satisfies Record<string, CreatureRow>;

/**
 * Taken from the keys of the table, so a new row extends it by itself, and a misspelt id such as
 * 'octopuss' doesn't compile.
 */
export type CreatureId = keyof typeof rows;
/**
 * A row together with its own key, so that code which is handed a creature can tell which one it
 * is without being given the id as well. The optional fields stay optional here, whatever the
 * single row holds.
 */
export interface CreatureSpec extends CreatureRow {
  id: CreatureId;
}

/**
 * Copies each row and puts its key in as id, so CREATURES.octopus.id is 'octopus'. Object.entries
 * and Object.fromEntries know the keys only as strings, hence the cast; the compiler doesn't check
 * it, and it holds because every row is carried over under its own key. The copies are shallow:
 * voice and c are the same objects as in the table. Readonly keeps typed code from replacing a
 * creature, but doesn't freeze the fields inside one, and everyone shares these objects.
 */
export const CREATURES = Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { ...row, id }])) as unknown as Readonly<Record<CreatureId, CreatureSpec>>;
