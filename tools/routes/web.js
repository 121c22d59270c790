/*
 * Makes the route context from the whole generated file list, `.web.tsx` files included, and loads
 * its screens in pieces.
 */
import { files } from '../../generated/routes';
import { inPieces } from './inPieces';

export const ctx = inPieces(files);
