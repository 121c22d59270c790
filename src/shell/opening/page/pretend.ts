/** Plays the opening named after the address's #, the brand's without one. */
import { brandSounds } from '../../../../generated/media/brandSounds';
import { openingSounds } from '../../../../generated/media/openingSounds';
import { worldPictures } from '../../../../generated/media/worldPictures';

const id = location.hash.slice(1) || 'tembari';
window.pageData = { id, language: 'en', muted: false, picture: worldPictures[id], sound: { ...brandSounds, ...openingSounds }[id] };
addEventListener('hashchange', () => location.reload());
