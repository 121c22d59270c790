/** A page cannot be reached by the app's own scheme, so the parent returns to the edition that sent them. */
export const signInReturnAddress = `${window.location.origin}${process.env.EXPO_BASE_URL ?? ''}/google-return`;

export const openSignInPage = async (address: string) => window.location.assign(address);
