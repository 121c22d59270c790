import { useAccount } from '../../account/AccountProvider';
import { PreparingScreen } from '../../shell/PreparingScreen';
import { nurseryLearner } from '../learner';
import { MyWeekScreen } from './MyWeekScreen';

/** Children of the plan find their week here; the other classes' weeks are still to come. */
export const MyWeekRoute = () => (nurseryLearner(useAccount()) ? <MyWeekScreen overview /> : <PreparingScreen />);
