/** Where the service lives; a phone build names it. */
export const serviceOrigin = process.env.EXPO_PUBLIC_SERVICE_ORIGIN ?? 'https://service.tembari.example';
export const allowsLocalService = false;
