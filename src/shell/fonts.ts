/*
 * Maps the family names that styles refer to onto their font files, with the icon font's own
 * entries merged in.
 */
import Ionicons from '@expo/vector-icons/Ionicons';

export const appFonts = {
  ...Ionicons.font,
  'Jakarta-Medium': require('@expo-google-fonts/plus-jakarta-sans/500Medium/PlusJakartaSans_500Medium.ttf'),
  'Jakarta-Bold': require('@expo-google-fonts/plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold.ttf'),
  'Jakarta-ExtraBold': require('@expo-google-fonts/plus-jakarta-sans/800ExtraBold/PlusJakartaSans_800ExtraBold.ttf'),
};
