/*
 * Puts the sounds and voices on window, before main.ts reads them.
 */
import { abcSounds } from '../../../../generated/media/abcSounds';
import { abcVoices } from '../../../../generated/media/abcVoices';

window.pageData = abcSounds;
window.abcVoices = abcVoices;
