/** The web edition's own files, which its pages find under `/tembari-app/`. */
import { copyFile, cp, mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { root } from './project';

export async function writeWebFiles(edition: string) {
  const folder = join(edition, 'tembari-app');
  await cp(join(root, 'assets/web'), folder, { recursive: true });
  await copyFile(join(root, 'assets/home/worlds.webp'), join(folder, 'home-worlds.webp'));
  const { dinosaurDocument } = await import('../src/worlds/dinosaurWorld/dinosaurWorldDocument');
  await mkdir(join(folder, 'dinosaur'), { recursive: true });
  await writeFile(join(folder, 'dinosaur/index.html'), dinosaurDocument);
  await copyFile(join(root, 'assets/worlds/dinosaur-world.webp'), join(folder, 'dinosaur/cover.webp'));
}
