/** Keeps the journals. A vault holds short texts only, so each journal lies there in pieces, and in two places by turns. */
import * as v from 'valibot';
import { createQueue } from '../../lib/ownedQueue';
import { unlockedStore as vault } from '../../platform/secureStore';
import { emptyJournal, LETTERS_AT_MOST, parseJournal, recordState, type ExploreJournal } from './journal';
import type { ExploreCheckpoint, ExploreScope } from './record';

const pieceLength = 1600;
/**
 * 800,000 / 1600 = 500, which bounds both the count in a header and the loop that clears.
 */
const piecesAtMost = LETTERS_AT_MOST / pieceLength;

/**
 * No dot is allowed, as dots part the keys: the header key of a child named b.0.0 would be the key
 * of b’s first piece.
 */
const id = v.pipe(v.string(), v.regex(/^[A-Za-z0-9_-]{1,100}$/));
const header = v.object({ bank: v.picklist([0, 1]), count: v.pipe(v.number(), v.safeInteger(), v.minValue(1), v.maxValue(piecesAtMost)) });
type Header = v.InferOutput<typeof header>;

function headerKey({ owner, child }: ExploreScope) {
  if (!v.is(id, owner) || !v.is(id, child)) throw new Error('Reopen your child’s profile.');
  return `rupo.touch.v2.${owner}.${child}`;
}
const pieceKey = (key: string, bank: Header['bank'], place: number) => `${key}.${bank}.${place}`;

async function readHeader(key: string): Promise<Header | null> {
  const text = await vault.get(key);
  if (!text) return null;
  const found: unknown = JSON.parse(text);
  if (v.is(header, found)) return found;
  throw new Error('Saved practice needs parent review.');
}

/**
 * Follows the header to the place in force and joins its pieces in order. No header means no
 * journal yet; a missing piece throws, since the others don't make up the text without it.
 */
async function read(scope: ExploreScope): Promise<ExploreJournal> {
  const key = headerKey(scope);
  const current = await readHeader(key);
  if (!current) return emptyJournal();
  let text = '';
  for (let place = 0; place < current.count; place += 1) {
    const piece = await vault.get(pieceKey(key, current.bank, place));
    if (piece === null) throw new Error('Saved practice is incomplete. Your record has been preserved.');
    text += piece;
  }
  return parseJournal(text, scope);
}

async function write(scope: ExploreScope, journal: ExploreJournal) {
  const key = headerKey(scope);
  const before = await readHeader(key);
  const text = JSON.stringify(journal);
  if (text.length > LETTERS_AT_MOST) throw new Error('The local preview record is full.');
  // Goes to the place not in use, or to 0 at the first write. 3,300 letters make 3 pieces, of
  // 1600, 1600 and 100.
  const next: Header = { bank: before?.bank === 0 ? 1 : 0, count: Math.ceil(text.length / pieceLength) };
  for (let place = 0; place < next.count; place += 1) {
    await vault.set(pieceKey(key, next.bank, place), text.slice(place * pieceLength, (place + 1) * pieceLength));
  }
  // Until this is written the journal before it stays whole and in force.
  await vault.set(key, JSON.stringify(next));
  // The old pieces go last. If this stops half-way, the leftovers aren't read, because the header
  // now names the other place.
  for (let place = 0; place < (before?.count ?? 0); place += 1) await vault.remove(pieceKey(key, before!.bank, place));
}

/**
 * Reading and writing of one change go in as one task. Two saves that both read the same journal
 * first would otherwise lose the session of whichever wrote first.
 */
const enqueue = createQueue();

export const loadExploreJournal = (scope: ExploreScope) => enqueue(() => read(scope));

export const consentExplore = (scope: ExploreScope) => enqueue(async () => write(scope, { ...(await read(scope)), consent: true }));

export const openExploreJournal = (scope: ExploreScope) =>
  enqueue(async () => {
    const journal = await read(scope);
    // Consent that is already there costs no further write.
    if (journal.consent) return journal;
    const allowed = { ...journal, consent: true };
    await write(scope, allowed);
    return allowed;
  });

export const saveExploreState = (checkpoint: ExploreCheckpoint) =>
  enqueue(async () => {
    const journal = await read(checkpoint.scope);
    if (!journal.consent) throw new Error('A parent needs to enable this private preview.');
    await write(checkpoint.scope, recordState(journal, checkpoint));
  });

/**
 * The revision isn't raised; recordState carries the mark over when the running practice saves a
 * later state without it. An unknown sessionId changes no session.
 */
export const markExploreAssisted = (scope: ExploreScope, sessionId: string) =>
  enqueue(async () => {
    const journal = await read(scope);
    const sessions = journal.sessions.map((session) => (session.sessionId === sessionId ? { ...session, adultAssisted: true } : session));
    await write(scope, { ...journal, sessions });
  });

/** Also removes what could not be read any more. */
export const clearExploreJournal = (scope: ExploreScope) =>
  enqueue(async () => {
    const key = headerKey(scope);
    // Tries all 500 pieces in both places without asking the header, because that may itself be
    // unreadable.
    for (const bank of [0, 1] as const) {
      for (let place = 0; place < piecesAtMost; place += 1) await vault.remove(pieceKey(key, bank, place));
    }
    await vault.remove(key);
  });
