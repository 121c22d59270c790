const key = 'tembari.sign-in-memory';

/** Signing in leaves the page, so the tab's own memory carries the text over. */
export const signInMemory = {
  get: () => sessionStorage.getItem(key),
  set: (text: string | null) => (text === null ? sessionStorage.removeItem(key) : sessionStorage.setItem(key, text)),
};
