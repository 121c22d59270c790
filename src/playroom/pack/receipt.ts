/** Whether the pack in this app is whole, and what is noted when it is. */
import { sha256Utf8 } from '../../lib/sha256';
import { savePlay } from '../../storage/playroom';
import { PACK_VERSION } from './packDocument';
import type { PlayroomPack } from './playroomPack';

export interface PlayroomPackReceipt {
  version: string;
  sha256: string;
  verifiedAt: number;
  assetsReady: true;
  /** The account is still restored over the network. */
  offlineAccountAccess: false;
}

const leastBytes = 64 * 1024;

/** Fails with a sentence for the parent. */
export function verifyBundledPlayroom(document: string, pack: PlayroomPack, freeBytes?: number): PlayroomPackReceipt {
  const { version, sha256 } = pack;
  if (version !== PACK_VERSION || pack.downloadBytes !== 0 || sha256Utf8(document) !== sha256) {
    throw new Error('The included play pack could not be verified. Update Tembari before marking it ready.');
  }
  if (Number.isFinite(freeBytes) && freeBytes! < leastBytes) {
    throw new Error('There is very little storage left. Free some space before saving new discoveries.');
  }
  return { version, sha256, verifiedAt: Date.now(), assetsReady: true, offlineAccountAccess: false };
}

export const savePlayroomPackReceipt = (owner: string, child: string, receipt: PlayroomPackReceipt) => savePlay(owner, child, 'pack', JSON.stringify(receipt));
