/** All lessons, as they are written down: one file each, which is read only when somebody opens the lesson. */
import type { WrittenLesson } from './lesson';
import { lesson as class1English } from './lessons/class-1-english';
import { lesson as class1Hindi } from './lessons/class-1-hindi';
import { lesson as class1Maths } from './lessons/class-1-maths';
import { lesson as class2English } from './lessons/class-2-english';
import { lesson as class2Hindi } from './lessons/class-2-hindi';
import { lesson as class2Maths } from './lessons/class-2-maths';
import { lesson as class3English } from './lessons/class-3-english';
import { lesson as class3Hindi } from './lessons/class-3-hindi';
import { lesson as class3Maths } from './lessons/class-3-maths';
import { lesson as class4English } from './lessons/class-4-english';
import { lesson as class4Hindi } from './lessons/class-4-hindi';
import { lesson as class4Maths } from './lessons/class-4-maths';
import { lesson as class5English } from './lessons/class-5-english';
import { lesson as class5Hindi } from './lessons/class-5-hindi';
import { lesson as class5Maths } from './lessons/class-5-maths';
import { lesson as evsLaC3Ch01G01 } from './lessons/evs-la-c3-ch01-g01';
import { lesson as evsLaC3Ch02G06 } from './lessons/evs-la-c3-ch02-g06';
import { lesson as evsLaC4Ch01G01 } from './lessons/evs-la-c4-ch01-g01';
import { lesson as evsLaC4Ch02G01 } from './lessons/evs-la-c4-ch02-g01';
import { lesson as evsLaC5Ch01G10 } from './lessons/evs-la-c5-ch01-g10';
import { lesson as evsLaC5Ch02G01 } from './lessons/evs-la-c5-ch02-g01';
import { lesson as gkC1Ch01G1 } from './lessons/gk-c1-ch01-g1';
import { lesson as gkC1Ch02G1 } from './lessons/gk-c1-ch02-g1';
import { lesson as gkC2Ch01G1 } from './lessons/gk-c2-ch01-g1';
import { lesson as gkC2Ch02G1 } from './lessons/gk-c2-ch02-g1';
import { lesson as gkC3Ch01G1 } from './lessons/gk-c3-ch01-g1';
import { lesson as gkC3Ch02G1 } from './lessons/gk-c3-ch02-g1';
import { lesson as gkC4Ch01G1 } from './lessons/gk-c4-ch01-g1';
import { lesson as gkC4Ch02G1 } from './lessons/gk-c4-ch02-g1';
import { lesson as gkC5Ch01G1 } from './lessons/gk-c5-ch01-g1';
import { lesson as gkC5Ch02G1 } from './lessons/gk-c5-ch02-g1';
import { lesson as lkgEnglish } from './lessons/lkg-english';
import { lesson as lkgHindi } from './lessons/lkg-hindi';
import { lesson as lkgMaths } from './lessons/lkg-maths';
import { lesson as mathsC1Ch01G1 } from './lessons/maths-c1-ch01-g1';
import { lesson as mathsC1Ch02G1 } from './lessons/maths-c1-ch02-g1';
import { lesson as mathsC2Ch01G1 } from './lessons/maths-c2-ch01-g1';
import { lesson as mathsC2Ch02G1 } from './lessons/maths-c2-ch02-g1';
import { lesson as mathsC3Ch01G1 } from './lessons/maths-c3-ch01-g1';
import { lesson as mathsC3Ch02G1 } from './lessons/maths-c3-ch02-g1';
import { lesson as mathsC4Ch01G1 } from './lessons/maths-c4-ch01-g1';
import { lesson as mathsC4Ch02G1 } from './lessons/maths-c4-ch02-g1';
import { lesson as mathsC5Ch01G1 } from './lessons/maths-c5-ch01-g1';
import { lesson as mathsC5Ch02G1 } from './lessons/maths-c5-ch02-g1';
import { lesson as nurseryEnglish } from './lessons/nursery-english';
import { lesson as nurseryHindi } from './lessons/nursery-hindi';
import { lesson as nurseryMaths } from './lessons/nursery-maths';
import { lesson as scienceC1Ch01G1 } from './lessons/science-c1-ch01-g1';
import { lesson as scienceC1Ch02G1 } from './lessons/science-c1-ch02-g1';
import { lesson as scienceC2Ch01G1 } from './lessons/science-c2-ch01-g1';
import { lesson as scienceC2Ch02G1 } from './lessons/science-c2-ch02-g1';
import { lesson as ukgEnglish } from './lessons/ukg-english';
import { lesson as ukgHindi } from './lessons/ukg-hindi';
import { lesson as ukgMaths } from './lessons/ukg-maths';

