import type { PlaceArt } from './placeArt';

export const toysArt: PlaceArt = { drawings: {}, motions: {} };
