import type { PlaceArt } from './placeArt';

export const valleyArt: PlaceArt = { drawings: {}, motions: {} };
