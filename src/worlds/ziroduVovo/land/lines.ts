/**
 * What runs through the districts of a row from west to east, as heights within the district. Each line comes back to
 * itself after one district, so that neighbours meet.
 */
export const WIDTH = 840;
export const HEIGHT = 750;

const turn = (x: number) => (2 * Math.PI * x) / WIDTH;

export const riverCentre = (x: number, row: number) => 320 + 21 * Math.sin(turn(x) + 1.07 * row) + 10 * Math.sin(2 * turn(x) + 0.43 * row);
export const riverHalf = (x: number, row: number) => 72 + 7 * Math.cos(turn(x) - 0.4 * row);
export const northShore = (x: number, row: number) => riverCentre(x, row) - riverHalf(x, row);
export const southShore = (x: number, row: number) => riverCentre(x, row) + riverHalf(x, row);
export const trackLine = (x: number, row: number) => 564 + 11 * Math.sin(turn(x) + 0.6 * row);
export const streetLine = (x: number, row: number) => northShore(x, row) - 40;
