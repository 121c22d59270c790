/*
 * Chooses the progress page: MyWeekScreen as an overview when nurseryLearner accepts the account,
 * and WeeklyProgressScreen otherwise.
 */
import { useAccount } from '../../account/AccountProvider';
import { nurseryLearner } from '../../nursery/learner';
import { MyWeekScreen } from '../../nursery/weeks/MyWeekScreen';
import { WeeklyProgressScreen } from './WeeklyProgressScreen';

export const WeeklyProgressRoute = () => (nurseryLearner(useAccount()) ? <MyWeekScreen overview /> : <WeeklyProgressScreen />);
