import { files } from '../../generated/routes';
import { inTwoPieces } from './inTwoPieces';

export const ctx = inTwoPieces(files);
