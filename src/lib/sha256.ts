import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

export const sha256Bytes = (bytes: Uint8Array) => bytesToHex(sha256(bytes));

/** Half of a surrogate pair counts as U+FFFD, as in every UTF-8 text. */
export const sha256Utf8 = (text: string) => sha256Bytes(new TextEncoder().encode(text));
