import type { NurseryKind } from '../../../content/nursery/activity';
import type { Kind } from '../kind';
import { compare } from './compare';
import { count } from './count';
import { different } from './different';
import { find } from './find';
import { hidden } from './hidden';
import { initial } from './initial';
import { memory } from './memory';
import { needs } from './needs';
import { pairs } from './pairs';
import { sound } from './sound';
import { turns } from './turns';

export const kinds: { [Name in NurseryKind]: Kind<Name, never> } = { compare, count, different, find, hidden, initial, memory, needs, pairs, sound, turns } as never;
