import { originOf, roomHeight, rooms, roomWidth } from '../rooms';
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

/** In the order of the room numbers, each from the room's own corner. */
export const roomBackdrops = [
  gardenBackdrop,
  kitchenBackdrop,
  bedroomBackdrop,
  bathroomBackdrop,
  laundryBackdrop,
  diningRoomBackdrop,
  commonRoomBackdrop,
  playLoftBackdrop,
];

const roomBackdrop = (room: number) => {
  const { x, y } = originOf(room);
  return `<svg class="in-${room}" x="${x}" y="${y}" width="${roomWidth}" height="${roomHeight}"><rect width="${roomWidth}" height="${roomHeight}" fill="${rooms[room]!.wall}"/>${roomBackdrops[room]!()}${room ? cutWalls : ''}</svg>`;
};

export const houseBackdrop = () => outsideBackdrop() + rooms.map(({ id }) => roomBackdrop(id)).join('');
