/*
 * Paints real faces through TexGen and looks at their pixels. One test follows the order of work
 * in small steps; the others finish a whole picture with groundOf and then read colours by
 * latitude and longitude. All of them share the one TexGen, so a face painted in one test stays
 * painted for the next.
 */
import { expect, test } from 'vitest';
import { TexGen } from './textures';

/** The red, green and blue of a body's ground, once all of it has been painted. */
function groundOf(id: string) {
  TexGen.ensure(id);
  while (TexGen.start(id).picture.painted < 512 * 256) TexGen.pump(100);
  const { width, height, pixels } = TexGen.get(id)!.picture;
  return (lat: number, lon: number) => {
    // The inverse of how the pixels are laid out: 18 north, 78 east is row 102 and column 366.
    const pixel = Math.floor(((90 - lat) / 180) * height) * width + Math.floor(((lon + 180) / 360) * width);
    return [...pixels.slice(4 * pixel, 4 * pixel + 3)] as [number, number, number];
  };
}

test('a body that is wanted now is painted before those that began earlier, and shows a sketch first', () => {
  for (const id of ['uranus', 'venus', 'psyche']) TexGen.start(id);
  // Begun last, but now at the head of both queues.
  TexGen.ensure('psyche');
  // With 0 milliseconds, pump still does one step of 64 pixels, so the order can be watched
  // closely.
  while (!TexGen.get('psyche')) TexGen.pump(0);
  expect(TexGen.get('uranus')).toBeUndefined();
  while (!TexGen.get('uranus')) TexGen.pump(0);
  while (!TexGen.start('psyche').picture.painted) TexGen.pump(0);
  expect(TexGen.start('uranus').picture.painted).toBe(0);
});

test('the continents are where they are', () => {
  const earth = groundOf('earth');
  // Sea is where blue exceeds red by more than 40.
  const isSea = (lat: number, lon: number) => earth(lat, lon)[2] > earth(lat, lon)[0] + 40;
  const land = { India: [18, 78], Brazil: [-12, -55], Congo: [0, 22], Siberia: [58, 100], Australia: [-25, 133] };
  const sea = { Arabian: [14, 64], Bengal: [12, 87], Atlantic: [32, -45], Mediterranean: [35, 18], Pacific: [10, -130] };
  for (const [name, [lat, lon]] of Object.entries(land)) expect.soft(isSea(lat!, lon!), name).toBe(false);
  for (const [name, [lat, lon]] of Object.entries(sea)) expect.soft(isSea(lat!, lon!), name).toBe(true);
});

test.each(['venus', 'jupiter', 'neptune'])('no seam runs down %s where the map begins and ends', (id) => {
  const ground = groundOf(id);
  for (let lat = -80; lat <= 80; lat += 10) {
    // These longitudes fall in the first and the last column, 0 and 511, which touch on the ball.
    const [west, east] = [ground(lat, -179.9), ground(lat, 179.9)];
    expect(Math.max(...west.map((channel, index) => Math.abs(channel - east[index]!)))).toBeLessThan(12);
  }
});
