/** Numbers for children who can't read them yet: as many fingers. */
import { at } from '../../shapes';
import { hand } from '../hand';
import { framed } from '../places';

const shown = (count: number) => framed(160, 84, at(30, -4, hand(count), 0.56));

export default { one: shown(1), two: shown(2), three: shown(3), four: shown(4), five: shown(5) };
