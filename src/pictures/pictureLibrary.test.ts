/*
 * Checks the assembled picture library as a whole: its links with the emoji, how each drawing
 * renders, and the ids inside the SVG text.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { EMOJI_PICTURES } from './emojiPictures';
import { OBJECT_PICTURES } from './objects/objectPictures';
import { pictureSvg } from './objects/pictureSvg';
import { SIMPLE_OBJECT_PICTURES } from './objects/simpleObjects';
import { PICTURE_LIBRARY } from './pictureLibrary';

const library = PICTURE_LIBRARY.keys().map((name) => [name, PICTURE_LIBRARY.get(name)!] as const);

test('every emoji leads to a picture, and every picture has an emoji', () => {
  // With 395 emoji for 388 pictures, some emoji share one; adding either means changing these
  // counts.
  expect([EMOJI_PICTURES.size, library.length]).toEqual([395, 388]);
  expect(new Set([...EMOJI_PICTURES.values()].map(({ src }) => src))).toEqual(new Set(PICTURE_LIBRARY.keys()));
  expect([...EMOJI_PICTURES.keys()].filter((key) => key.includes('\uFE0F'))).toEqual([]);
});

test('no picture is blank and none is there twice', async () => {
  const seen = new Map<string, string>();
  for (const [name, svg] of library) {
    const pixels = await sharp(Buffer.from(svg)).resize(48, 48).raw().toBuffer();
    // A fully transparent picture has the single byte value 0, and plain opaque black has just 0
    // and 255.
    expect(new Set(pixels).size, name).toBeGreaterThan(2);
    const look = pixels.toString('base64');
    expect(seen.get(look), name).toBeUndefined();
    seen.set(look, name);
  }
}, 30_000);

test('pictures side by side in one document never share an id', () => {
  const solids = ['sphere', 'cylinder', 'cube'].map((name) => [name, pictureSvg(name)] as const);
  // The space before id keeps attributes such as data-id out.
  const ids = [...library, ...OBJECT_PICTURES, ...SIMPLE_OBJECT_PICTURES, ...solids].flatMap(([, svg]) => [...svg.matchAll(/\sid="([^"]+)"/g)].map(([, id]) => id));
  // Without a match the next check would pass as 0 equals 0.
  expect(ids.length).toBeGreaterThan(0);
  expect(new Set(ids).size).toBe(ids.length);
});
