import { Linking } from 'react-native';

/** Opens an address outside the app: in the browser, the mail app or the phone. */
export const openLink = async (address: string) => void (await Linking.openURL(address));

/** The page of this app in the device's settings. */
export const openDeviceSettings = async () => Linking.openSettings();
