/*
 * Shows a bare stack of screens, but nothing until the fonts have loaded.
 */
import { useFonts } from 'expo-font';
import { Stack } from 'expo-router';
import { appFonts } from '../../src/shell/fonts';

export default function PlainApp() {
  const [loaded] = useFonts(appFonts);
  return loaded && <Stack screenOptions={{ headerShown: false, animation: 'none' }} />;
}
