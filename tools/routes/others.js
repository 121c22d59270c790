/**
 * Bundles every screen under src/routes together, so once this module has loaded, ctx(file)
 * answers without a wait.
 */
export const ctx = require.context('../../src/routes', true, /\.tsx$/, 'sync');
