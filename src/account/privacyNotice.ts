/*
 * Opens the privacy page found at the API's own origin.
 */
import { API_ORIGIN } from '../api/client';
import { openLink } from '../platform/links';

export const openPrivacyNotice = () => openLink(`${API_ORIGIN}/privacy`);
