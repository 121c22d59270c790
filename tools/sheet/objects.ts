/** Every object, animal and solid, and a counted block in each of its colours. */
import { pictureSvg } from '../../src/pictures/objects/pictureSvg';

const names =
  'apple mango lemon carrot banana strawberry sun moon star butterfly tree grass house tamarind tap ball chair car broccoli counting-block blue-counter rose-counter yellow-counter book books bird fish frog snake ant cat elephant circle square rectangle triangle sphere cube cuboid cylinder';

export default names.split(' ').map((name) => ({ name, svg: pictureSvg(name) }));
