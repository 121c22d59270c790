/** How an activity's steps are laid out: what the child looks at first, and what the picture asks. */
import { isSupportedClass } from '../content/classes';
import { activityPlace, lastWeek, type ActivityPlace } from '../content/weekly/place';

export type ActivityFamily = 'visual-choice' | 'event-reasoning' | 'pattern-sequence' | 'reading-language' | 'explore-canvas' | 'curiosity-observation';

const labels: Readonly<Record<ActivityFamily, { en: string; hi: string }>> = {
  'visual-choice': { en: 'Look and choose', hi: 'देखो और चुनो' },
  'event-reasoning': { en: 'Notice what changes', hi: 'बदलाव को देखो' },
  'pattern-sequence': { en: 'Find the pattern', hi: 'पैटर्न खोजो' },
  'reading-language': { en: 'Read, listen and tell', hi: 'पढ़ो, सुनो और बताओ' },
  'explore-canvas': { en: 'Explore together', hi: 'साथ मिलकर खोजें' },
  'curiosity-observation': { en: 'Look closely', hi: 'ध्यान से देखो' },
};

export const activityFamilyLabel = (family: ActivityFamily, language = 'en') => labels[family][language === 'hi' ? 'hi' : 'en'];

/** Counting is looking for the youngest; later something happens to the things that are counted. */
const numbersFamily = ({ week, classId }: ActivityPlace): ActivityFamily => (classId === 'nursery' || (classId === 'lkg' && week < 6) ? 'visual-choice' : 'event-reasoning');

/** Older children answer at a tap: their activities have no family. */
export function activityFamily(id: string): ActivityFamily | undefined {
  const place = activityPlace(id);
  if (!place || place.week > lastWeek || !isSupportedClass(place.classId)) return undefined;
  switch (place.slot) {
    case 'numbers':
      return numbersFamily(place);
    case 'notice':
      return 'curiosity-observation';
    case 'pattern':
      return 'pattern-sequence';
    case 'create':
      return place.week === 1 ? 'event-reasoning' : 'reading-language';
    case 'english':
    case 'hindi':
      return 'reading-language';
  }
}

/** Questions that ask in another way than the rest of their activity. */
const questionFamilies: Readonly<Record<string, Readonly<Record<number, ActivityFamily>>>> = {
  'w1-lkg-numbers': { 1: 'pattern-sequence' },
  'w1-ukg-numbers': { 1: 'pattern-sequence' },
  'w1-class-1-numbers': { 2: 'visual-choice' },
  'w1-class-2-numbers': { 2: 'visual-choice' },
  'w2-nursery-numbers': { 2: 'event-reasoning' },
  'w2-lkg-numbers': { 0: 'pattern-sequence', 2: 'event-reasoning' },
  'w2-ukg-numbers': { 1: 'pattern-sequence', 2: 'visual-choice' },
  'w2-class-1-numbers': { 2: 'visual-choice' },
  'w3-nursery-numbers': { 1: 'event-reasoning', 2: 'event-reasoning' },
  'w3-lkg-numbers': { 1: 'event-reasoning', 2: 'event-reasoning' },
  'w3-ukg-numbers': { 2: 'visual-choice' },
  'w3-class-1-create': { 1: 'event-reasoning' },
  'w3-class-2-create': { 0: 'event-reasoning', 1: 'event-reasoning' },
};

export function activityQuestionFamily(id: string, question: number) {
  const family = activityFamily(id);
  if (!family || ![0, 1, 2].includes(question)) return undefined;
  return questionFamilies[id]?.[question] ?? family;
}

/** Choices for the smallest fingers are higher. */
export const activityTargetSize = (classId?: string) => (['nursery', 'lkg', 'ukg'].includes(classId ?? '') ? 56 : 48);
