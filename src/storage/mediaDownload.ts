/** Fetches a picture or a recording into a file, as long as it stays within its limits and is what it claims to be. */
import { isSecureAddress } from '../api/secureAddress';
import { startDeadline } from '../lib/deadline';
import { isAudioHeader, isImageHeader } from '../lib/mediaHeaders';
import { createKeptFile, openKeptFile, type KeptFileWriter, type KeptPath } from '../platform/keptFiles';
import { uncached } from '../platform/uncached';
import { RECORDING_MAX_BYTES, mediaSlice, shortestMedia } from './audioIdentity';

/**
 * Each kind pairs its largest size in bytes with the test that the first bytes of the finished
 * file must pass.
 */
const media = {
  audio: { limit: RECORDING_MAX_BYTES, isHeader: isAudioHeader },
  picture: { limit: 5_000_000, isHeader: isImageHeader },
};

export function assertDownloadUrl(address: string) {
  let secure;
  try {
    secure = isSecureAddress(address);
  } catch {
    // A failure to judge the address at all gets a message of its own, apart from an address that
    // was judged and found not secure.
    throw new Error('This media address is invalid.');
  }
  if (!secure) throw new Error('Downloads require a secure media address.');
}

interface Body {
  read(): Promise<{ done: boolean; value?: unknown }>;
}

interface Bounds {
  limit: number;
  /** The exact length, where the recording is known. */
  requiredLength?: number;
  /** What the service says of its length. */
  declaredLength: string | null;
}

/**
 * Both ends are allowed: with a limit of 5,000,000, the lengths 12 and 5,000,000 pass, while 11
 * and 5,000,001 do not.
 */
const isLength = (length: number, limit: number) => Number.isSafeInteger(length) && length >= shortestMedia && length <= limit;

/** `check` throws when nobody wants the file any more. */
export async function copyBoundedBody(body: Body, write: (bytes: Uint8Array) => void, bounds: Bounds, check: () => void) {
  const { limit, requiredLength, declaredLength } = bounds;
  if (!isLength(limit, RECORDING_MAX_BYTES)) throw new Error('Invalid media limit.');
  if (requiredLength !== undefined && !isLength(requiredLength, limit)) throw new Error('Invalid recording length.');
  // Only plain digits go on to Number, which would also accept texts such as 1e6 or an empty one.
  // Ten digits also stay well within the safe integers.
  if (declaredLength !== null && !/^\d{1,10}$/.test(declaredLength)) throw new Error('Invalid media length.');
  const declared = declaredLength === null ? undefined : Number(declaredLength);
  const tooLong = () => new Error('The media exceeds its download limit.');
  // A declared length must fit the limit and equal the required one, if there is one: 1,001
  // declared against 1,000 required stops here, before a byte is read. Without a required length
  // it is compared with itself and passes.
  if (declared !== undefined && (!isLength(declared, limit) || declared !== (requiredLength ?? declared))) throw tooLong();

  const expected = requiredLength ?? declared;
  let copied = 0;
  for (;;) {
    check();
    const { done, value } = await body.read();
    // Asked again after the wait, since the caller may have lost interest while the read was
    // pending.
    check();
    if (done) break;
    if (!(value instanceof Uint8Array)) throw new Error('Invalid media chunk.');
    // Tested before writing, so the file never outgrows its bound. With 100 bytes expected and 80
    // copied, a chunk of 30 would make 110 and is refused whole.
    if (copied + value.length > (expected ?? limit)) throw tooLong();
    // A chunk may be of any size, so it is written in slices with a check before each: 150,000
    // bytes go out as 65,536, 65,536 and 18,928.
    for (let at = 0; at < value.length; at += mediaSlice) {
      check();
      write(value.subarray(at, at + mediaSlice));
    }
    copied += value.length;
  }
  // Too many bytes were stopped in the loop, so this catches too few. When no length was known,
  // only the lower bound of 12 applies.
  if (copied < shortestMedia || copied !== (expected ?? copied)) throw new Error('The media download was incomplete.');
  return copied;
}

async function checkHeader(path: KeptPath, isHeader: (bytes: Uint8Array) => boolean) {
  const file = await openKeptFile(path);
  try {
    // At most 32 bytes are read, or the whole file when it is shorter. A file that cannot be
    // opened ends in the same error as a wrong header.
    if (file && isHeader(await file.read(Math.min(32, file.size)))) return;
    throw new Error('The downloaded media could not be verified. Please try again.');
  } finally {
    file?.close();
  }
}

interface DownloadOptions {
  signal?: AbortSignal;
  check: () => void;
  requiredLength?: number;
}

/** A failure may leave a part of the file: whoever made its folder clears it. */
export async function downloadMediaFile(address: string, path: KeptPath, kind: keyof typeof media, options: DownloadOptions) {
  // The address and the caller's check come before the deadline starts, so a throw from either
  // leaves nothing to stop.
  assertDownloadUrl(address);
  options.check();
  const { limit, isHeader } = media[kind];
  const deadline = startDeadline(60_000, options.signal);
  // Joins the caller's own reason to stop with the deadline. The caller's comes first, so its
  // error wins when both apply.
  const check = () => {
    options.check();
    if (deadline.over()) throw new Error('This download was cancelled or timed out.');
  };
  let body: ReadableStreamDefaultReader<Uint8Array> | undefined;
  let file: KeptFileWriter | undefined;
  try {
    check();
    // A redirect fails the request, so the bytes can only come from the address that was tested
    // above. No cookies are sent along.
    const reply = await fetch(address, { headers: uncached, signal: deadline.signal, redirect: 'error', credentials: 'omit' });
    check();
    if (reply.status !== 200 || !reply.body) throw new Error('The media download failed.');
    // In a compressed reply the declared length counts the encoded bytes while the body yields
    // decoded ones, so the two could not be compared.
    if ((reply.headers.get('Content-Encoding') ?? 'identity') !== 'identity') throw new Error('Compressed media transport is unsupported.');
    const declaredLength = reply.headers.get('Content-Length');
    // copyBoundedBody could do without a declared length, but a download insists on one, so that a
    // body that breaks off early is noticed.
    if (declaredLength === null) throw new Error('This server does not support bounded downloads yet. You can keep reading.');
    const reader = (body = reply.body.getReader());
    file = await createKeptFile(path);
    await copyBoundedBody({ read: () => deadline.within(reader.read()) }, file.write, { limit, requiredLength: options.requiredLength, declaredLength }, check);
    const { close } = file;
    // Ownership ends before the close is awaited; otherwise a failing close would be tried again
    // in the finally block.
    file = undefined;
    await close();
    // The header is read back from the closed file, so it tests what was really stored.
    await checkHeader(path, isHeader);
  } catch (error) {
    // Whatever the network says of a request that was ended here, this is why.
    if (deadline.over()) check();
    throw error;
  } finally {
    deadline.end();
    deadline.stop();
    // Errors while tidying up are swallowed here and below, so that they cannot replace the one
    // that ended the download.
    body?.cancel().catch(() => undefined);
    await file?.close().catch(() => undefined);
  }
}
