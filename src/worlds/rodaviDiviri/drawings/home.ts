import { frontDoor, frontDoorMotions } from './home/frontDoor';
import { fan, tulsi } from './home/things';
import type { PlaceArt } from './placeArt';

export const homeArt: PlaceArt = {
  drawings: { 'front-door': frontDoor, fan, tulsi },
  motions: { ...frontDoorMotions },
};
