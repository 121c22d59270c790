import { dinosaurWorldSounds } from '../../../generated/media/dinosaurWorldSounds';
import dinosaurWorldPage from '../../../generated/pages/dinosaurWorld';
import { withPageData } from '../../lib/page/data';

/** The valley with the recording of its dinosaurs' calls. */
export const dinosaurDocument = withPageData(dinosaurWorldPage, { calls: dinosaurWorldSounds['calls'] });
