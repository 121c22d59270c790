/**
 * A browser reads the app piece by piece. The bundler gives every screen a script of its own, but puts whatever two of them
 * share into one that each visit would begin with. Here that one is taken apart, by the screens that need its modules, and
 * the page learns which parts a screen wants.
 */
import { createHash } from 'node:crypto';
import { readFile, readdir, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

interface Module {
  text: string;
  needs: readonly number[];
}

/** Smaller parts than this aren't worth a request of their own. */
const worthAPart = 30_000;

const moduleEnd = /,(\d+),(\[[\d,]*\]|\{"0":[^{}]*(?:\{[^{}]*\})?\})\);?\s*(?:\n__r\([^]*)?$/;

function modulesOf(script: string) {
  const modules = new Map<number, Module>();
  for (const text of script.split(/\n(?=__d\(function)/)) {
    const [, id, list] = moduleEnd.exec(text) ?? [];
    if (!id || !list) throw new Error(`A module of the script can't be read: …${text.slice(-80)}`);
    const { paths = {}, ...needs } = JSON.parse(list) as { paths?: Record<string, string> } & Record<string, number>;
    // What comes by import() comes by itself.
    modules.set(Number(id), { text, needs: Object.values(needs).filter((need) => !(need in paths)) });
  }
  return modules;
}

/** Everything among the shared modules that some others can't do without. */
function sharedNeeds(modules: Iterable<Module>, shared: ReadonlyMap<number, Module>) {
  const found = new Set<number>();
  const open = [...modules];
  for (let module = open.pop(); module; module = open.pop()) {
    for (const need of module.needs) {
      const next = shared.get(need);
      if (!next || found.has(need)) continue;
      found.add(need);
      open.push(next);
    }
  }
  return found;
}

export async function writePieces(edition: string, base: string) {
  const folder = join(edition, '_expo/static/js/web');
  const address = `${base}/_expo/static/js/web/`;
  const scripts = (await readdir(folder)).filter((name) => name.endsWith('.js') && !name.startsWith('__expo'));
  const common = scripts.find((name) => name.startsWith('__common'));
  if (!common) return;
  const shared = modulesOf(await readFile(join(folder, common), 'utf8'));

  const users = new Map<number, string[]>();
  for (const name of scripts.filter((script) => script !== common)) {
    const modules = modulesOf(await readFile(join(folder, name), 'utf8'));
    for (const id of sharedNeeds(modules.values(), shared)) users.set(id, [...(users.get(id) ?? []), name]);
  }

  const together = new Map<string, number[]>();
  for (const id of shared.keys()) {
    const key = (users.get(id) ?? []).join();
    together.set(key, [...(together.get(key) ?? []), id]);
  }
  const parts: string[] = [];
  const wanted: Record<string, number[]> = {};
  const write = async (ids: readonly number[]) => {
    const text = ids.map((id) => shared.get(id)!.text).join('\n');
    const part = `shared-${createHash('md5').update(text).digest('hex')}.js`;
    await writeFile(join(folder, part), text);
    for (const user of new Set(ids.flatMap((id) => users.get(id) ?? []))) (wanted[user] ??= []).push(parts.length);
    parts.push(part);
  };
  const small: number[] = [];
  for (const ids of together.values()) {
    if (ids.reduce((size, id) => size + shared.get(id)!.text.length, 0) < worthAPart) small.push(...ids);
    else await write(ids);
  }
  await write(small);
  await rm(join(folder, common));

  const page = join(edition, 'index.html');
  const start = scripts.find((name) => name.startsWith('entry'))!;
  const first = (wanted[start] ?? []).map((part) => `<script src="${address}${parts[part]}" defer></script>`).join('');
  const known = JSON.stringify({ folder: address, parts, users: wanted });
  const text = await readFile(page, 'utf8');
  await writeFile(page, text.replace(`<script src="${address}${common}" defer></script>`, `<script>sharedParts=${known}</script>${first}`));
}
