/**
 * What stands still in a room: sky, hills, the terrace that it ends on, and whatever is built there. It is painted once, bit by
 * bit before the room comes into view, and given back with the room: a long walk must not fill the phone.
 */
import { blankImage } from '../../../lib/page/images';
import { draw, type Surface } from '../../../lib/page/pathArt';
import { seededRandom } from '../../../lib/random';
import { mix, shade } from '../../space/rules/colours';
import { JHEIGHT, JWIDTH, type JourneyChunk } from '../rules/chunk';
import { buildings } from './buildings';
import { emojiShapes, paintParts } from './paintPicture';
import { themeOf, type Theme } from './themes';

const floor = 846;

interface Around {
  left: Theme;
  own: Theme;
  right: Theme;
  above: Theme;
}

/** Colours change softly from room to room. The day ends in a warm light, and it gets dark in the room of the night. */
function across(surface: Surface, { left, own, right }: Around, colourOf: (theme: Theme) => string, sunset = 0.25) {
  const gradient = surface.createLinearGradient(0, 0, JWIDTH, 0);
  const between = (other: Theme) => (other.night === own.night ? mix(colourOf(other), colourOf(own), 0.5) : mix(colourOf(own.night ? other : own), '#ffc9a0', sunset));
  const side = (other: Theme, at: (part: number) => number) => {
    const edge = between(other);
    const dusk = own.night && !other.night;
    gradient.addColorStop(at(0), edge);
    if (dusk) gradient.addColorStop(at(0.17), mix(mix(edge, colourOf(own), 0.5), '#c4719f', 0.7 * sunset));
    gradient.addColorStop(at(dusk ? 0.4 : 0.2), colourOf(own));
  };
  side(left, (part) => part);
  side(right, (part) => 1 - part);
  return gradient;
}

/** The hills go on in the next room. */
const farHill = (x: number) => 560 + 34 * Math.sin(x / 143) + 22 * Math.sin(x / 61 + 2);
const nearHill = (x: number) => 700 + 26 * Math.sin(x / 117 + 1) + 14 * Math.sin(x / 47);

function hills(surface: Surface, x: number, height: (x: number) => number, colour: CanvasGradient) {
  surface.beginPath();
  surface.moveTo(0, JHEIGHT);
  for (let at = 0; at <= JWIDTH; at += 12) surface.lineTo(at, height(x + at));
  surface.lineTo(JWIDTH, JHEIGHT);
  surface.fillStyle = colour;
  surface.fill();
}

/** Only the outline of an emoji, like cut out of paper. */
function cutout(surface: Surface, emoji: string, colour: string, x: number, bottom: number, size: number) {
  surface.save();
  surface.translate(x - size / 2, bottom - size);
  surface.scale(size / 36, size / 36);
  draw(surface, emojiShapes(emoji).map(([, path]) => [colour, path]));
  surface.restore();
}

/** A large thing in the colours of the distance. */
function landmark(surface: Surface, emoji: string, { near, grass }: Theme, x: number, size: number) {
  const { image, surface: paper } = blankImage(72, 72, size / 72);
  paintParts(paper, [{ emoji, x: 36, y: 36, size: 1 }]);
  paper.globalCompositeOperation = 'source-atop';
  paper.globalAlpha = 0.66;
  paper.fillStyle = mix(near, grass, 0.35);
  paper.fillRect(0, 0, 72, 72);
  surface.drawImage(image, x - size / 2, floor + 8 - size, size, size);
}

/** Soft lumps of the terrace above hang into the room. */
function ceiling(surface: Surface, x: number, { above }: Around) {
  surface.fillStyle = above.soil;
  surface.beginPath();
  surface.moveTo(0, 0);
  for (let at = 0; at < JWIDTH; at += 60) surface.quadraticCurveTo(at + 30, 16 + 12 * Math.sin((x + at) / 90), at + 60, 0);
  surface.fill();
}

