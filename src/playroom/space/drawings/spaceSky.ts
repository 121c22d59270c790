import { blankImage } from '../../../lib/page/images';
import type { Surface } from '../../../lib/page/pathArt';
import type { App } from '../app';
import { hex2rgb } from '../rules/colours';
import { fbm3 } from '../rules/noise';
import { TAU, clamp, rng, smooth } from '../rules/numbers';

/** Clouds of light. Places are shares of the window, radii of its longer side. */
const NEB = [
  { x: 0.2, y: 0.3, radius: 0.45, colour: '#7b6aa8' },
  { x: 0.8, y: 0.7, radius: 0.5, colour: '#3f7f8a' },
  { x: 0.55, y: 0.1, radius: 0.3, colour: '#a86a7b' },
] as const;

const starColours = ['#ffe2b8', '#cfe2ff', '#f7f4ff'] as const;

interface Star {
  x: number;
  y: number;
  radius: number;
  /** How much of every movement it takes part in. */
  depth: number;
  twinkle: number;
  phase: number;
  colour: number;
}

export function makeStars(count: number, seed: number): readonly Star[] {
  const random = rng(seed);
  return Array.from({ length: count }, () => ({
    x: random(),
    y: random(),
    radius: 0.4 + 1.4 * random(),
    depth: 0.02 + 0.08 * random(),
    twinkle: 0.5 + 2 * random(),
    phase: 6 * random(),
    colour: random() > 0.88 ? 0 : random() > 0.8 ? 1 : 2,
  }));
}

const cloudSize = 96;

/** Thick and thin like smoke, and gone at the edge. */
function paintCloud(colour: string, index: number) {
  const { image, surface } = blankImage(cloudSize, cloudSize);
  const pixels = surface.createImageData(cloudSize, cloudSize);
  const [red, green, blue] = hex2rgb(colour);
  for (let pixel = 0; pixel < cloudSize ** 2; pixel += 1) {
    const x = ((pixel % cloudSize) + 0.5) / (cloudSize / 2) - 1;
    const y = (Math.floor(pixel / cloudSize) + 0.5) / (cloudSize / 2) - 1;
    // Bent and turned, the noise doesn't show the grid that it comes from.
    const bend = 1.5 * fbm3(x - y + 9 * index, x + y, 0.5, 2);
    const smoke = 1 + 2 * fbm3(1.8 * x + 1.3 * y + bend, 1.8 * y - 1.3 * x + bend, x + 9 * index, 4);
    pixels.data.set([red, green, blue, 255 * 0.16 * clamp(1 - Math.hypot(x, y), 0, 1) * smoke * 1.3], 4 * pixel);
  }
  surface.putImageData(pixels, 0, 0);
  return image;
}

/** Half the side of the square that a star of radius 1 is painted on: its light reaches farther than its disc. */
const reach = 4;
const starSize = 32;

/** The three colours side by side. */
function paintStars() {
  const { image, surface } = blankImage(3 * starSize, starSize);
  starColours.forEach((colour, index) => {
    const [x, y, radius] = [(index + 0.5) * starSize, starSize / 2, starSize / 2 / reach];
    const light = surface.createRadialGradient(x, y, radius * 0.6, x, y, starSize / 2);
    const tint = hex2rgb(colour).join(',');
    light.addColorStop(0, `rgba(${tint},0.34)`);
    light.addColorStop(0.35, `rgba(${tint},0.1)`);
    light.addColorStop(1, `rgba(${tint},0)`);
    surface.fillStyle = light;
    surface.fillRect(index * starSize, 0, starSize, starSize);
    surface.fillStyle = colour;
    surface.beginPath();
    surface.arc(x, y, radius, 0, TAU);
    surface.fill();
  });
  return image;
}

let painted: { clouds: HTMLCanvasElement[]; stars: HTMLCanvasElement } | undefined;
const wrap = (at: number, length: number) => at - length * Math.floor(at / length);

/** The dark behind the map, the globes and the belt. What is farther off moves less, when everything moves by so many pixels. */
export function drawSpaceBg(surface: Surface, { vw, vh }: Pick<App, 'vw' | 'vh'>, stars: readonly Star[], t: number, dx: number, dy: number) {
  painted ??= { clouds: NEB.map(({ colour }, index) => paintCloud(colour, index)), stars: paintStars() };
  const sky = surface.createLinearGradient(0, 0, 0, vh);
  sky.addColorStop(0, '#141a31');
  sky.addColorStop(1, '#1f2743');
  surface.fillStyle = sky;
  surface.fillRect(0, 0, vw, vh);

  NEB.forEach((cloud, index) => {
    const radius = cloud.radius * Math.max(vw, vh);
    const x = wrap(cloud.x * vw - 0.03 * dx, 1.3 * vw);
    // It fades where it would jump to the other side.
    surface.globalAlpha = smooth(0, 0.12, x / (1.3 * vw)) * smooth(1, 0.88, x / (1.3 * vw));
    surface.drawImage(painted!.clouds[index]!, x - radius, cloud.y * vh - 0.03 * dy - radius, 2 * radius, 2 * radius);
  });

  for (const { x, y, radius, depth, twinkle, phase, colour } of stars) {
    const size = radius * reach;
    const left = wrap(x * 1.2 * vw - depth * dx, 1.2 * vw) - 0.1 * vw - size;
    const top = wrap(y * 1.2 * vh - depth * dy, 1.2 * vh) - 0.1 * vh - size;
    if (left > vw || top > vh || left < -2 * size || top < -2 * size) continue;
    surface.globalAlpha = 0.45 + 0.45 * Math.sin(t * twinkle + phase);
    surface.drawImage(painted.stars, colour * starSize, 0, starSize, starSize, left, top, 2 * size, 2 * size);
  }
  surface.globalAlpha = 1;
}
