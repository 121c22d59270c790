/*
 * Joins the still scenery of the house into one string of SVG images. `houseBackdrop` lays the
 * outside first and the rooms over it, since later images cover earlier ones. A room's id is its
 * index in `roomBackdrops`, so a new room needs a drawing at that place or the call throws.
 */
import { houseWidth, originOf, roomHeight, rooms, roomWidth } from '../rooms';
import { bathroomBackdrop } from './backdrops/bathroom';
import { bedroomBackdrop } from './backdrops/bedroom';
import { commonRoomBackdrop } from './backdrops/commonRoom';
import { diningRoomBackdrop } from './backdrops/diningRoom';
import { gardenBackdrop } from './backdrops/garden';
import { kitchenBackdrop } from './backdrops/kitchen';
import { laundryBackdrop } from './backdrops/laundry';
import { outsideBackdrop } from './backdrops/outside';
import { cutWalls } from './backdrops/parts';
import { playLoftBackdrop } from './backdrops/playLoft';
import { definitions } from './patterns';

/** In the order of the room numbers, each from the room's own corner. */
const roomBackdrops = [
  gardenBackdrop,
  kitchenBackdrop,
  bedroomBackdrop,
  bathroomBackdrop,
  laundryBackdrop,
  diningRoomBackdrop,
  commonRoomBackdrop,
  playLoftBackdrop,
];

/** A picture stands in the house as one piece: however rich it is, moving the house costs the same. */
function pictureAt(x: number, y: number, width: number, height: number, drawing: string, [left, top] = [0, 0]) {
  // An SVG shown as an image cannot reach ids in the page around it, so the pattern definitions
  // travel inside each picture.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${left} ${top} ${width} ${height}"><defs>${definitions}</defs>${drawing}</svg>`;
  // Encoding is needed because a bare `#` of a colour would end the data address, and a quote
  // would end the attribute.
  return `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/svg+xml,${encodeURIComponent(svg)}"/>`;
}

function roomBackdrop(room: number) {
  const { x, y } = originOf(room);
  const wall = `<rect width="${roomWidth}" height="${roomHeight}" fill="${rooms[room]!.wall}"/>`;
  // The wall lies lowest and the cut edges on top. Room 0, the garden, counts as false here and
  // gets no cut walls.
  return pictureAt(x, y, roomWidth, roomHeight, wall + roomBackdrops[room]!() + (room ? cutWalls : ''));
}

/**
 * Left, top, width and height in house coordinates. The same corner goes into the view box, so
 * `outsideBackdrop` can draw with house coordinates, negative ones included.
 */
const outside = [-60, -900, houseWidth + 120, 1800] as const;

export const houseBackdrop = () => pictureAt(...outside, outsideBackdrop(), [outside[0], outside[1]]) + rooms.map(({ id }) => roomBackdrop(id)).join('');
