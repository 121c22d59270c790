import { rodaviDiviriSounds } from '../../../generated/media/rodaviDiviriSounds';
import { soundArchive } from '../../../generated/media/soundArchive';
import rodaviDiviriPage from '../../../generated/pages/rodaviDiviri';
import { withPageData } from '../../lib/page/data';

/** The paper world with its sounds. They stand in texts of their own, since they would double in size inside the page's. */
export const rodaviDiviriDocument = withPageData(rodaviDiviriPage, { sounds: rodaviDiviriSounds, archive: soundArchive['rodaviDiviri'] });
