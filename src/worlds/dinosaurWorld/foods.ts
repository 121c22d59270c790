/** What dinosaurs eat: its name in a sentence, and the colour of its crumbs. */
export const FOODS = {
  fern: { name: 'fern leaves', colour: '#598e54' },
  shoot: { name: 'horsetail shoots', colour: '#769944' },
  canopy: { name: 'tree leaves', colour: '#548a5b' },
  frond: { name: 'cycad fronds', colour: '#418667' },
  seed: { name: 'seed pods', colour: '#ab7541' },
  beetle: { name: 'beetles', colour: '#776246' },
  fish: { name: 'fish', colour: '#579dad' },
  meat: { name: 'meat', colour: '#c77c62' },
} as const;

export type Food = keyof typeof FOODS;

export const isGreen = (food: Food) => food === 'fern' || food === 'frond' || food === 'canopy' || food === 'shoot';
