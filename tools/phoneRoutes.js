/**
 * Gathers the route modules under src/routes, except those for the web.
 */
export const ctx = require.context('../src/routes', true, /^(?!.*\.web\.tsx?$).*\.tsx?$/, 'sync');
