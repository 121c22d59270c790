/*
 * Draws each teaching object from one space-separated list, then adds a single scene composed of
 * three of them. A name is both the caption and the key given to the drawing function, so it
 * cannot contain a space.
 */
import { illustratedScene } from '../../src/pictures/teachingObjects/illustratedScene';
import { teachingObjectSvg } from '../../src/pictures/teachingObjects/teachingObjects';
import type { SheetPicture } from './render';

const names =
  'child run jump children children-play reading-child reading-children teamwork distance flower shadow boat umbrella cup cups green-ball red-ball cold rain coat open-door closed-door log dog fox books box seed sprout water-plant dry-soil wet-soil puddle speech up-down bags cats water tree sun cat tap banana';

const pictures: SheetPicture[] = names.split(' ').map((name) => ({ name, svg: teachingObjectSvg(name) }));
export default [...pictures, { name: 'a scene', svg: illustratedScene(['seed', 'rain', 'sprout']).xml }];
