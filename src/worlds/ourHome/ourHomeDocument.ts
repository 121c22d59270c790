import { ourHomeSounds } from '../../../generated/media/ourHomeSounds';
import ourHomePage from '../../../generated/pages/ourHome';
import { withPageData } from '../../lib/page/data';

/** The house with its sounds. They stand in texts of their own, since they would double in size inside the page's. */
export const ourHomeDocument = withPageData(ourHomePage, ourHomeSounds);
