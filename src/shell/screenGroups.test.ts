import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { screenGroups } from './screenGroups';

const routes = join(import.meta.dirname, '../routes');

/** Open to everybody: they read nothing of the account. */
const withoutGroup = ['counting', 'dinosaur-world', 'play-together'];

/** A folder with a layout is one screen of the root. */
function screensIn(folder: string): string[] {
  return readdirSync(join(routes, folder), { withFileTypes: true }).flatMap((entry) => {
    const name = join(folder, entry.name.replace(/(\.web)?\.tsx$/, ''));
    if (!entry.isDirectory()) return entry.name.startsWith('_layout') ? [] : [name];
    return existsSync(join(routes, name, '_layout.tsx')) ? [name] : screensIn(name);
  });
}

test('every address opens for some account, and only three for everyone', () => {
  const grouped = Object.values(screenGroups).flat();
  expect([...new Set(screensIn(''))].sort()).toEqual([...grouped, ...withoutGroup].sort());
});
