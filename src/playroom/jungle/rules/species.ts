/** Who lives here, what each does when it is touched, and what it eats. */
export type Habitat = 'grassland' | 'river' | 'forest' | 'clearing' | 'bank' | 'canopy' | 'understory' | 'village';

/**
 * What an animal can do when touched. The name is also the key by which acting in stepAnimal.ts
 * finds the movement in acts, so a new one needs an entry there too.
 */
export type Action =
  | 'stalk' | 'trot' | 'sniff' | 'forage' | 'swim' | 'school' | 'march' | 'swing' | 'fly' | 'flutter' | 'hop' | 'leap' | 'dive' | 'wade' | 'roll'
  | 'curl' | 'hide' | 'wave' | 'peek' | 'stretch' | 'shake' | 'call' | 'sing' | 'scatter' | 'coil' | 'graze' | 'browse' | 'yawn' | 'look'
  | 'trunk' | 'earflap' | 'stamp' | 'peck';

/**
 * The keys serve twice: as the Food type, and at run time when food.ts asks whether a prop can be
 * eaten. A stone has no entry here, and so it is not offered to anybody.
 */
export const N_FOOD = {
  fruit: { name: 'Fruit', color: '#e5b05e' },
  leaf: { name: 'Leaves', color: '#82a864' },
  grass: { name: 'Grass', color: '#8faf70' },
  seed: { name: 'Seeds', color: '#d0b17a' },
  fishfood: { name: 'Fish', color: '#a5c2c0' },
  insects: { name: 'Insects', color: '#b7a07c' },
  nectar: { name: 'Nectar', color: '#dfad85' },
  meat: { name: 'Meat', color: '#ce9390' },
} as const;

export type Food = keyof typeof N_FOOD;

/**
 * One species as the other rules read it. The habitat does the most work: it sets where
 * keepInHabitat holds the animal, how long its meal lasts, whether it may take wet food, and
 * whether it walks towards food at all.
 */
interface Species {
  name: string;
  habitat: Habitat;
  /**
   * The two extra names are not actions, so the compiler refuses them in a list of touches.
   */
  behavior: Action | 'prowl' | 'surface';
  /** Times as large as a jaguar's little sister. */
  size: number;
}

/**
 * The order of the places matters, because the three tables at the end pick their values by
 * position. A new value belongs at the end, or their patterns must move with it.
 */
type Row = readonly [name: string, habitat: Habitat, behavior: Species['behavior'], size: number, actions: readonly Action[], diet: readonly Food[]];

/**
 * Here as const keeps the exact keys, from which Kind is made, while satisfies still checks each
 * row against Row. The actions stand in the order of the touches: a deer looks, grazes, hops and
 * then looks again. The order of a diet has no effect, as food.ts just asks whether the food is in
 * it.
 */
