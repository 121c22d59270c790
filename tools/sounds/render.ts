/** `npm run sounds`: renders the sound recipes that the app plays from files. */
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { renderSound } from '../../src/lib/page/soundRecipe';
import { encodeMp3 } from '../mp3';
import { root } from '../project';
import { encodeWav } from '../wav';
import { abcBook } from './abcBook';
import { renderAbcTune } from './abcTune';
import { bee } from './bee';
import { clues } from './clues';
import { deruvozoReraSounds } from './deruvozoRera';
import { renderDinosaurCalls } from './dinosaurCalls';
import { openings } from './openings';
import { renderHomeSounds } from './ourHome';
import { pop } from './pop';
import { rizozUdudaSounds } from './rizozUduda';
import { rodaviDiviriSounds } from './rodaviDiviri';
import { taps } from './taps';

for (const [name, recipe] of Object.entries(openings)) {
  // The app starts with the brand's, and so keeps it apart from those of the worlds.
  const folder = join(root, 'assets/sounds', name === 'tembari' ? 'brand' : 'openings');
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

const bookFolder = join(root, 'assets/sounds/abc');
const pageRate = 22_050;
await mkdir(bookFolder, { recursive: true });
const bookSounds = Object.entries(abcBook).map(([name, recipe]) => [name, renderSound(recipe, pageRate)] as const);
for (const [name, samples] of [...bookSounds, ['music', renderAbcTune(pageRate)] as const]) {
  await writeFile(join(bookFolder, `${name}.mp3`), encodeMp3(samples, pageRate, 40));
}

const homeFolder = join(root, 'assets/sounds/ourHome');
await mkdir(homeFolder, { recursive: true });
for (const [name, samples] of renderHomeSounds(pageRate)) {
  await writeFile(join(homeFolder, `${name}.mp3`), encodeMp3(samples, pageRate, 40));
}

for (const [world, recipes] of Object.entries({ deruvozoRera: deruvozoReraSounds, rizozUduda: rizozUdudaSounds, rodaviDiviri: rodaviDiviriSounds })) {
  const worldFolder = join(root, 'assets/sounds', world);
  await mkdir(worldFolder, { recursive: true });
  for (const [name, recipe] of Object.entries(recipes)) await writeFile(join(worldFolder, `${name}.mp3`), encodeMp3(renderSound(recipe, pageRate), pageRate, 40));
}

const valleyFolder = join(root, 'assets/sounds/dinosaurWorld');
await mkdir(valleyFolder, { recursive: true });
const { samples, rate } = renderDinosaurCalls();
await writeFile(join(valleyFolder, 'calls.mp3'), encodeMp3(samples, rate, 40).subarray(silentFrame));
