/** Draws what a lesson shows and says, roughly as a phone would, for the sheets on which whole lessons are looked at. */
import { readdir } from 'node:fs/promises';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import type { LearningScene } from '../src/content/learningScene';
import type { VisualPart } from '../src/content/visualPart';
import { hasWords } from '../src/lib/hasWords';
import { myDaySceneSvgs } from '../src/pictures/dayScenes/myDaySceneSvgs';
import { EMOJI_PICTURES } from '../src/pictures/emojiPictures';
import { learningObjectKind } from '../src/pictures/pictureKinds';
import { escapeText } from '../src/pictures/svgText';
import { hasActivityArtwork } from '../src/scenes/artwork/sheets';
import { isWritten } from '../src/scenes/objectNames';
import { pictureParts } from '../src/scenes/pictureParts';
import { thingIn } from './art/activities/thing';
import { picture } from './art/shapes';
import type { SheetPicture } from './contactSheet';
import { root } from './project';

export const width = 440;
export const height = 470;
const margin = 16;
/**
 * 440 less a margin of 16 on either side leaves 408.
 */
export const inner = width - 2 * margin;

/** A drawing and how much height it takes. */
export interface Drawn {
  art: string;
  high: number;
}
export const nothing: Drawn = { art: '', high: 0 };
export const moved = (x: number, y: number, art: string) => `<g transform="translate(${x} ${y})">${art}</g>`;
/**
 * Pieces without height are dropped together with their gap. Heights of 20 and 30 with a gap of 8
 * are placed at 0 and 28; the running top ends at 66, and taking off the last gap gives 58. With
 * nothing to show, the top less the gap would be negative, so the height is held at 0.
 */
export const stack = (pieces: readonly Drawn[], gap = 8): Drawn => {
  const shown = pieces.filter(({ high }) => high > 0);
  let top = 0;
  const art = shown.map((piece) => {
    const placed = moved(0, top, piece.art);
    top += piece.high + gap;
    return placed;
  });
  return { art: art.join(''), high: Math.max(0, top - gap) };
};

/** Words break where they would on a phone, roughly: letters are taken as half as wide as they are high. */
export function words(text: string, { size = 17, room = inner, colour = '#333', strong = false } = {}): Drawn {
  // At size 17 in a room of 408 this is 408 / 9.01, so a line holds up to 45 letters.
  const fits = room / (size * 0.53);
  const lines = text.split(' ').reduce<string[]>((done, word) => {
    const last = done.at(-1);
    // Combining marks, such as the vowel signs of Devanagari, are left out of the count, since
    // they mostly sit on a letter. A single word that is too long keeps a line of its own and is
    // not broken.
    if (last === undefined || [...`${last} ${word}`.replace(/\p{M}/gu, '')].length > fits) return [...done, word];
    return [...done.slice(0, -1), `${last} ${word}`];
  }, []);
  const rows = lines.map((line, row) => `<text x="${room / 2}" y="${(row + 0.8) * size * 1.3}" text-anchor="middle" font-family="sans-serif" font-size="${size}" font-weight="${strong ? 700 : 400}" fill="${colour}">${escapeText(line)}</text>`);
  // Splitting an empty text still gives one empty line, so it takes up the height of a line;
  // callers pass nothing where no space is wanted.
  return { art: rows.join(''), high: lines.length * size * 1.3 };
}

/**
 * A question mark and written signs become a white card with the sign on it; other objects are
 * drawn. If drawing one throws, a red box with its name takes its place, so that the gap is seen
 * and the rest of the sheet still appears.
 */
function thing(object: string, x: number, y: number, side: number) {
  const kind = learningObjectKind(object);
  const text = object === '?' ? '?' : isWritten(kind) ? kind : null;
  if (text) return `<rect x="${x}" y="${y}" width="${side}" height="${side}" rx="8" fill="#fff" stroke="#d9b98c"/><text x="${x + side / 2}" y="${y + side * 0.72}" text-anchor="middle" font-family="sans-serif" font-size="${side * 0.6}" font-weight="700">${text}</text>`;
  try {
    return thingIn(kind, x, y, side);
  } catch {
    return `<rect x="${x}" y="${y}" width="${side}" height="${side}" fill="#f33"/><text x="${x}" y="${y + side / 2}" font-size="12" font-family="sans-serif">no ${escapeText(object)}</text>`;
  }
}

