import { files } from '../../generated/routes';
import { inTwoPieces } from './inTwoPieces';

export const ctx = inTwoPieces(files.filter((file) => !file.endsWith('.web.tsx')));
