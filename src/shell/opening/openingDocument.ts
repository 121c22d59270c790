import openingPage from '../../../generated/pages/opening';
import { scriptJson } from '../../lib/page/json';
import type { OpeningRequest } from './openingRequest';

/** The page with everything it needs inside, since it has no address to load from. */
export const openingDocument = (request: OpeningRequest) =>
  openingPage.replace('<head>', () => `<head><script>openingRequest=${scriptJson(request)}</script>`);
