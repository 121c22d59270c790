/**
 * Describes nursery activities so closely that many mistakes in the plan's tables fail to compile.
 * `NurseryConfigs` gives each kind its own settings, and `NurserySetup` turns that table into a
 * union told apart by `kind`. A `NurseryRow` adds the words, age and id to such a setup, and a
 * `NurseryActivity` adds the week, the companion and the recordings. What types cannot express,
 * such as a target being among the choices, is left to the plan's test.
 */
export type NurseryCompanion = 'pelu' | 'rupo' | 'uvi';
export type NurseryLanguage = 'en' | 'hinglish';
export type NurseryText = Readonly<Record<NurseryLanguage, string>>;
export type NurseryAge = 2 | 3 | 4 | 5;
export type NurseryWeek = 1 | 2 | 3 | 4 | 5 | 6;

/** A picture whose key is also the English word for it. */
export type PictureWord =
  | 'snack' | 'clap' | 'wash' | 'dry'
  | 'apple' | 'orange' | 'banana' | 'tomato' | 'carrot' | 'bean'
  | 'ball' | 'teddy' | 'cup' | 'block' | 'coin' | 'bell' | 'lamp' | 'basket'
  | 'soil' | 'pot' | 'plant' | 'sprout' | 'root' | 'bud' | 'flower' | 'leaf' | 'twig' | 'trowel'
  | 'can' | 'stone' | 'wood'
  | 'sun' | 'moon' | 'rain' | 'water'
  | 'cat' | 'bird' | 'bee' | 'butterfly' | 'rabbit' | 'nest'
  | 'circle' | 'square' | 'triangle'
  | 'mother' | 'father' | 'grandma' | 'grandpa' | 'sister' | 'brother' | 'friend';

export type Dye = 'red' | 'yellow' | 'blue';
/**
 * Three dyes times six things make 18 keys. The part before the hyphen is the dye, which is also
 * the name of the basket in a sort by colour.
 */
type DyedPicture = `${Dye}-${'apple' | 'banana' | 'ball' | 'flower' | 'circle' | 'square'}`;
type BigOrSmallPicture = `${'big' | 'small'}-${PictureWord}`;

export type NurseryPicture =
  | PictureWord
  | DyedPicture
  | BigOrSmallPicture
  | `medium-${PictureWord}`
  | `letter-${'a' | 'm' | 's'}`;

export type TraceShape =
  | 'rain' | 'hill' | 'circle' | 'road' | 'wave' | 'zigzag' | 'loop'
  | 'spiral' | 'bridge' | 'vine' | 'leafedge' | 'blanket' | 'handle';

export type Place = 'above' | 'left' | 'inside' | 'right' | 'below' | 'outside';

type Pair<T> = readonly [T, T];
type Trio<T> = readonly [T, T, T];
/**
 * At least one entry: an empty list does not compile, and the first element is known to be there.
 */
type Some<T> = readonly [T, ...T[]];
/**
 * Accepts `{}` but no property with a value. The plain type `{}` would let through nearly
 * anything.
 */
type Nothing = Readonly<Record<string, never>>;

type SortBins = ['food', 'toys'] | ['round', 'square'] | ['growing', 'made'] | ['floats', 'sinks'];

/**
 * `Bins` is a bare type parameter, so the condition is applied to each pair of `SortBins`
 * separately. A row with the bins `food` and `toys` can then map its items to these two only; over
 * the whole union, `round` would be accepted there as well.
 */
type SortByMapping<Bins> = Bins extends Pair<string>
  ? {
      /**
       * Declared as absent so that `property` can be read on the whole `SortConfig` union and
       * tells its members apart.
       */
      readonly property?: undefined;
      readonly items: Some<NurseryPicture>;
      readonly bins: Readonly<Bins>;
      /**
       * Partial, because a row maps just its own items. The compiler does not notice an item that
       * was forgotten; the plan's test does, as the item then falls into no basket.
       */
      readonly mapping: Readonly<Partial<Record<NurseryPicture, Bins[number]>>>;
    }
  : never;

/**
 * Colour and size need no mapping, since the key itself names the basket: `red-ball` goes to
 * `red`, `big-cup` to `big`.
 */
type SortConfig =
  | { readonly property: 'colour'; readonly items: Some<DyedPicture>; readonly bins: Pair<Dye>; readonly mapping?: undefined }
  | { readonly property: 'size'; readonly items: Some<BigOrSmallPicture>; readonly bins: readonly ['big', 'small']; readonly mapping?: undefined }
  | SortByMapping<SortBins>;

// The page offers these halves by itself when a row names none.
type HalvesConfig =
  | { readonly targets: readonly ['apple' | 'butterfly', ...('apple' | 'ball')[]]; readonly options?: undefined }
  | { readonly targets: Some<NurseryPicture>; readonly options: Some<Some<NurseryPicture>> };

// Only wood and leaf float in the page's tank, so nothing else that really floats may be tried there.
type TankObject = 'wood' | 'leaf' | 'stone' | 'coin' | 'bell' | 'trowel' | 'bean' | 'carrot';

type ShareFriend = 'leaf' | 'flower' | 'rabbit' | 'teddy';

