import { C } from '../ui/theme';

/** Letters are printed in turn: the ink, and the edge of the block that a letter stands on. */
const paints = [
  { ink: C.accent, edge: '#CFC6F4' },
  { ink: C.coral, edge: '#F6CDBF' },
  { ink: '#2F7D5B', edge: '#BFE3CF' },
  { ink: '#B3710F', edge: '#F6D9A0' },
] as const;

export const letterPaint = (place: number) => paints[place % paints.length]!;