function terrace(surface: Surface, around: Around, random: () => number) {
  const { own } = around;
  surface.fillStyle = across(surface, around, ({ soil }) => soil);
  surface.fillRect(0, floor + 4, JWIDTH, JHEIGHT - floor);
  for (let stone = 0; stone < 13; stone++) {
    surface.fillStyle = shade(own.soil, stone % 3 ? 0.16 : -0.14);
    surface.beginPath();
    surface.ellipse(20 + random() * 680, floor + 24 + random() * 24, 4 + random() * 8, 3 + random() * 4, 0, 0, 7);
    surface.fill();
  }
  surface.fillStyle = across(surface, around, ({ grass }) => shade(grass, -0.1));
  surface.fillRect(0, floor, JWIDTH, 17);
  surface.fillStyle = across(surface, around, ({ grass }) => grass);
  surface.beginPath();
  surface.moveTo(0, floor + 10);
  surface.lineTo(0, floor - 2);
  for (let x = 0; x < JWIDTH; x += 12) {
    surface.lineTo(x + 4, floor - 3 - 7 * random());
    surface.lineTo(x + 12, floor - 2);
  }
  surface.lineTo(JWIDTH, floor + 10);
  surface.fill();
}

function standOnHills(surface: Surface, chunk: JourneyChunk, theme: Theme, random: () => number, [height, colour, size, count]: readonly [(x: number) => number, string, number, number]) {
  for (let i = 0; i < count; i++) {
    const x = 70 + ((i + 0.2 + 0.6 * random()) * 580) / count;
    const emoji = theme.cutouts[Math.floor(random() * theme.cutouts.length)]!;
    cutout(surface, emoji, colour, x, height(chunk.x + x) + size * 0.08, size * (0.75 + 0.5 * random()));
  }
}

/** Paints a part at each call, until there is none left. */
export function createRoom(chunk: JourneyChunk, sharpness: number) {
  const { image, surface } = blankImage(JWIDTH, JHEIGHT, sharpness);
  const [column, row] = [Math.round(chunk.x / JWIDTH), Math.round(chunk.y / JHEIGHT)];
  const own = themeOf(column, row);
  const around: Around = { left: themeOf(column - 1, row), own, right: themeOf(column + 1, row), above: themeOf(column, row - 1) };
  const random = seededRandom(chunk.index + 77);
  const parts = [
    () => {
      surface.fillStyle = across(surface, around, ({ sky }) => sky, 0.65);
      surface.fillRect(0, 0, JWIDTH, JHEIGHT);
      const light = surface.createLinearGradient(0, 0, 0, 620);
      // By day and by night the same, or the rooms would show a seam.
      light.addColorStop(0, '#ffffff00');
      light.addColorStop(1, '#ffffff4d');
      surface.fillStyle = light;
      surface.fillRect(0, 0, JWIDTH, 640);
      for (let i = 0; i < (own.night ? 26 : 4); i++) {
        const size = own.night ? 5 + 9 * random() : 70 + 60 * random();
        cutout(surface, own.above, own.night ? '#ffe9a8bb' : '#ffffff', 50 + 620 * random(), 90 + 380 * random(), size);
      }
    },
    () => {
      hills(surface, chunk.x, farHill, across(surface, around, ({ far }) => far));
      standOnHills(surface, chunk, own, random, [farHill, mix(own.far, own.near, 0.5), 86, 5]);
    },
    () => {
      hills(surface, chunk.x, nearHill, across(surface, around, ({ near }) => near));
      standOnHills(surface, chunk, own, random, [nearHill, mix(own.near, own.grass, 0.45), 108, 3]);
    },
    () => {
      if (chunk.catalogZone && chunk.discovery !== 'volcano') {
        const isLeft = random() < 0.5;
        own.cutouts.slice(0, 2).forEach((emoji, i) => landmark(surface, emoji, own, (i === 0) === isLeft ? 175 : 545, i ? 190 : 330));
      }
      terrace(surface, around, random);
      ceiling(surface, chunk.x, around);
    },
    () => {
      surface.translate(0, -chunk.y);
      buildings(surface, chunk, own);
    },
  ];
  return {
    image,
    /** Answers whether there is more to paint. */
    paint() {
      parts.shift()?.();
      return parts.length > 0;
    },
    free() {
      // Browsers keep a canvas's memory for a while after it is forgotten.
      image.width = 0;
      image.height = 0;
    },
  };
}

export type Room = ReturnType<typeof createRoom>;
