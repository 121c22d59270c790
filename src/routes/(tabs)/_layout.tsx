import { useUnsavedTurns } from '../../nursery/sendUnsavedTurns';
import { TabsLayout } from '../../shell/TabsLayout';

/** Home is where a child comes in, so whatever an earlier visit could not save is sent from here. */
export default function TabsPage() {
  useUnsavedTurns();
  return <TabsLayout />;
}
