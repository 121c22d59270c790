import { deruvozoReraSounds } from '../../../generated/media/deruvozoReraSounds';
import { deruvozoReraVoices } from '../../../generated/media/deruvozoReraVoices';
import deruvozoReraPage from '../../../generated/pages/deruvozoRera';
import { withPageData } from '../../lib/page/data';

/** The street with all that is heard on it. */
export const deruvozoReraDocument = withPageData(deruvozoReraPage, { clips: { ...deruvozoReraSounds, ...deruvozoReraVoices } });