/**
 * Objects fill rows of at most ten, and the row length sets their size. Twelve objects in a room
 * of 408 get a side of 40, start 4 from the left and take two rows, 80 high. Each is drawn 4
 * smaller than its side, which keeps neighbours apart.
 */
export function thingsRow(objects: readonly string[], room: number, most = 54): Drawn {
  const across = Math.min(objects.length, 10);
  const side = Math.min(most, (room - 8) / across);
  const left = (room - across * side) / 2;
  return { art: objects.map((object, place) => thing(object, left + (place % across) * side + 2, Math.floor(place / across) * side + 2, side - 4)).join(''), high: Math.ceil(objects.length / across) * side };
}

/**
 * The room is split into equal columns, whatever the pieces hold, so each piece has to be drawn
 * for its share of the room already. The tallest one gives the height.
 */
export const beside = (pieces: readonly Drawn[], room: number): Drawn => ({ art: pieces.map(({ art }, place) => moved((place * room) / pieces.length, 0, art)).join(''), high: Math.max(...pieces.map(({ high }) => high)) });
const repeated = ({ object, count }: { object: string; count: number }) => Array<string>(count).fill(object);

export function whole(xml: string, room: number, most: number): Drawn {
  // The third and fourth numbers of the viewBox give the proportions, and a drawing without one
  // counts as square. With "0 0 128 80" in a room of 408 the height would be 255, which a limit of
  // 170 cuts down; SVG then fits the drawing inside without distorting it.
  const [, , across = 1, down = 1] = (/viewBox="([^"]*)"/.exec(xml)?.[1] ?? '').split(/[\s,]+/).map(Number);
  const high = Math.min(most, (room * down) / across);
  return { art: xml.replace('<svg ', `<svg x="0" y="0" width="${room}" height="${high}" `), high };
}

export function sceneArt(scene: LearningScene, room: number, most = 170): Drawn {
  const note = (text: string) => words(text, { size: 13, room, colour: '#777' });
  const drawn = (): Drawn => {
    switch (scene.kind) {
      case 'groups':
        // One object all by itself may grow to 0.7 of the limit, 119 of 170; uniformUnits holds it
        // to 54 like the others.
        return beside(scene.groups.map((group) => thingsRow(repeated(group), room / scene.groups.length, scene.groups.length === 1 && group.count === 1 && !scene.uniformUnits ? most * 0.7 : 54)), room);
      case 'growing-groups':
        return stack([...scene.groups.map((group) => thingsRow(repeated(group), room, 22)), note('? (rows of blocks grow)')], 2);
      case 'join-tens':
        return stack([...scene.groups.map((group) => thingsRow(repeated(group), room, 20)), note('packs of ten to touch')], 4);
      case 'pattern':
        return thingsRow(scene.sequence, room);
      case 'panels':
        return stack(scene.panels.map(({ objects, caption }) => stack([thingsRow(objects, room, objects.length === 1 ? 80 : 48), caption ? note(caption) : nothing], 2)));
      case 'fingers':
        // Square brackets mark what the sheet only describes and does not draw.
        return note('[a hand: one finger can be folded]');
      case 'plant':
      case 'take-away': {
        const { initial = 5, planted = 1 } = scene;
        // Planting always shows seeds going from Basket to Soil; only take-away can name its own
        // object and places, with the same words where it leaves them out.
        const { object = 'seed', from = 'Basket', to = 'Soil' } = scene.kind === 'plant' ? {} : scene;
        return stack([thingsRow(Array<string>(initial).fill(object), room, 36), note(`${planted} may move: ${from} → ${to}`)]);
      }
      case 'lend-packs':
        return note(`[${scene.packs} packs of ${scene.perPack}, ${scene.loose} loose; ${scene.take} may be lent]`);
      case 'share':
        return stack([thingsRow(Array<string>(scene.total ?? 1).fill(scene.object ?? 'grape'), room, 36), note(`shared into ${scene.friends} baskets, no answers to choose`)]);
      case 'illustration':
        return whole(scene.xml ?? '', room, most);
    }
  };
  // The caption goes below the drawing whatever the kind; without one, stack drops the empty piece
  // and its gap.
  return stack([drawn(), scene.caption ? note(scene.caption) : nothing]);
}

