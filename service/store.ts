import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { createFamily, exampleFamilies, type Family } from './families';
import { openObservationLogs } from './observationLog';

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

const childrenOf = ({ families }: Kept) => families.flatMap(({ children }) => children);

function read(file: string, folder: string): Kept {
  let text: string;
  try {
    text = readFileSync(file, 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return firstDay();
    throw error;
  }
  const kept = { ...firstDay(), ...(JSON.parse(text) as Partial<Kept>) };
  kept.families = kept.families.map(createFamily);
  for (const child of childrenOf(kept)) child.observations &&= openObservationLogs(child.observations, folder);
  return kept;
}

/**
 * What the service remembers: plain records in memory, and one file that is never half written. Each change writes it anew, so
 * what grows with every answer, the logs of observations, stands in files beside it.
 */
export function createStore(file?: string) {
  const observationFolder = file && `${file}.observations`;
  let logs = observationFolder && existsSync(observationFolder) ? readdirSync(observationFolder) : [];
  let saved = '';
  const store = {
    observationFolder,
    kept: observationFolder ? read(file, observationFolder) : firstDay(),
    reset() {
      store.kept = firstDay();
    },
    save() {
      if (!observationFolder) return;
      const text = JSON.stringify(store.kept, null, 1);
      if (text === saved) return;
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(`${file}.new`, text, { mode: 0o600 });
      renameSync(`${file}.new`, file);
      saved = text;
      // Logs without a child go only now, or a kill could leave children without their logs.
      const named = childrenOf(store.kept).flatMap(({ observations = {} }) => Object.values(observations).map(({ name }) => name));
      for (const log of logs) if (!named.includes(log)) rmSync(join(observationFolder, log), { force: true });
      logs = named;
    },
  };
  // An older file is carried over at once, and what a kill has left goes.
  store.save();
  return store;
}

export type Store = ReturnType<typeof createStore>;
