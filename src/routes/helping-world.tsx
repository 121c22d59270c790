/*
 * Draws nothing itself and sends whoever opens it to /our-home.
 */
import { Redirect } from 'expo-router';

export default function HelpingWorldRedirect() {
  return <Redirect href="/our-home" />;
}
