/**
 * Does nothing, and returns a release that does nothing either.
 */
export const keepScreenAwake = () => () => {};
