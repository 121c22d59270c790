import { Redirect } from 'expo-router';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryCompanion } from '../../content/nursery/activity';
import { nurseryLearner } from '../learner';
import { WebWeekShelf } from './WebWeekShelf';

/** The week’s shelf, or a companion’s. A school child has the weeks of its class instead. */
export const WebShelfRoute = ({ companion }: { companion?: NurseryCompanion }) =>
  nurseryLearner(useAccount()) ? <WebWeekShelf companion={companion} /> : <Redirect href="/all-weeks" />;
