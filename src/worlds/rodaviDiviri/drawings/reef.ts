import type { PlaceArt } from './placeArt';

export const reefArt: PlaceArt = { drawings: {}, motions: {} };
