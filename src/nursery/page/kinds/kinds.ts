/*
 * Gathers the activity kinds into one table, so that the code for an activity can be looked up by
 * its kind name.
 */
import type { NurseryKind } from '../../../content/nursery/activity';
import type { Kind } from '../kind';
import { act } from './act';
import { compare } from './compare';
import { count } from './count';
import { different } from './different';
import { family } from './family';
import { find } from './find';
import { float } from './float';
import { grow } from './grow';
import { halves } from './halves';
import { hidden } from './hidden';
import { initial } from './initial';
import { memory } from './memory';
import { mix } from './mix';
import { music } from './music';
import { needs } from './needs';
import { order } from './order';
import { pack } from './pack';
import { pairs } from './pairs';
import { pattern } from './pattern';
import { position } from './position';
import { puzzle } from './puzzle';
import { ramp } from './ramp';
import { sequence } from './sequence';
import { shadow } from './shadow';
import { shapes } from './shapes';
import { share } from './share';
import { sort } from './sort';
import { sound } from './sound';
import { sow } from './sow';
import { trace } from './trace';
import { turns } from './turns';
import { water } from './water';
import { wind } from './wind';

/**
 * The shorthand entries make each import's name its key, so it has to match the name in
 * NurseryKind. The kinds keep different data, such as a list in float and a stage in grow, so the
 * table gives never as the data type. The cast at the end keeps the compiler from comparing the
 * entries with the mapped type: a new kind needs its import and its entry added by hand.
 */
export const kinds: { [Name in NurseryKind]: Kind<Name, never> } = {
  act,
  compare,
  count,
  different,
  family,
  find,
  float,
  grow,
  halves,
  hidden,
  initial,
  memory,
  mix,
  music,
  needs,
  order,
  pack,
  pairs,
  pattern,
  position,
  puzzle,
  ramp,
  sequence,
  shadow,
  shapes,
  share,
  sort,
  sound,
  sow,
  trace,
  turns,
  water,
  wind,
} as never;
