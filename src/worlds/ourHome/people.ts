/** The family, in the order of their numbers. */
export interface Person {
  id: string;
  hair: 'curls' | 'bun' | 'wave' | 'braids' | 'bob';
  scale: number;
  /** The colour of their own top, and what marks it. */
  top: string;
  marks?: 'stripes' | 'collar' | 'hairTies';
}

export const people: readonly Person[] = [
  { id: 'pelu', hair: 'curls', scale: 0.87, top: '#f5af38', marks: 'stripes' },
  { id: 'asha', hair: 'bun', scale: 1.14, top: '#57a6b0', marks: 'collar' },
  { id: 'dev', hair: 'wave', scale: 1.19, top: '#e88059' },
  { id: 'tara', hair: 'braids', scale: 0.83, top: '#a789cb', marks: 'hairTies' },
  { id: 'nell', hair: 'bob', scale: 1.16, top: '#668cbd' },
  { id: 'leo', hair: 'curls', scale: 0.8, top: '#f09c62' },
];

export const wornColours = { shirt: '#ed7f73', pyjamas: '#9d87d5' } as const;
