/** `npm run sounds`: renders the sound recipes that the app plays from files. */
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { renderSound } from '../../src/lib/page/soundRecipe';
import { encodeMp3 } from '../mp3';
import { root } from '../project';
import { encodeWav } from '../wav';
import { bee } from './bee';
import { clues } from './clues';
import { renderDinosaurCalls } from './dinosaurCalls';
import { openings } from './openings';
import type { PageSounds } from './pageSounds';
import { pop } from './pop';
import { taps } from './taps';

for (const [name, recipe] of Object.entries(openings)) {
  // The app starts with the brand's, and so keeps it apart from those of the worlds.
  const folder = join(root, 'assets/sounds', name === 'tembari' ? 'brand' : 'opening');
  await mkdir(folder, { recursive: true });
  await writeFile(join(folder, `${name}.mp3`), encodeMp3(renderSound(recipe), 44_100, 96));
}

// A pop has to sound the moment it is seen, and an MP3 begins with a silent frame: this one goes without.
const popRate = 22_050;
const silentFrame = Math.floor((72 * 40_000) / popRate);
await writeFile(join(root, 'assets/sounds/pop.mp3'), encodeMp3(renderSound(pop, popRate), popRate, 40).subarray(silentFrame));

for (const [name, recipe] of Object.entries({ ...taps, ...clues, ...bee })) {
  await writeFile(join(root, `assets/sounds/${name}.wav`), encodeWav(renderSound(recipe, 22_050), 22_050));
}

const pageRate = 22_050;
const pages = join(root, 'tools/sounds/pages');
for (const file of await readdir(pages)) {
  const { default: sounds } = (await import(join(pages, file))) as { default: PageSounds };
  const folder = join(root, 'assets/sounds', basename(file, '.ts'));
  await mkdir(folder, { recursive: true });
  for (const [name, sound] of Object.entries(sounds)) {
    const samples = typeof sound === 'function' ? sound(pageRate) : renderSound(sound, pageRate);
    await writeFile(join(folder, `${name}.mp3`), encodeMp3(samples, pageRate, 40));
  }
}

// The valley finds its calls by their times, so nothing may stand before them.
const valleyFolder = join(root, 'assets/sounds/dinosaurWorld');
await mkdir(valleyFolder, { recursive: true });
const { samples, rate } = renderDinosaurCalls();
await writeFile(join(valleyFolder, 'calls.mp3'), encodeMp3(samples, rate, 40).subarray(silentFrame));