const rows = {
  lion: ['Lion', 'grassland', 'stalk', 1.3, ['call', 'stretch', 'roll'], ['meat']],
  elephant: ['Elephant', 'grassland', 'trunk', 1.8, ['trunk', 'earflap', 'stamp'], ['grass', 'leaf', 'fruit']],
  giraffe: ['Giraffe', 'grassland', 'browse', 1.6, ['browse', 'look', 'stretch'], ['leaf']],
  deer: ['Deer', 'grassland', 'graze', 0.9, ['look', 'graze', 'hop'], ['grass', 'leaf', 'fruit']],
  zebra: ['Zebra', 'grassland', 'graze', 1.1, ['shake', 'graze', 'trot'], ['grass']],
  rhino: ['Rhinoceros', 'grassland', 'sniff', 1.5, ['sniff', 'stamp', 'shake'], ['grass', 'leaf']],
  hippo: ['Hippopotamus', 'river', 'wade', 1.5, ['yawn', 'dive', 'wade'], ['grass']],
  jaguar: ['Jaguar', 'forest', 'prowl', 1.1, ['stalk', 'roll', 'stretch'], ['meat']],
  tapir: ['Lowland tapir', 'forest', 'sniff', 1.08, ['sniff', 'trot', 'shake'], ['fruit', 'leaf']],
  anteater: ['Giant anteater', 'clearing', 'sniff', 1.05, ['forage', 'sniff'], ['insects']],
  armadillo: ['Armadillo', 'forest', 'curl', 0.76, ['curl', 'roll'], ['insects', 'fruit']],
  capybara: ['Capybara', 'bank', 'wade', 0.95, ['wade', 'shake'], ['grass', 'leaf']],
  monkey: ['Howler monkey', 'canopy', 'swing', 1, ['swing', 'wave', 'peek'], ['fruit', 'leaf']],
  sloth: ['Three-toed sloth', 'canopy', 'stretch', 0.95, ['stretch', 'peek'], ['leaf']],
  toucan: ['Toucan', 'canopy', 'flutter', 0.82, ['fly', 'call'], ['fruit']],
  macaw: ['Scarlet macaw', 'canopy', 'flutter', 0.87, ['fly', 'call'], ['fruit', 'seed']],
  eagle: ['Harpy eagle', 'canopy', 'flutter', 1.05, ['fly', 'stretch'], ['meat']],
  frog: ['Three-striped poison frog', 'understory', 'hop', 0.75, ['hop', 'sing'], ['insects']],
  butterfly: ['Blue morpho butterfly', 'understory', 'flutter', 0.64, ['flutter'], ['nectar']],
  ants: ['Leafcutter ants', 'forest', 'march', 0.85, ['march'], ['leaf']],
  dolphin: ['Pink river dolphin', 'river', 'surface', 1.2, ['leap', 'dive'], ['fishfood']],
  otter: ['Giant river otter', 'river', 'dive', 0.95, ['roll', 'dive'], ['fishfood']],
  caiman: ['Caiman', 'river', 'swim', 1.12, ['swim', 'peek'], ['fishfood']],
  turtle: ['River turtle', 'bank', 'hide', 0.8, ['hide', 'swim'], ['leaf', 'fruit']],
  fish: ['River fish', 'river', 'school', 0.7, ['scatter', 'school'], ['seed', 'insects']],
  anaconda: ['Green anaconda', 'bank', 'coil', 1.05, ['coil', 'peek'], ['meat']],
  cow: ['Cow', 'village', 'graze', 1, ['graze', 'look', 'call'], ['grass', 'leaf']],
  dog: ['Dog', 'village', 'look', 1, ['look', 'hop', 'shake'], ['meat']],
  cat: ['Cat', 'village', 'stretch', 1, ['stretch', 'hop', 'look'], ['fishfood', 'meat']],
  goat: ['Goat', 'village', 'hop', 1, ['hop', 'browse', 'look'], ['leaf', 'grass']],
  sheep: ['Sheep', 'village', 'graze', 1, ['graze', 'hop', 'shake'], ['grass', 'leaf']],
  waterbuffalo: ['Water buffalo', 'village', 'stamp', 1, ['stamp', 'graze', 'look'], ['grass', 'leaf']],
  donkey: ['Donkey', 'village', 'trot', 1, ['trot', 'shake', 'graze'], ['grass', 'leaf']],
  horse: ['Horse', 'village', 'trot', 1, ['trot', 'stamp', 'graze'], ['grass', 'fruit']],
  hen: ['Hen', 'village', 'peck', 1, ['peck', 'look', 'flutter'], ['seed', 'insects']],
  duck: ['Duck', 'village', 'shake', 1, ['shake', 'peck', 'stretch'], ['seed', 'insects']],
  goose: ['Goose', 'village', 'stretch', 1, ['stretch', 'call', 'peck'], ['grass', 'seed']],
  pigeon: ['Pigeon', 'village', 'peck', 1, ['peck', 'flutter', 'look'], ['seed']],
} as const satisfies Record<string, Row>;

export type Kind = keyof typeof rows;
/**
 * Object.keys answers with plain strings, hence the cast. The order is that of the rows.
 */
export const kinds = Object.keys(rows) as Kind[];

/**
 * Turns the rows into a table by kind, holding what pick takes from each row. It runs once for
 * each table, when the module loads. Object.fromEntries forgets which keys it was given, so the
 * cast restores them; it holds because kinds comes from the same rows.
 */
const column = <Value>(pick: (row: Row) => Value) => Object.fromEntries(kinds.map((kind) => [kind, pick(rows[kind])])) as Readonly<Record<Kind, Value>>;

/**
 * For the deer this gives { name: 'Deer', habitat: 'grassland', behavior: 'graze', size: 0.9 }.
 */
export const N_SPECIES = column(([name, habitat, behavior, size]): Species => ({ name, habitat, behavior, size }));
/**
 * The empty places skip name, habitat, behavior and size.
 */
export const N_ACTIONS = column(([, , , , actions]) => actions);
export const N_DIET = column(([, , , , , diet]) => diet);
