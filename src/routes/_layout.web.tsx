/*
 * The web counterpart of the root layout, with the same WeeklyProvider.
 */
import { WebRootLayout } from '../shell/RootLayout';
import { WeeklyProvider } from '../weekly/WeeklyProvider';

export default function Layout() {
  return <WebRootLayout Learner={WeeklyProvider} />;
}
