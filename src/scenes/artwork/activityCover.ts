import { isSupportedClass } from '../../content/classes';
import { activityPlace } from '../../content/weekly/place';

/** Cells of the cover atlas, or the garden picture that has a sheet of its own. */
type CoverKey = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 'garden';

const making: Readonly<Record<string, CoverKey>> = { 1: 2, 2: 3, 3: 0 };
/** The first word that the title holds decides. */
const noticing: readonly (readonly [string, CoverKey])[] = [['senses', 4], ['shadow', 5], ['care', 2], ['spill', 7]];

/** Which cover an activity has; null where it shows a picture of its own. */
export function activityCoverKey({ id, title }: { id: string; title: string }): CoverKey | null {
  const place = activityPlace(id);
  if (!place || place.week > 3 || !isSupportedClass(place.classId)) return null;
  const { week, slot } = place;
  switch (slot) {
    case 'numbers':
      return 0;
    case 'pattern':
      return 1;
    case 'english':
    case 'hindi':
      return 3;
    case 'create':
      return making[week]!;
    case 'notice':
      return week === 1 ? 'garden' : (noticing.find(([word]) => title.toLowerCase().includes(word))?.[1] ?? 6);
  }
}
