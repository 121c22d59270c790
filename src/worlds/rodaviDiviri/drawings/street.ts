import type { PlaceArt } from './placeArt';

export const streetArt: PlaceArt = { drawings: {}, motions: {} };
