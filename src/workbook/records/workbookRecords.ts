import { once } from '../../lib/once';
import { createQueue } from '../../lib/ownedQueue';
import { openWorkbookDatabase } from '../../platform/workbookDatabase';
import { isIdentifier, isPending, normalizeWorkbookRecord, type WorkbookRecord } from './workbookRecord';

const longestPayload = 30_000;
const shownRecords = 200;

/** Whether the child and the screen are still those who asked; checked again after each wait. */
type StillAllowed = () => boolean;

const openDatabase = once(openWorkbookDatabase);

/** A read sees all that was saved before it. */
const enqueue = createQueue();

export function saveWorkbookRecord(given: WorkbookRecord, stillAllowed: StillAllowed) {
  return enqueue(async () => {
    if (!stillAllowed()) return;
    const record = normalizeWorkbookRecord(given);
    const { owner, child, sessionId: session, edition, updatedAt: updated } = record;
    const payload = JSON.stringify(record);
    if (payload.length > longestPayload) throw new Error('workbook_record_too_large');
    const database = await openDatabase();
    if (stillAllowed()) await database.save({ owner, child, session, edition, payload, updated });
  });
}

function historicRecord(payload: string): WorkbookRecord | null {
  try {
    return normalizeWorkbookRecord(JSON.parse(payload), { historic: true });
  } catch {
    return null;
  }
}

/** The newest first. A damaged record hides none of the others; where all are damaged, that is a failure and no empty history. */
export function readWorkbookRecords(owner: string, child: string, stillAllowed: StillAllowed) {
  return enqueue(async () => {
    if (!isIdentifier(owner) || !isIdentifier(child) || !stillAllowed()) return [];
    const database = await openDatabase();
    if (!stillAllowed()) return [];
    const payloads = await database.newest(owner, child, shownRecords);
    if (!stillAllowed()) return [];
    const readable = payloads.map(historicRecord).filter((record) => record?.owner === owner && record.child === child) as WorkbookRecord[];
    if (payloads.length && !readable.length) throw new Error('workbook_records_unreadable');
    return readable;
  });
}

/** A session whose step still waits for its other day, or null. */
export function readPendingWorkbookRecord(owner: string, child: string, session: string, stillAllowed: StillAllowed) {
  return enqueue(async () => {
    if (![owner, child, session].every(isIdentifier) || !stillAllowed()) return null;
    const database = await openDatabase();
    if (!stillAllowed()) return null;
    const payload = await database.payload(owner, child, session);
    const record = payload !== null && stillAllowed() ? historicRecord(payload) : null;
    const asked = record?.owner === owner && record.child === child && record.sessionId === session;
    return asked && isPending(record) ? record : null;
  });
}
