/** Every address of the app opens on a phone: nothing is missing there, and nothing is thrown. */
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';
import { root } from '../../tools/project';
import { expect, test } from './phone';

/** What stands in the changing part of an address. */
const examples: Record<string, string> = {
  '+not-found': 'no-such-page',
  'activity/[id]': 'activity/w1-class-1-english',
  'discovery/[id]': 'discovery/class-1-maths',
  'language-practice/[id]': 'language-practice/en-IN',
  'nursery/[id]': 'nursery/n3-1-pelu-colours',
  'practice/[id]': 'practice/lf-v1-en-04',
  'reader/[id]': 'reader/bridge-friends',
  'week/[number]': 'week/1',
  'workbook-activity/[id]': 'workbook-activity/PL07',
};

async function addresses() {
  const files = await readdir(join(root, 'src/routes'), { recursive: true });
  const routes = files.filter((file) => file.endsWith('.tsx') && !/_layout|\.web\./.test(file));
  const names = new Set(routes.map((file) => file.replace(/^\(tabs\)\/|(index)?\.tsx$/g, '')));
  return [...names].sort().map((name) => examples[name] ?? name);
}

test('every address opens on the phones of two families', async ({ signIn }) => {
  const all = await addresses();
  expect(all.filter((address) => address.includes('[')), 'need an example').toEqual([]);

  async function visit(family: 'Asha (3 years, Nursery)' | 'Kabir (6 years, Class 1)') {
    const phone = await signIn(family, { haste: 5 });
    for (const address of all) {
      phone.open(address);
      await phone.rest();
      // What nobody catches leaves nothing of the app, and an empty screen.
      expect({ address, faults: phone.faults, empty: !phone.texts().length && !phone.pages().length }).toEqual({ address, faults: [], empty: false });
    }
  }
  // They wait most of the time.
  await Promise.all([visit('Asha (3 years, Nursery)'), visit('Kabir (6 years, Class 1)')]);
});
