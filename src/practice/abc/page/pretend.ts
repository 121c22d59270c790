import { abcSounds } from '../../../../generated/media/abcSounds';
import { abcVoiceClips } from '../../../../generated/media/abcVoiceClips';

window.pageData = abcSounds;
window.abcVoices = abcVoiceClips;
