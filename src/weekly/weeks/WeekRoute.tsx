/*
 * Picks the page by account: nursery learners are sent on by LittleActivitiesRedirect, everyone
 * else sees WeekActivitiesPage.
 */
import { useAccount } from '../../account/AccountProvider';
import { nurseryLearner } from '../../nursery/learner';
import { LittleActivitiesRedirect } from '../../nursery/LittleActivitiesRedirect';
import { WeekActivitiesPage } from './WeekActivitiesPage';

export const WeekRoute = () => (nurseryLearner(useAccount()) ? <LittleActivitiesRedirect /> : <WeekActivitiesPage />);