/** What each kind of activity sets out. */
export interface NurseryConfigs {
  count: { readonly item: NurseryPicture; readonly targets: Some<1 | 2 | 3>; readonly scene?: 'rabbit' };
  water: Nothing;
  sort: SortConfig;
  turns: Nothing;
  find: { readonly choices: Some<NurseryPicture>; readonly targets: Some<NurseryPicture> };
  trace: { readonly shape: TraceShape };
  pack: {
    readonly items: Some<NurseryPicture>;
    readonly targets: Some<NurseryPicture>;
    readonly scene: 'picnic' | 'garden' | 'play';
  };
  grow: Nothing;
  music: Nothing;
  pairs: { readonly pairs: Pair<NurseryPicture> | Trio<NurseryPicture> };
  halves: HalvesConfig;
  hidden: { readonly targets: Some<NurseryPicture> };
  sound: { readonly targets: Some<'bell' | 'clap'> };
  shapes: { readonly targets: Some<'circle' | 'square' | 'triangle'> };
  sequence: { readonly items: Some<NurseryPicture>; readonly targets: Some<NurseryPicture> };
  family: Nothing;
  float: {
    readonly items: Pair<TankObject> | Trio<TankObject> | readonly [TankObject, TankObject, TankObject, TankObject];
  };
  mix: { readonly pairs: Some<Pair<Dye>> };
  different: { readonly sets: Some<Trio<NurseryPicture>> };
  needs: { readonly targets: Some<readonly [NurseryPicture, 'nest' | 'water' | 'carrot']> };
  pattern: { readonly sets: Some<Some<NurseryPicture>>; readonly scene?: 'train' };
  wind: Nothing;
  act: { readonly targets: Some<NurseryPicture> };
  shadow: Nothing;
  ramp: Nothing;
  sow: {
    /**
     * One set of choices for each round, matched to `targets` by place: the second set has to
     * contain `soil`.
     */
    readonly choices: Trio<Some<'bean' | 'soil' | 'can' | 'leaf' | 'stone' | 'ball' | 'twig' | 'basket' | 'bell'>>;
    readonly targets: readonly ['bean', 'soil', 'can'];
  };
  share: {
    readonly setting: 'pots' | 'picnic';
    readonly item: 'bean' | 'stone' | 'apple' | 'orange' | 'carrot';
    readonly friends: Pair<ShareFriend>;
    /**
     * Even numbers only, so that two friends can get the same: 6 makes 3 and 3.
     */
    readonly total: 2 | 4 | 6 | 8;
  };
  memory: { readonly sets: Some<Pair<NurseryPicture> | Trio<NurseryPicture>> };
  puzzle: { readonly picture: NurseryPicture; readonly cols: 2 | 3 | 4; readonly rows: 1 | 2 | 3 | 4 };
  compare: { readonly item: NurseryPicture; readonly sets: Some<Some<number>>; readonly which: 'more' | 'fewer' };
  order: { readonly items: Trio<NurseryPicture> };
  /** Key and spoken word are one here, so only plain words will do. */
  initial: { readonly cue: PictureWord; readonly choices: Some<PictureWord>; readonly targets: readonly [PictureWord] };
  position: { readonly item: NurseryPicture; readonly targets: Some<Place> };
}

export type NurseryKind = keyof NurseryConfigs;

/**
 * Builds one member for each kind and then joins them, so `kind` and `config` stay tied and a
 * switch on `kind` narrows `config`. Two independent unions would let a `trace` carry the settings
 * of a `pack`.
 */
type NurserySetup = {
  [Kind in NurseryKind]: { readonly kind: Kind; readonly config: NurseryConfigs[Kind] };
}[NurseryKind];

type NurseryId =
  | `n3-${1 | 2 | 3}-${NurseryCompanion}-${string}`
  | `nx-${1 | 2 | 3}-${NurseryCompanion}-${string}`
  | `n${4 | 5 | 6}-${NurseryCompanion}-${string}`;

/** One activity as the plan's tables write it. */
export type NurseryRow = NurserySetup & {
  /**
   * The pattern leaves the ending open, so it cannot stop two rows from sharing an id; the plan's
   * test does. Saved turns are kept under the id, so a renamed activity no longer matches them.
   */
  readonly id: NurseryId;
  readonly age: NurseryAge;
  /** The next week waits for the core activities only. */
  readonly core: boolean;
  readonly area?: 'read' | 'write';
  readonly title: NurseryText;
  /** What the companion says, round by round; later rounds repeat the last line. */
  readonly steps: Some<NurseryText>;
  /** Said after a wrong try. */
  readonly hint: NurseryText;
  readonly learn: string;
};

/** The recording of every line an activity speaks. */
export interface NurseryClips {
  /**
   * In the order of the row's `steps`, one clip for each: `nurseryScripts` finds the text of a
   * clip by its index.
   */
  readonly steps: readonly string[];
  readonly hint: string;
}

export type NurseryActivity = NurseryRow & {
  readonly week: NurseryWeek;
  readonly companion: NurseryCompanion;
  /**
   * Derived from the companion and the exact lines, as `nurseryClips` does it. If a line changes
   * and its clip id does not, `nurseryScripts` pairs the old id with the new words.
   */
  readonly audio: Readonly<Record<NurseryLanguage, NurseryClips>>;
};