/**
 * Adding a lesson takes an import above and an entry here. The key must equal the lesson's own id:
 * discoveryLesson looks a lesson up by key, but illustrateDiscovery then finds its pictures by
 * `lesson.id`, so with two different spellings the lesson would open without them. An unknown key
 * gives undefined, which discoveryLesson hands on to its caller. A key written twice raises no
 * error, since a Map keeps the later entry. The values are functions, so building the map asks for
 * no lesson; discoveryLesson calls the one it needs, once, and keeps the finished result.
 * ReadonlyMap stops changes at compile time only.
 */
export const discoveryLessons: ReadonlyMap<string, () => WrittenLesson> = new Map([
  ['nursery-maths', () => nurseryMaths],
  ['nursery-english', () => nurseryEnglish],
  ['nursery-hindi', () => nurseryHindi],
  ['lkg-maths', () => lkgMaths],
  ['lkg-english', () => lkgEnglish],
  ['lkg-hindi', () => lkgHindi],
  ['ukg-maths', () => ukgMaths],
  ['ukg-english', () => ukgEnglish],
  ['ukg-hindi', () => ukgHindi],
  ['class-1-maths', () => class1Maths],
  ['class-1-english', () => class1English],
  ['class-1-hindi', () => class1Hindi],
  ['class-2-maths', () => class2Maths],
  ['class-2-english', () => class2English],
  ['class-2-hindi', () => class2Hindi],
  ['class-3-maths', () => class3Maths],
  ['class-3-english', () => class3English],
  ['class-3-hindi', () => class3Hindi],
  ['class-4-maths', () => class4Maths],
  ['class-4-english', () => class4English],
  ['class-4-hindi', () => class4Hindi],
  ['class-5-maths', () => class5Maths],
  ['class-5-english', () => class5English],
  ['class-5-hindi', () => class5Hindi],
  ['maths-c1-ch01-g1', () => mathsC1Ch01G1],
  ['maths-c1-ch02-g1', () => mathsC1Ch02G1],
  ['science-c1-ch01-g1', () => scienceC1Ch01G1],
  ['science-c1-ch02-g1', () => scienceC1Ch02G1],
  ['gk-c1-ch01-g1', () => gkC1Ch01G1],
  ['gk-c1-ch02-g1', () => gkC1Ch02G1],
  ['maths-c2-ch01-g1', () => mathsC2Ch01G1],
  ['maths-c2-ch02-g1', () => mathsC2Ch02G1],
  ['science-c2-ch01-g1', () => scienceC2Ch01G1],
  ['science-c2-ch02-g1', () => scienceC2Ch02G1],
  ['gk-c2-ch01-g1', () => gkC2Ch01G1],
  ['gk-c2-ch02-g1', () => gkC2Ch02G1],
  ['maths-c3-ch01-g1', () => mathsC3Ch01G1],
  ['maths-c3-ch02-g1', () => mathsC3Ch02G1],
  ['evs-la-c3-ch01-g01', () => evsLaC3Ch01G01],
  ['evs-la-c3-ch02-g06', () => evsLaC3Ch02G06],
  ['gk-c3-ch01-g1', () => gkC3Ch01G1],
  ['gk-c3-ch02-g1', () => gkC3Ch02G1],
  ['maths-c4-ch01-g1', () => mathsC4Ch01G1],
  ['maths-c4-ch02-g1', () => mathsC4Ch02G1],
  ['evs-la-c4-ch01-g01', () => evsLaC4Ch01G01],
  ['evs-la-c4-ch02-g01', () => evsLaC4Ch02G01],
  ['gk-c4-ch01-g1', () => gkC4Ch01G1],
  ['gk-c4-ch02-g1', () => gkC4Ch02G1],
  ['maths-c5-ch01-g1', () => mathsC5Ch01G1],
  ['maths-c5-ch02-g1', () => mathsC5Ch02G1],
  ['evs-la-c5-ch01-g10', () => evsLaC5Ch01G10],
  ['evs-la-c5-ch02-g01', () => evsLaC5Ch02G01],
  ['gk-c5-ch01-g1', () => gkC5Ch01G1],
  ['gk-c5-ch02-g1', () => gkC5Ch02G1],
]);
