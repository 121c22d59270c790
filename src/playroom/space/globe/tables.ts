/** Paints globes without a graphics chip. For each pixel it keeps where on the ground it looks and how bright it is, so that turning costs little. */
import { blankImage } from '../../../lib/page/images';
import { TAU, clamp } from '../rules/numbers';
import type { GlobeLook } from './globe';
import type { Painted } from './shader';
import { groundAt } from './sphere';
import type { Texture } from './textures';

/** Larger ones would take too long: they are stretched. */
const largest = 128;
/**
 * To the right, up and towards the viewer, of length 1. The shader has the same numbers, so both
 * ways of painting light a globe alike.
 */
const sun = [-0.5507, 0.4205, 0.7209] as const;

interface Seen {
  index: number;
  /** Shares of the way around the ground, and down it. */
  around: number;
  down: number;
  light: number;
  /**
   * From 0 to 255, unlike the light. It is 0.3 of that at the very rim and full from about 0.6 of
   * a pixel further in, which smooths the edge.
   */
  opacity: number;
}

/**
 * Builds the table for one pose. The rotation is left out: groundAt is asked with 0, and the
 * painter adds the turn later, so a spinning globe keeps its table. Pixels beside the ball get no
 * entry.
 */
function look(size: number, tilt: number, roll: number, gas: boolean) {
  const seen: Seen[] = [];
  const radius = size / 2;
  for (let index = 0; index < size * size; index += 1) {
    const x = ((index % size) + 0.5) / radius - 1;
    const y = (Math.floor(index / size) + 0.5) / radius - 1;
    const ground = groundAt(x * Math.cos(roll) + y * Math.sin(roll), y * Math.cos(roll) - x * Math.sin(roll), 0, tilt);
    if (!ground) continue;
    const near = Math.sqrt(1 - x * x - y * y);
    // Here y runs down but the sun's second number points up, hence the minus.
    const lit = 0.4 + 0.72 * Math.max(0, x * sun[0] - y * sun[1] + near * sun[2]) ** 0.85;
    seen.push({
      index,
      around: ground.lon / 360 + 0.5,
      down: 0.5 - ground.lat / 180,
      light: gas ? lit * (0.78 + 0.22 * near ** 0.35) : lit,
      opacity: 255 * clamp((1 - Math.hypot(x, y)) * radius * 1.2 + 0.3, 0, 1),
    });
  }
  return seen;
}

function createGlobe() {
  let made: ReturnType<typeof blankImage> | undefined;
  let pixels: ImageData;
  let seen: Seen[] = [];
  let last = { size: 0, tilt: 0, roll: 0, gas: false };

  return ({ sketch, picture }: Texture, { rotation, tilt, roll = 0, gas = false }: GlobeLook, wanted: number): Painted => {
    const size = clamp(Math.trunc(wanted), 16, largest);
    // The tilt is compared with the one the table was built for, not with that of the last call,
    // so a slow drift adds up until it reaches 0.004 and the table is built anew.
    if (!made || size !== last.size || gas !== last.gas || roll !== last.roll || Math.abs(tilt - last.tilt) >= 0.004) {
      if (size !== last.size) {
        made = blankImage(size, size);
        pixels = made.surface.createImageData(size, size);
      }
      last = { size, tilt, roll, gas };
      seen = look(size, tilt, roll, gas);
    }
    const turned = rotation / TAU;
    for (const { index, around, down, light, opacity } of seen) {
      // Keeps only the part after the point, so the ground goes round: 0.9 + 0.3 gives 0.2, and
      // -0.1 gives 0.9.
      const share = around + turned - Math.floor(around + turned);
      // At the south pole down can be 1, which would give row 256 of 256; the limit keeps it at
      // 255.
      const at = ({ width, height }: typeof picture) => Math.min(height - 1, Math.floor(down * height)) * width + Math.min(width - 1, Math.floor(share * width));
      // Pictures are painted in the order of their index, so comparing with painted tells whether
      // this pixel is there yet. Where it isn't, the sketch fills in.
      const fine = at(picture);
      const from = fine < picture.painted ? picture.pixels : sketch.pixels;
      const pixel = 4 * (fine < picture.painted ? fine : at(sketch));
      // The light can reach 1.12; image data holds anything above 255 at 255.
      pixels.data[4 * index] = from[pixel]! * light;
      pixels.data[4 * index + 1] = from[pixel + 1]! * light;
      pixels.data[4 * index + 2] = from[pixel + 2]! * light;
      pixels.data[4 * index + 3] = opacity;
    }
    made!.surface.putImageData(pixels, 0, 0);
    return { image: made!.image, x: 0, y: 0, size };
  };
}

const globes = new Map<string, ReturnType<typeof createGlobe>>();

/** One for each body: several turn side by side. */
export function paintByTable(texture: Texture, globe: GlobeLook, size: number) {
  let mine = globes.get(globe.body);
  if (!mine) globes.set(globe.body, (mine = createGlobe()));
  return mine(texture, globe, size);
}
