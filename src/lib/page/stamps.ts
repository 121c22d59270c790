import { blankImage } from './images';
import type { Surface } from './pathArt';

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Stamps share sheets: a phone makes one large picture much sooner than forty small ones. */
interface Sheet {
  image: HTMLCanvasElement;
  surface: Surface;
  x: number;
  y: number;
  /** How high the row is that is being filled. */
  row: number;
}

const sheetSize = 1024;
let sheet: Sheet | undefined;
let sharpness = 2;
const forget: (() => void)[] = [];

/** Pixels to a unit of the map. What was painted for another window is painted anew. */
export function sharpenStamps(wanted: number) {
  const next = Math.min(4, Math.max(1.5, wanted));
  if (Math.abs(next - sharpness) < 0.2) return;
  sharpness = next;
  sheet = undefined;
  for (const clear of forget) clear();
}

function findRoom(width: number, height: number) {
  if (sheet && sheet.x + width > sheetSize) Object.assign(sheet, { x: 0, y: sheet.y + sheet.row, row: 0 });
  if (!sheet || sheet.y + height > sheetSize) sheet = { ...blankImage(sheetSize, sheetSize), x: 0, y: 0, row: 0 };
  const { image, surface, x, y } = sheet;
  sheet.x += width;
  sheet.row = Math.max(sheet.row, height);
  return { image, surface, x, y };
}

/** A drawing that is painted once for each of its looks, and from then on only put in its place. */
export function stamp<Look extends string | number = string>(box: Box, paint: (surface: Surface, look: Look) => void) {
  const places = new Map<Look, { image: HTMLCanvasElement; x: number; y: number }>();
  forget.push(() => places.clear());
  const [across, down] = [box.right - box.left, box.bottom - box.top];

  function make(look: Look) {
    const [width, height] = [Math.ceil(across * sharpness), Math.ceil(down * sharpness)];
    const { surface, ...place } = findRoom(width + 2, height + 2);
    surface.save();
    surface.beginPath();
    surface.rect(place.x, place.y, width, height);
    surface.clip();
    surface.translate(place.x, place.y);
    surface.scale(sharpness, sharpness);
    surface.translate(-box.left, -box.top);
    paint(surface, look);
    surface.restore();
    places.set(look, place);
    return place;
  }

  return (surface: Surface, x: number, y: number, look: Look, size = 1) => {
    const place = places.get(look) ?? make(look);
    surface.drawImage(place.image, place.x, place.y, across * sharpness, down * sharpness, x + box.left * size, y + box.top * size, across * size, down * size);
  };
}
