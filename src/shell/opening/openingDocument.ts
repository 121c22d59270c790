import openingPage from '../../../generated/pages/opening';
import { withPageData } from '../../lib/page/data';
import type { OpeningRequest } from './openingRequest';

/** The page with everything it needs inside, since it has no address to load from. */
export const openingDocument = (request: OpeningRequest) => withPageData(openingPage, request);
