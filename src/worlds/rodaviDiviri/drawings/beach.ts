import type { PlaceArt } from './placeArt';

export const beachArt: PlaceArt = { drawings: {}, motions: {} };
