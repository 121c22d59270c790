import { ChildPage } from '../shell/ChildPage';
import { PreparingScreen } from '../shell/PreparingScreen';

export default function StoriesPage() {
  return (
    <ChildPage current="stories">
      <PreparingScreen />
    </ChildPage>
  );
}
