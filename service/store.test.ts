/*
 * Checks that observations survive restarts and kills, and that their logs go once no child holds
 * them. Each test gets a temporary folder of its own, and opening a second store on the same file
 * plays the restart, since it knows only what is on the disk. The helpers write through one store
 * and read back through another.
 */
import { appendFileSync, mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { moveToClass } from './classChanges';
import { exampleParents } from './families';
import { createObservationLog } from './observationLog';
import type { KeptObservation } from './observations';
import { createStore, type Store } from './store';

let folder: string;
let file: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'tembari-store-'));
  file = join(folder, 'data.json');
});
afterEach(() => rmSync(folder, { recursive: true }));

const observation = (id: string, level = 'class-1') =>
  ({ event: { event_id: id, trial_id: 'question', class_level: level }, receipt: { receipt_id: `receipt of ${id}` } }) as KeptObservation;
const familyIn = (store: Store) => store.kept.families.find(({ id }) => id === exampleParents['Kabir (6 years, Class 1)'])!;
const childIn = (store: Store) => familyIn(store).children[0]!;
const told = (store: Store) => Object.values(childIn(store).observations ?? {}).flatMap((log) => log.trials().flat());
const logsOnDisk = () => readdirSync(`${file}.observations`).map((name) => join(`${file}.observations`, name));

function tell(store: Store, ...ids: string[]) {
  const logs = (childIn(store).observations ??= {});
  for (const id of ids) (logs['class-1'] ??= createObservationLog(store.observationFolder)).add(observation(id));
  store.save();
}

test('observations outlive a kill in the middle of a line, and stand in no file that is written anew', () => {
  tell(createStore(file), 'one', 'two');
  expect(readFileSync(file, 'utf8')).not.toContain('receipt of');
  // Cutting 20 characters leaves JSON that cannot be parsed, like a write that was broken off. The
  // next answer must still be readable after it.
  appendFileSync(logsOnDisk()[0]!, `\n${JSON.stringify(observation('never answered')).slice(0, -20)}`);
  tell(createStore(file), 'three');
  expect(told(createStore(file))).toEqual(['one', 'two', 'three'].map((id) => observation(id)));
});

test('observations in an older file are carried over, also after a kill in between', () => {
  const observations = [observation('one'), observation('two', 'lkg'), observation('three')];
  const older = createStore();
  // The older form is one flat list on the child, not a log for each class.
  childIn(older).observations = observations as never;
  writeFileSync(file, JSON.stringify(older.kept));
  mkdirSync(`${file}.observations`);
  // Plays a carrying over that was killed: a log is there, but the data file still holds the list
  // and names no log.
  writeFileSync(join(`${file}.observations`, 'half'), `\n${JSON.stringify(observations[0])}`);

  // Logs are read class by class, so 'three' moves ahead of 'two', which belongs to the other
  // class.
  const carriedOver = [observation('one'), observation('three'), observation('two', 'lkg')];
  expect(told(createStore(file))).toEqual(carriedOver);
  expect(readFileSync(file, 'utf8')).not.toContain('receipt of');
  // One log for each of the two classes; 'half' is named by no child, so the save on opening
  // removed it.
  expect(logsOnDisk()).toHaveLength(2);
  expect(told(createStore(file))).toEqual(carriedOver);
});

test.each<[string, (store: Store) => void]>([
  ['a class', (store) => moveToClass(childIn(store), 'class-2')],
  ['a child', (store) => (familyIn(store).children = [])],
  ['a family', (store) => (store.kept.families = [])],
  ['everything', (store) => store.reset()],
])('with %s its observations go from the disk', (_, remove) => {
  const store = createStore(file);
  tell(store, 'one');
  remove(store);
  // Until the rest is saved, a kill takes nothing back.
  expect(told(createStore(file))).toHaveLength(1);
  // The save in tell noted the log's name. Now no child names it, so its file is deleted, after
  // the data file was replaced.
  store.save();
  expect(logsOnDisk()).toEqual([]);
});
