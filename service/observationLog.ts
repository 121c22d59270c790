import { randomUUID } from 'node:crypto';
import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { ClassLevel } from '../src/account/profileRules';
import type { KeptObservation } from './observations';

/** A kill in the middle of a write leaves half a line, of which nobody was told that it is kept. */
function read(line: string): KeptObservation[] {
  try {
    return [JSON.parse(line)];
  } catch {
    return [];
  }
}

/**
 * How a child's questions went in one class. There are more of them with every day, so they are never written anew: each is a
 * line at the end of a file. JSON tells only this file's name.
 */
export function createObservationLog(folder?: string, name: string = randomUUID()) {
  const events = new Map<string, KeptObservation>();
  const trials = new Map<string, KeptObservation[]>();
  const file = folder && join(folder, name);

  function remember(one: KeptObservation) {
    const { event_id: id, trial_id: trial } = one.event;
    events.set(id, one);
    if (!trials.get(trial)?.push(one)) trials.set(trial, [one]);
  }
  if (file && existsSync(file)) readFileSync(file, 'utf8').split('\n').flatMap(read).forEach(remember);

  return {
    name,
    add(one: KeptObservation) {
      if (file) {
        mkdirSync(folder, { recursive: true });
        // The line's end comes first: what follows half a line stays whole.
        appendFileSync(file, `\n${JSON.stringify(one)}`, { mode: 0o600 });
      }
      remember(one);
    },
    find: (event: string) => events.get(event),
    trial: (id: string): readonly KeptObservation[] => trials.get(id) ?? [],
    trials: () => [...trials.values()],
  };
}

export type ObservationLogs = Partial<Record<ClassLevel, ReturnType<typeof createObservationLog>>>;

/** The logs that a child’s record names. An older record holds the observations themselves, which go into new logs. */
export function openObservationLogs(kept: object, folder?: string): ObservationLogs {
  if (!Array.isArray(kept)) return Object.fromEntries(Object.entries(kept).map(([level, { name }]) => [level, createObservationLog(folder, name)]));
  const logs: ObservationLogs = {};
  for (const one of kept as KeptObservation[]) (logs[one.event.class_level] ??= createObservationLog(folder)).add(one);
  return logs;
}
