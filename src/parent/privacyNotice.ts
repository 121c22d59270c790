/*
 * Opens the privacy page of the API's own origin through `openLink`.
 */
import { API_ORIGIN } from '../api/client';
import { openLink } from '../platform/links';

export const openPrivacyNotice = () => openLink(`${API_ORIGIN}/privacy`);
export const privacyNoticeFailed = 'The privacy notice could not open. Please retry.';
