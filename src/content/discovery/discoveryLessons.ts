/** All lessons, as they are written down: one file each. One that is still to be written is undefined. */
import type { WrittenLesson } from './lesson';
import class1English from './lessons/class-1-english';
import class1Hindi from './lessons/class-1-hindi';
import class1Maths from './lessons/class-1-maths';
import class2English from './lessons/class-2-english';
import class2Hindi from './lessons/class-2-hindi';
import class2Maths from './lessons/class-2-maths';
import class3English from './lessons/class-3-english';
import class3Hindi from './lessons/class-3-hindi';
import class3Maths from './lessons/class-3-maths';
import class4English from './lessons/class-4-english';
import class4Hindi from './lessons/class-4-hindi';
import class4Maths from './lessons/class-4-maths';
import class5English from './lessons/class-5-english';
import class5Hindi from './lessons/class-5-hindi';
import class5Maths from './lessons/class-5-maths';
import evsLaC3Ch01G01 from './lessons/evs-la-c3-ch01-g01';
import evsLaC3Ch02G06 from './lessons/evs-la-c3-ch02-g06';
import evsLaC4Ch01G01 from './lessons/evs-la-c4-ch01-g01';
import evsLaC4Ch02G01 from './lessons/evs-la-c4-ch02-g01';
import evsLaC5Ch01G10 from './lessons/evs-la-c5-ch01-g10';
import evsLaC5Ch02G01 from './lessons/evs-la-c5-ch02-g01';
import gkC1Ch01G1 from './lessons/gk-c1-ch01-g1';
import gkC1Ch02G1 from './lessons/gk-c1-ch02-g1';
import gkC2Ch01G1 from './lessons/gk-c2-ch01-g1';
import gkC2Ch02G1 from './lessons/gk-c2-ch02-g1';
import gkC3Ch01G1 from './lessons/gk-c3-ch01-g1';
import gkC3Ch02G1 from './lessons/gk-c3-ch02-g1';
import gkC4Ch01G1 from './lessons/gk-c4-ch01-g1';
import gkC4Ch02G1 from './lessons/gk-c4-ch02-g1';
import gkC5Ch01G1 from './lessons/gk-c5-ch01-g1';
import gkC5Ch02G1 from './lessons/gk-c5-ch02-g1';
import lkgEnglish from './lessons/lkg-english';
import lkgHindi from './lessons/lkg-hindi';
import lkgMaths from './lessons/lkg-maths';
import mathsC1Ch01G1 from './lessons/maths-c1-ch01-g1';
import mathsC1Ch02G1 from './lessons/maths-c1-ch02-g1';
import mathsC2Ch01G1 from './lessons/maths-c2-ch01-g1';
import mathsC2Ch02G1 from './lessons/maths-c2-ch02-g1';
import mathsC3Ch01G1 from './lessons/maths-c3-ch01-g1';
import mathsC3Ch02G1 from './lessons/maths-c3-ch02-g1';
import mathsC4Ch01G1 from './lessons/maths-c4-ch01-g1';
import mathsC4Ch02G1 from './lessons/maths-c4-ch02-g1';
import mathsC5Ch01G1 from './lessons/maths-c5-ch01-g1';
import mathsC5Ch02G1 from './lessons/maths-c5-ch02-g1';
import nurseryEnglish from './lessons/nursery-english';
import nurseryHindi from './lessons/nursery-hindi';
import nurseryMaths from './lessons/nursery-maths';
import scienceC1Ch01G1 from './lessons/science-c1-ch01-g1';
import scienceC1Ch02G1 from './lessons/science-c1-ch02-g1';
import scienceC2Ch01G1 from './lessons/science-c2-ch01-g1';
import scienceC2Ch02G1 from './lessons/science-c2-ch02-g1';
import ukgEnglish from './lessons/ukg-english';
import ukgHindi from './lessons/ukg-hindi';
import ukgMaths from './lessons/ukg-maths';

export const discoveryLessons: ReadonlyMap<string, WrittenLesson | undefined> = new Map<string, WrittenLesson | undefined>([
  ['nursery-maths', nurseryMaths],
  ['nursery-english', nurseryEnglish],
  ['nursery-hindi', nurseryHindi],
  ['lkg-maths', lkgMaths],
  ['lkg-english', lkgEnglish],
  ['lkg-hindi', lkgHindi],
  ['ukg-maths', ukgMaths],
  ['ukg-english', ukgEnglish],
  ['ukg-hindi', ukgHindi],
  ['class-1-maths', class1Maths],
  ['class-1-english', class1English],
  ['class-1-hindi', class1Hindi],
  ['class-2-maths', class2Maths],
  ['class-2-english', class2English],
  ['class-2-hindi', class2Hindi],
  ['class-3-maths', class3Maths],
  ['class-3-english', class3English],
  ['class-3-hindi', class3Hindi],
  ['class-4-maths', class4Maths],
  ['class-4-english', class4English],
  ['class-4-hindi', class4Hindi],
  ['class-5-maths', class5Maths],
  ['class-5-english', class5English],
  ['class-5-hindi', class5Hindi],
  ['maths-c1-ch01-g1', mathsC1Ch01G1],
  ['maths-c1-ch02-g1', mathsC1Ch02G1],
  ['science-c1-ch01-g1', scienceC1Ch01G1],
  ['science-c1-ch02-g1', scienceC1Ch02G1],
  ['gk-c1-ch01-g1', gkC1Ch01G1],
  ['gk-c1-ch02-g1', gkC1Ch02G1],
  ['maths-c2-ch01-g1', mathsC2Ch01G1],
  ['maths-c2-ch02-g1', mathsC2Ch02G1],
  ['science-c2-ch01-g1', scienceC2Ch01G1],
  ['science-c2-ch02-g1', scienceC2Ch02G1],
  ['gk-c2-ch01-g1', gkC2Ch01G1],
  ['gk-c2-ch02-g1', gkC2Ch02G1],
  ['maths-c3-ch01-g1', mathsC3Ch01G1],
  ['maths-c3-ch02-g1', mathsC3Ch02G1],
  ['evs-la-c3-ch01-g01', evsLaC3Ch01G01],
  ['evs-la-c3-ch02-g06', evsLaC3Ch02G06],
  ['gk-c3-ch01-g1', gkC3Ch01G1],
  ['gk-c3-ch02-g1', gkC3Ch02G1],
  ['maths-c4-ch01-g1', mathsC4Ch01G1],
  ['maths-c4-ch02-g1', mathsC4Ch02G1],
  ['evs-la-c4-ch01-g01', evsLaC4Ch01G01],
  ['evs-la-c4-ch02-g01', evsLaC4Ch02G01],
  ['gk-c4-ch01-g1', gkC4Ch01G1],
  ['gk-c4-ch02-g1', gkC4Ch02G1],
  ['maths-c5-ch01-g1', mathsC5Ch01G1],
  ['maths-c5-ch02-g1', mathsC5Ch02G1],
  ['evs-la-c5-ch01-g10', evsLaC5Ch01G10],
  ['evs-la-c5-ch02-g01', evsLaC5Ch02G01],
  ['gk-c5-ch01-g1', gkC5Ch01G1],
  ['gk-c5-ch02-g1', gkC5Ch02G1],
]);
