/*
 * Gathers the home drawings and their motions into one object for the place.
 */
import { dadi, dadiMotions } from './home/dadi';
import { amma, baby, child, familyMotions } from './home/family';
import { frontDoor, frontDoorMotions } from './home/frontDoor';
import { cooker, glass, kettle, kitchenMotions, tiffin } from './home/kitchen';
import { papa, papaMotions } from './home/papa';
import { balconyWindow, clock, fan, radio, roomMotions, tulsi } from './home/rooms';
import type { PlaceArt } from './placeArt';

/**
 * The keys are the names the drawings go by, so balconyWindow is reached as window. The motions
 * share one flat object: a name used twice would keep only the later function.
 */
export const homeArt: PlaceArt = {
  drawings: { 'front-door': frontDoor, fan, window: balconyWindow, clock, radio, dadi, papa, amma, child, baby, tulsi, tiffin, kettle, cooker, glass },
  motions: { ...frontDoorMotions, ...roomMotions, ...dadiMotions, ...papaMotions, ...familyMotions, ...kitchenMotions },
};
