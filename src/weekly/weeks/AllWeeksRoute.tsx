/*
 * Picks the page by account: a nursery learner gets MyWeekScreen as an overview, everyone else
 * gets AllWeeksScreen.
 */
import { useAccount } from '../../account/AccountProvider';
import { nurseryLearner } from '../../nursery/learner';
import { MyWeekScreen } from '../../nursery/weeks/MyWeekScreen';
import { AllWeeksScreen } from './AllWeeksScreen';

export const AllWeeksRoute = () => (nurseryLearner(useAccount()) ? <MyWeekScreen overview /> : <AllWeeksScreen />);
