import type { NurseryKind } from '../../../content/nursery/activity';
import type { Kind } from '../kind';
import { count } from './count';
import { find } from './find';

export const kinds: { [Name in NurseryKind]: Kind<Name, never> } = { count, find } as never;
