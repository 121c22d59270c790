/*
 * Finds the rig for a companion id; the Record type makes the compiler reject a missing id.
 */
import type { CompanionId } from '../../content/companions';
import { pelu } from './pelu';
import type { Rig } from './rig';
import { rupo } from './rupo';
import { spaceFox } from './spaceFox';
import { tavro } from './tavro';
import { uvi } from './uvi';

export const cast: Readonly<Record<CompanionId, Rig>> = { tavro, pelu, rupo, uvi, 'space-fox': spaceFox };
