/*
 * Makes the route context from the generated file list, leaving out the `.web.tsx` files, and
 * loads its screens in pieces.
 */
import { files } from '../../generated/routes';
import { inPieces } from './inPieces';

export const ctx = inPieces(files.filter((file) => !file.endsWith('.web.tsx')));
