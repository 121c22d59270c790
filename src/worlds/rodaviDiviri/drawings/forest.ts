import type { PlaceArt } from './placeArt';

export const forestArt: PlaceArt = { drawings: {}, motions: {} };
