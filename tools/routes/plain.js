/**
 * Gathers the screens of the plainApp folder into one context that is loaded synchronously, with
 * nothing left to fetch later.
 */
export const ctx = require.context('../plainApp', true, /\.tsx$/, 'sync');
