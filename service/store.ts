import { randomBytes } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { createFamily, exampleFamilies, type Family } from './families';

/** One device that a parent is signed in on. */
export interface Session {
  id: string;
  family: string;
  refreshToken: string;
}

interface Kept {
  /** Signs the access tokens, so it must outlive a restart like everything else here. */
  secret: string;
  families: Family[];
  sessions: Session[];
}

const firstDay = (): Kept => ({ secret: randomBytes(32).toString('hex'), families: exampleFamilies(), sessions: [] });

function read(file: string): Kept {
  let text: string;
  try {
    text = readFileSync(file, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return firstDay();
    throw error;
  }
  const kept = { ...firstDay(), ...(JSON.parse(text) as Partial<Kept>) };
  return { ...kept, families: kept.families.map(createFamily) };
}

/** What the service remembers: plain records in memory, and one file that is never half written. */
export function createStore(file?: string) {
  let saved = '';
  const store = {
    kept: file ? read(file) : firstDay(),
    reset() {
      store.kept = firstDay();
    },
    save() {
      if (!file) return;
      const text = JSON.stringify(store.kept, null, 1);
      if (text === saved) return;
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(`${file}.new`, text, { mode: 0o600 });
      renameSync(`${file}.new`, file);
      saved = text;
    },
  };
  return store;
}

export type Store = ReturnType<typeof createStore>;
