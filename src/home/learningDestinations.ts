interface LearningDestination {
  id: string;
  label: { en: string; hi: string };
  /** The name of its reading cover; the maths world has a picture of its own. */
  cover?: 'english' | 'hindi' | 'counting' | 'picture' | 'stories' | 'words';
  route: string;
}

export const learningDestinations: readonly LearningDestination[] = [
  { id: 'maths', label: { en: 'Rizoz Ududa', hi: 'गणित की दुनिया' }, route: '/learn?world=maths' },
  { id: 'abc', label: { en: 'ABC with Uvi', hi: 'Uvi ke saath ABC' }, cover: 'english', route: '/alphabet-practice?group=upper' },
  { id: 'hindi', label: { en: 'हिन्दी अक्षर', hi: 'हिन्दी अक्षर' }, cover: 'hindi', route: '/alphabet-practice?group=vowels' },
  { id: 'numbers', label: { en: 'Counting to 100', hi: '100 tak gino' }, cover: 'counting', route: '/counting' },
  { id: 'draw', label: { en: 'Draw & colour', hi: 'Banao aur rang bharo' }, cover: 'picture', route: '/writing-practice' },
  { id: 'reading', label: { en: 'Reading games', hi: 'Padhne ke khel' }, cover: 'stories', route: '/read-speak' },
  { id: 'family', label: { en: 'My family', hi: 'Mera parivaar' }, cover: 'words', route: '/family-names' },
];

/** The youngest and the oldest age that a world suits; one without a row suits every child. */
const learningAgeTable: Readonly<Record<string, readonly [number, number]>> = {
  hindi: [3, 6],
  reading: [4, 6],
  numbers: [3, 6],
};

export function learningForAge(id: string, age: number | null | undefined) {
  const ages = Object.hasOwn(learningAgeTable, id) ? learningAgeTable[id] : undefined;
  const years = age ?? 3;
  return !ages || (years >= ages[0] && years <= ages[1]);
}
