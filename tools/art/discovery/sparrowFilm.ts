/** `npx tsx tools/art/discovery/sparrowFilm.ts`: films the drawn sparrows at their bowl, with the `ffmpeg` of this machine. */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { root, run } from '../../project';
import { picture } from '../shapes';
import { sparrowsAtBowl } from './animals';

/**
 * At 18 frames a second this makes 4 seconds. The drawing is given 0, 1/72 and so on up to 71/72,
 * never 1 itself.
 */
const frames = 72;
const folder = await mkdtemp(join(tmpdir(), 'sparrows-'));
for (let frame = 0; frame < frames; frame += 1) {
  // Names are plain numbers from 0 without padding, which is what the %d.png pattern handed to
  // ffmpeg expects.
  await sharp(Buffer.from(picture(640, 360, sparrowsAtBowl(frame / frames)))).png().toFile(join(folder, `${frame}.png`));
}
const encoded = ['-c:v', 'libx264', '-pix_fmt', 'yuv420p', '-crf', '30', '-preset', 'veryslow', '-movflags', '+faststart'];
await run('ffmpeg', ['-y', '-loglevel', 'error', '-framerate', '18', '-i', join(folder, '%d.png'), ...encoded, join(root, 'assets/discovery/media/sparrow-video.mp4')]);
await rm(folder, { recursive: true });
