/** The valley by itself, with its voices. */
import { dinosaurWorldSounds } from '../../../../generated/media/dinosaurWorldSounds';

window.pageData = { calls: dinosaurWorldSounds['calls'] };
