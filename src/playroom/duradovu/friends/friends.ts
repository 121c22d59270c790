/*
 * Pairs each island with the function that draws whoever lives there; the Record type makes the
 * compiler refuse a missing or unknown island.
 */
import type { GlowIsland } from '../../../content/explorerWorlds';
import { cometChild } from './cometChild';
import type { DrawFriend } from './friend';
import { frog } from './frog';
import { hare } from './hare';
import { hedgehog } from './hedgehog';
import { loris } from './loris';
import { squirrel } from './squirrel';

export const FRIENDS: Readonly<Record<GlowIsland, DrawFriend>> = { moon: hare, ribbon: squirrel, frog, pin: hedgehog, comet: cometChild, shadow: loris };
