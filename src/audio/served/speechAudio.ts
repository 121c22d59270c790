import { ApiError } from '../../api/ApiError';
import { base64Bytes } from '../../lib/base64';
import { isAudioHeader } from '../../lib/mediaHeaders';

const maximumBytes = 2_000_000;

/** The bytes of a spoken recording that came as text; anything else is refused before a player sees it. */
export function decodeSpeechAudio(base64: unknown) {
  const wellFormed =
    typeof base64 === 'string' &&
    base64.length > 0 &&
    base64.length <= Math.ceil(maximumBytes / 3) * 4 &&
    base64.length % 4 === 0 &&
    /^[A-Za-z0-9+/]+={0,2}$/.test(base64);
  const bytes = wellFormed ? base64Bytes(base64) : null;
  if (!bytes || bytes.length > maximumBytes || !isAudioHeader(bytes)) {
    throw new ApiError('The companion voice could not be opened. Try again.', 0, 'invalid_audio');
  }
  return bytes;
}
