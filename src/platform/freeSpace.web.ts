/** A browser lends a page as much as it likes, and takes it back. */
export const freeSpace = (): number | undefined => undefined;
