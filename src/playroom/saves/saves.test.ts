/*
 * Plays visits against the mocked device store and reads back what was kept. The space memory is
 * tested first for what it accepts, then for how a visit joins its finds to older ones when reads
 * fail. The last tests cover the playroom scene and the entry of what was played last. Tests share
 * the store, so each relies on the child and record it uses not being filled in a conflicting way
 * by an earlier one.
 */
import { expect, test, vi } from 'vitest';
import { deviceFiles } from '../../platform/__mocks__/keyValueStore';
import { firstSnapshot } from './firstSnapshot';
import { SPACE_JOURNAL_KEY, SPACE_WORLD_KEY } from './limits';
import { loadRecentPlay, saveRecentPlay } from './recentPlay';
import { loadPlayroom, savePlayroom } from './sceneKeeper';
import { loadExplorerMemory, openSpaceKeeper, saveExplorerMemory } from './spaceKeeper';
import { parseWorldMemory } from './spaceMemory';

/**
 * Builds the text of a world record, with marks as an object of name to number; journey below
 * builds the journal's form, with lists of names.
 */
const found = (marks: object, visited: object = {}) => JSON.stringify({ found: marks, visited });
const world = (text: string) => ({ [SPACE_WORLD_KEY]: text });
const many = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, index) => [`friend-${index}`, 1]));
const journey = (...names: string[]) => JSON.stringify({ found: names, visited: [] });

// 1801 short names stay far below 65,536 characters, so that row fails by count and not by length.
// The overlong text is valid JSON with spaces after it, and the longest journal is padded to
// exactly 262,144, which still passes.
test.each([
  ['nothing', {}, true],
  ['a friend', world(found({ seal: 5 })), true],
  ['1800 friends', world(found(many(1800))), true],
  ['1801 friends', world(found(many(1801))), false],
  ['a friend of no name', world(found({ 'Sizzle Snail': 5 })), false],
  ['a time before all time', world(found({ seal: -1 })), false],
  ['lists for marks', world(journey('seal')), false],
  ['no JSON', world('{'), false],
  ['too long a text', world(`${found({})}${' '.repeat(65_536)}`), false],
  ['a journal as long as may be', { ...world(found({})), [SPACE_JOURNAL_KEY]: journey('mars').padEnd(262_144) }, true],
  ['a journal of marks', { [SPACE_JOURNAL_KEY]: found({}) }, false],
  ['a third record', { ...world(found({})), other: '{}' }, false],
  ['a list', [], false],
  ['null', null, false],
])('%s as a memory of space', (_, value, valid) => {
  expect(parseWorldMemory(value) !== null).toBe(valid);
});

test('a memory keeps only what was found and visited', () => {
  const text = JSON.stringify({ visited: { mars: 1 }, found: { seal: 5 }, nickname: 'Asha' });
  expect(parseWorldMemory(world(text))).toEqual(world(found({ seal: 5 }, { mars: 1 })));
});

/**
 * Looked up at each call, not once when the module loads.
 */
const file = () => deviceFiles.get('tembari-playroom.db')!;
/**
 * Only the next reads, as many as asked for, throw; after them the spy passes calls on to the real
 * get.
 */
const refuse = (times: number) => {
  const read = vi.spyOn(file(), 'get');
  for (let time = 0; time < times; time += 1) {
    read.mockImplementationOnce(() => {
      throw new Error('The disk is busy.');
    });
  }
};

test('what could not be read at first is read again before anything is written over it', async () => {
  await saveExplorerMemory('asha', 'one', { ...world(found({ seal: 5 }, { earth: 1 })), [SPACE_JOURNAL_KEY]: journey('a') });
  // Opening the visit uses up this one refusal, so the first save can read the old record and join
  // it.
  refuse(1);
  const keeper = await openSpaceKeeper('asha', 'one');
  expect([keeper.readFailed, keeper.latest()]).toEqual([true, {}]);
  await keeper.save(world(found({ seal: 9, octopus: 9 })));
  await keeper.save(world(found({ seal: 9, octopus: 9, camel: 9 })));
  // The kept mark 5 for seal wins over the new 9, and the visited earth and the journal return
  // although the page never sent them.
  const kept = { ...world(found({ seal: 5, octopus: 9, camel: 9 }, { earth: 1 })), [SPACE_JOURNAL_KEY]: journey('a') };
  expect(await loadExplorerMemory('asha', 'one')).toEqual(kept);
  expect(keeper.latest()).toEqual(kept);
});

test('a visit whose past can never be read overwrites nothing', async () => {
  await saveExplorerMemory('asha', 'two', world(found({ seal: 5 })));
  // One refusal for opening and one for each of the two saves. The load at the end reads normally
  // and finds the old record untouched.
  refuse(3);
  const keeper = await openSpaceKeeper('asha', 'two');
  const played = world(found({ camel: 9 }));
  await expect(keeper.save(played)).rejects.toThrow('The disk is busy.');
  await expect(keeper.save(played)).rejects.toThrow();
  // The page's finds stay in latest although no save succeeded, so the visit itself loses nothing.
  expect(keeper.latest()).toEqual(played);
  expect(await loadExplorerMemory('asha', 'two')).toEqual(world(found({ seal: 5 })));
});

test('of the scene, each world changes its own part, and the workshop only the silence', async () => {
  // The workshop's scene still has the first journey. If saving it replaced the whole scene, the
  // 50 would be gone.
  const [garden, workshop] = [firstSnapshot(), { ...firstSnapshot(), muted: true }];
  garden.wonder.journey.x = 50;
  await savePlayroom('asha', 'one', garden, 'journey');
  await savePlayroom('asha', 'one', workshop, 'mechanical');
  const kept = await loadPlayroom('asha', 'one');
  expect([kept!.wonder.journey.x, kept!.muted]).toEqual([50, true]);
});

test('only a world that exists was played last', async () => {
  const played = { kind: 'world', world: 'splash', updatedAt: 0 };
  await saveRecentPlay('asha', 'one', played);
  // This and the next are refused, one for an unknown world and one for a time that is not whole.
  // Either would replace the first entry if it were written.
  await saveRecentPlay('asha', 'one', { ...played, world: 'moon' });
  await saveRecentPlay('asha', 'one', { ...played, updatedAt: 1.5 });
  expect(await loadRecentPlay('asha', 'one')).toEqual(played);
});
