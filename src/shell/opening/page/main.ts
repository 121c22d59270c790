import { post } from '../../../lib/page/bridge'; post('opening-complete');
