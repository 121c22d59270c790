/*
 * Places the activities screen inside ChildPage, which is told that "activities" is current.
 */
import { LittleActivitiesScreen } from '../home/LittleActivitiesScreen';
import { ChildPage } from '../shell/ChildPage';

export default function LittleActivitiesPage() {
  return (
    <ChildPage current="activities">
      <LittleActivitiesScreen />
    </ChildPage>
  );
}