const pictureFolder = join(root, 'assets/discovery/pictures');
/**
 * All photos are read and shrunk once, while this module loads, so the drawing functions below can
 * stay synchronous. The keys are file names with their extensions.
 */
const photos: ReadonlyMap<string, Buffer> = new Map(
  await Promise.all((await readdir(pictureFolder)).map(async (file) => [file, await sharp(join(pictureFolder, file)).resize(320).png().toBuffer()] as const)),
);

/**
 * A drawn day scene goes before a photo. Photos are found by file name alone, so the folders in
 * src do not matter, and an unknown src is written out in red. A photo takes the full height
 * allowed, whatever its shape.
 */
function photoArt(src: string, room: number, most: number): Drawn {
  const scene = myDaySceneSvgs.get(src);
  if (scene) return whole(scene, room, most);
  const photo = photos.get(basename(src));
  if (!photo) return words(`[${src}]`, { size: 12, room, colour: '#c33' });
  return { art: `<image width="${room}" height="${most}" href="data:image/png;base64,${photo.toString('base64')}"/>`, high: most };
}

export const partsArt = (parts: readonly VisualPart[], room: number, most = 170): Drawn =>
  stack(
    parts.map((part) => {
      switch (part.type) {
        case 'text':
          return words(part.text, { room });
        case 'svg': {
          const things = part.objectItems ?? [];
          // The length is tested because every also holds for an empty list. A single thing
          // without artwork sends the whole part back to its own drawing.
          const artwork = things.length > 0 && things.map(learningObjectKind).every(hasActivityArtwork);
          return artwork ? sceneArt({ kind: 'groups', groups: things.map((object) => ({ object, count: 1 })) }, room, most) : whole(part.xml, room, most);
        }
        case 'learning-scene':
          return sceneArt(part.scene, room, most);
        case 'object-groups':
          return sceneArt({ kind: 'groups', groups: part.groups.map((count) => ({ object: part.object, count })) }, room, most);
        case 'place-value':
          // Digits and places are paired by position; a digit without a place gets an empty line
          // below it.
          return beside(part.digits.map((digit, place) => stack([words(String(digit), { size: 30, room: room / part.digits.length, strong: true }), words(part.places[place] ?? '', { size: 11, room: room / part.digits.length })], 2)), room);
        case 'fraction-strip':
          // Three of five gives ■■■□□. The numerator must not exceed the denominator, as repeat
          // throws on a negative count.
          return stack([words(part.label, { size: 13, room }), words(`${'■'.repeat(part.num)}${'□'.repeat(part.den - part.num)}`, { size: 24, room })], 2);
        case 'gallery':
          // Each photo is 6 narrower than its column, which leaves a gap before the next.
          return stack([beside(part.views.map((view) => photoArt(view.src, room / part.views.length - 6, most)), room), words(part.views.map(({ label }) => label).join(' / '), { size: 12, room })], 4);
        case 'image':
          return photoArt(part.src, room, most);
      }
    }),
  );

/** A line whose emoji are pictures; one without words is a row of them. */
export function lineArt(text: string, room: number, size = 17, side = 54): Drawn {
  if (hasWords(text)) return words(text, { size, room });
  // Text between pictures is cut into single signs without its spaces, and a run of question marks
  // or underscores counts as one blank: "___" becomes one "?". If any token has no picture, the
  // line is written as words after all.
  const tokens = pictureParts(text, EMOJI_PICTURES, { illustrated: true }).flatMap((part) => (part.kind === 'picture' ? [part.token] : (part.text.match(/[?_]+|\S/g) ?? []).map((sign) => (/[?_]/.test(sign) ? '?' : sign))));
  return tokens.every((token) => token === '?' || EMOJI_PICTURES.has(token)) ? thingsRow(tokens, room, side) : words(text, { size: 24, room });
}

/**
 * Pieces are laid out from the margin down and never shrunk to fit, so together with their gaps of
 * 12 they have 438 of the 470 in height.
 */
export const framed = (name: string, pieces: readonly Drawn[], ground = '#fffdf8'): SheetPicture => ({
  name,
  svg: picture(width, height, `<rect width="${width}" height="${height}" rx="18" fill="${ground}"/>${moved(margin, margin, stack(pieces, 12).art)}`),
});
