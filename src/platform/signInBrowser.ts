import * as Linking from 'expo-linking';

/** Where the sign-in service sends the parent back to. */
export const signInReturnAddress = 'tembari://google-return';

export const openSignInPage = async (address: string) => void (await Linking.openURL(address));
