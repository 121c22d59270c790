import type { PlaceArt } from './placeArt';

export const courtyardArt: PlaceArt = { drawings: {}, motions: {} };
