/**
 * Tables of packaged media as data addresses, for pages that have no base address to load a file from.
 * Each row gives `generated/media/NAME.ts`, a record from file name to address. The emoji drawings and the scenes of stories and activities are written beside them.
 */
import { mkdir, readFile, readdir } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { sceneTexts } from '../art/stories/sceneTexts';
import { root, writeChanged } from '../project';
import { emojiArt } from './emojiArt';
import { embedFonts } from './font';
import { cutAtSharedShapes } from './sharedShapes';
import { thingArt } from './thingArt';
import { zipped } from './zip';

const tables: Record<string, string> = {
  worldPictures: 'assets/worlds',
  readingCovers: 'assets/content/learning',
  nurseryPhotos: 'assets/nursery',
};

const mediaTypes: Record<string, string> = {
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
};

const out = join(root, 'generated/media');

/** Each text, whole or in pieces, stands in a getter: whoever asks for one never loads the others. */
function write(name: string, rows: readonly (readonly [key: string, text: string | readonly string[]])[]) {
  const code = (text: string | readonly string[]) => JSON.stringify(text) + (typeof text === 'string' ? '' : ".join('')");
  const lines = rows.map(([key, text]) => `  get ${JSON.stringify(key)}() { return ${code(text)}; },\n`);
  return writeChanged(join(out, `${name}.ts`), `export const ${name}: Readonly<Record<string, string>> = {\n${lines.join('')}};\n`);
}

export async function embedMedia() {
  await mkdir(out, { recursive: true });
  for (const [name, folder] of Object.entries(tables)) {
    const files = (await filesIn(folder)).filter((file) => mediaTypes[extname(file)]).sort();
    const addresses = files.map(async (file) => {
      const data = (await readFile(join(root, folder, file))).toString('base64');
      return [file.replace(/\.\w+$/, ''), `data:${mediaTypes[extname(file)]};base64,${data}`] as const;
    });
    await write(name, await Promise.all(addresses));
  }
  await embedSounds();
  await write('soundArchive', [['rodaviDiviri', (await soundSources('rodaviDiviri')).toString('base64')]]);
  await write('emojiArt', await emojiArt());
  await write('thingArt', await thingArt());
  // These scenes use the emoji drawings.
  const { activityScenes } = await import('../art/activities/sceneTexts');
  await write('activityScenes', cutAtSharedShapes(await activityScenes()));
  await write('storySceneSvgs', cutAtSharedShapes(sceneTexts()));
  await embedFonts();
}

const filesIn = async (folder: string) => readdir(join(root, folder)).catch(() => []);

/** Recordings that a page decodes itself, as bare Base64 texts: each folder of sounds, and the words spoken to them. */
async function embedSounds() {
  for (const page of (await filesIn('assets/sounds')).filter((entry) => !extname(entry))) {
    for (const [kind, folder] of [['Sounds', `assets/sounds/${page}`], ['Voices', `assets/audio/${page}`]] as const) {
      const files = (await filesIn(folder)).filter((file) => file.endsWith('.mp3')).sort();
      const texts = files.map(async (file) => [file.replace('.mp3', ''), await readFile(join(root, folder, file), 'base64')] as const);
      if (files.length) await write(`${page}${kind}`, await Promise.all(texts));
    }
  }
}

const licence = 'These sounds were made for Tembari from the recipes in this archive.\nLicence: LicenseRef-Tembari\n';

/** How a world's sounds are made, for whoever wants to make them again. */
async function soundSources(world: string) {
  const folder = join(root, 'tools/sounds', world);
  const files = (await readdir(folder)).sort().map(async (file) => [file, await readFile(join(folder, file))] as const);
  return zipped([['LICENCE.txt', Buffer.from(licence)], ...(await Promise.all(files))]);
}

/** Drawn from the covers, which read the tables above. */
export async function embedCards() {
  const { cardPictures } = await import('./cardPictures');
  for (const [name, pictures] of Object.entries(await cardPictures())) await write(name, pictures);
}

/** The rules read some of these tables, so their tests make them first. */
export default embedMedia;
