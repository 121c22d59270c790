/**
 * Drawings of the weekly activities as small pictures. A phone shows a picture at once, but builds a view for every shape
 * of a drawing, and the first screenful of cards has six hundred of them.
 */
import { createHash } from 'node:crypto';
import { mkdir, readFile, readdir, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { NURSERY_ACTIVITIES, NURSERY_WEEKS } from '../../src/content/nursery/plan';
import { nurseryCoverSvg } from '../../src/nursery/covers';
import { weekSceneSvg } from '../../src/nursery/weeks/weekScenes';
import { root } from '../project';

/** What is still to come lies in a morning mist. */
const mist = '<path fill="#FFFDF8" fill-opacity=".4" d="M0 0H128V80H0Z"/>';
const veiled = (cover: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 80">${cover}${mist}</svg>`;

const looks = {
  open: { width: 384, type: 'webp', encode: (picture: Sharp) => picture.webp({ quality: 70, effort: 6 }) },
  locked: { width: 96, type: 'jpeg', encode: (picture: Sharp) => picture.flatten({ background: '#FFFFFF' }).jpeg({ quality: 50, mozjpeg: true }) },
  week: { width: 264, type: 'webp', encode: (picture: Sharp) => picture.webp({ quality: 80, effort: 6 }) },
} as const;

/** Drawings that are the same already keep their pictures. */
const folder = join(root, 'generated/drawn/cards');

process.env.FONTCONFIG_FILE = join(import.meta.dirname, 'fonts.conf');

export async function cardPictures() {
  await mkdir(folder, { recursive: true });
  const used = new Set<string>();

  async function picture(svg: string, look: keyof typeof looks) {
    const { width, type, encode } = looks[look];
    const name = `${look}-${createHash('sha256').update(svg).digest('hex').slice(0, 24)}.${type}`;
    used.add(name);
    const file = join(folder, name);
    const kept = await readFile(file).catch(() => null);
    const bytes = kept ?? (await encode(sharp(Buffer.from(svg), { density: 216 }).resize(width)).toBuffer());
    if (!kept) await writeFile(file, bytes);
    return `data:image/${type};base64,${bytes.toString('base64')}`;
  }

  const pictures = {
    activityPictures: await Promise.all(NURSERY_ACTIVITIES.map(async (one) => [one.id, await picture(nurseryCoverSvg(one), 'open')] as const)),
    lockedCardPictures: await Promise.all(
      NURSERY_ACTIVITIES.map(async (one) => [one.id, await picture(veiled(nurseryCoverSvg(one)), 'locked')] as const),
    ),
    weekPictures: await Promise.all(NURSERY_WEEKS.map(async (week) => [String(week), await picture(weekSceneSvg(week), 'week')] as const)),
  };
  for (const name of await readdir(folder)) if (!used.has(name)) await rm(join(folder, name));
  return pictures;
}
