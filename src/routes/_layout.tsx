/*
 * Wraps the app's routes in RootLayout, with WeeklyProvider as its Learner.
 */
import { RootLayout } from '../shell/RootLayout';
import { WeeklyProvider } from '../weekly/WeeklyProvider';

export default function Layout() {
  return <RootLayout Learner={WeeklyProvider} />;
}
