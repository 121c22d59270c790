/** Opens something at the first call, and gives the same from then on. After a failure the next call tries again. */
export function once<Thing>(open: () => Promise<Thing>) {
  let opening: Promise<Thing> | undefined;
  return () => {
    opening ??= open().catch((error: unknown) => {
      opening = undefined;
      throw error;
    });
    return opening;
  };
}
