/** Every sound of the house: when it is heard, and how many seconds it lasts. */
export const clips = {
  /** The ball tapped or fetched; drag sound of the ball. */
  ballbounce: 0.84,
  /** The dog's response. */
  bark: 0.25,
  /** Loop at the hive. */
  bees: 3.4,
  /** The garden's constant loop; television channel 1; the bird feeder; birdsong after birdseed. */
  birds: 5.1,
  /** Loop while blending. */
  blender: 3.01,
  /** Blowing out the candle; the pinwheel. */
  blow: 0.75,
  /** Loop of the pot on the lit hob. */
  boil: 3.01,
  /** The wind chimes. */
  chimemobile: 2.4,
  /** Food on the chopping board. */
  chop: 0.65,
  /** Dressing, bedding, sofa, towels, napkins, combs, toothbrushes, bouquets; drag sound of soft things. */
  cloth: 1.15,
  /** The curtains. */
  curtain: 1.5,
  /** Harvesting, the trowel, tapping the flower patch. */
  dig: 1.25,
  /** Plates, pans, lids, ladles, spoons, spatulas, the colander. */
  dishes: 0.65,
  /** Cupboard, fridge and wardrobe doors, the oven door, the washing machine door, the toilet lid. */
  door: 0.7,
  /** The hand drum. */
  drum: 0.3,
  /** Loop while the hair dryer is on. */
  dryer: 3.01,
  /** A bite by a person or a pet. */
  eat: 0.86,
  /** The toilet's flush. */
  flush: 4.3,
  /** Loop while the fridge is open. */
  fridge: 3.01,
  /** The hob lit. */
  gas: 0.8,
  /** The jar, the tins' lids, the blender filled, the alarm clock, the wash finished. */
  glass: 0.65,
  /** Oats and raisins in the bowl, detergent, seeds, birdseed; drag sound of grains and flakes. */
  grain: 1.15,
  /** Loop while the guitar is on; television channel 2. */
  guitar: 3.5,
  /** Loop while the extractor hood runs. */
  hood: 3.21,
  /** The iron switched on; clothes pressed. */
  iron: 1.25,
  /** Loop while the oven runs. */
  oven: 3.01,
  /** The toilet paper; the album's pages. */
  paper: 0.7,
  /** Drag sound of dishes and vessels. */
  plateslide: 0.76,
  /** Drinking, milk, smoothies, honey, filling a cup or bowl, the dog drinking, washing-up liquid. */
  pour: 1.5,
  /** Loop while the radio is on. */
  radio: 8.8,
  /** Rinsing a mouth. */
  rinse: 1.6,
  /** Loop while the shower runs; getting into the bath; things put in the bath; the duck. */
  shower: 3.21,
  /** Loops of the kitchen sink, the washbasin and the bath tap; filling, washing and soaping. */
  sink: 3.21,
  /** Loop of the pan on the lit hob; television channel 3. */
  sizzle: 3.01,
  /** The mouse's response; the mouse hiding. */
  squeak: 0.72,
  /** The staircases; drag sound of persons and pets. */
  steps: 0.88,
  /** Light switches, the lamp, radio, television, torch, candle lit, the oven finishing, a peg. */
  switch: 0.36,
  /** Loop while washing. */
  washer: 4.11,
  /** Watering beds and flowers; the sprinkler's loop. */
  watercan: 2.15,
  /** Drawers, baskets, the toy chest and detergent drawer, the blocks, sitting down, a full store; drag sound of everything else. */
  woodslide: 0.8,
  /** A bad taste. */
  yuck: 0.41,
  /** A good taste. */
  yum: 1.05,
} as const;

export type Clip = keyof typeof clips;

/** Those that go round without a seam, as long as something runs. */
export const flowing: ReadonlySet<Clip> = new Set([
  'bees', 'birds', 'blender', 'boil', 'dryer', 'fridge', 'guitar', 'hood', 'oven', 'radio', 'shower', 'sink', 'sizzle', 'washer', 'watercan',
]);
