/*
 * Sets the stories screen inside the child page, with stories as the current place.
 */
import { ChildPage } from '../../shell/ChildPage';
import { StoriesScreen } from './StoriesScreen';

export const StoriesPage = () => (
  <ChildPage current="stories">
    <StoriesScreen />
  </ChildPage>
);
