/** The playroom's pack as the app carries it: its text is put together only when somebody asks for it. */
import record from '../../../generated/pages/packRecord';
import { packDocument } from './packDocument';

const { manifest, sha256 } = record;

export const PLAYROOM_PACK = { version: manifest.version, sha256, bytes: manifest.bytes, downloadBytes: manifest.downloadBytes };
export type PlayroomPack = typeof PLAYROOM_PACK;

export async function PLAYROOM_HTML() {
  const [playroom, journey, jungle] = await Promise.all([
    import('../../../generated/pages/pack'),
    import('../../../generated/pages/journey'),
    import('../../../generated/pages/jungle'),
  ]);
  return packDocument({ playroom: playroom.default, journey: journey.default, jungle: jungle.default }, manifest);
}
