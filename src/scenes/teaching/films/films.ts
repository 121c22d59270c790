import type { TeachingKind } from '../kinds';
import type { Film } from './film';

const empty: Film = { ground: '', pieces: () => [], stills: [2.5, 7.5, 12.5] };

export const filmOf = (_kind: TeachingKind): Film => empty;
