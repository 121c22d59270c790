let kept: string | null = null;

/** One text that lasts while a parent is away signing in, and no longer than the app runs. */
export const signInMemory = {
  get: () => kept,
  set: (text: string | null) => {
    kept = text;
  },
};
