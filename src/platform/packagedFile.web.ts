/** A browser keeps no files of the app. */
export const readPackagedFile = async (_asset: number): Promise<Uint8Array | null> => null;
