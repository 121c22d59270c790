/** The paper world by itself, with its sounds. */
import { rodaviDiviriSounds } from '../../../../generated/media/rodaviDiviriSounds';

window.pageData = { sounds: rodaviDiviriSounds };
