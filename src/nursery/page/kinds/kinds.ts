import type { NurseryKind } from '../../../content/nursery/activity';
import type { Kind } from '../kind';
import { compare } from './compare';
import { count } from './count';
import { different } from './different';
import { find } from './find';
import { float } from './float';
import { grow } from './grow';
import { hidden } from './hidden';
import { initial } from './initial';
import { memory } from './memory';
import { mix } from './mix';
import { music } from './music';
import { needs } from './needs';
import { pack } from './pack';
import { pairs } from './pairs';
import { ramp } from './ramp';
import { shadow } from './shadow';
import { share } from './share';
import { sound } from './sound';
import { turns } from './turns';
import { water } from './water';
import { wind } from './wind';

export const kinds: { [Name in NurseryKind]: Kind<Name, never> } = {
  compare,
  count,
  different,
  find,
  float,
  grow,
  hidden,
  initial,
  memory,
  mix,
  music,
  needs,
  pack,
  pairs,
  ramp,
  shadow,
  share,
  sound,
  turns,
  water,
  wind,
} as never;
