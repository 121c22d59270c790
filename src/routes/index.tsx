/*
 * Shows the home screen in its guest form at the root route.
 */
import { HomeScreen } from '../home/HomeScreen';

export default function GuestHome() {
  return <HomeScreen guest />;
}
