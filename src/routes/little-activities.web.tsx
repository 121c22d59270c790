import { ChildPage } from '../shell/ChildPage';
import { LittleActivitiesScreen } from '../home/LittleActivitiesScreen';

export default function LittleActivitiesWebPage() {
  return (
    <ChildPage current="activities">
      <LittleActivitiesScreen />
    </ChildPage>
  );
}
