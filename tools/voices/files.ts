/*
 * Turns a recording's name, without its ending, into its full path.
 */
import { join } from 'node:path';
import { root } from '../project';

export const fileOf = (name: string) => join(root, 'assets/audio', `${name}.mp3`);
