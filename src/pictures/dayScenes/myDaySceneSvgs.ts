/** Everyday scenes that are drawn at once, without a file to load. */
export const myDaySceneSvgs: ReadonlyMap<string, string> = new Map();
