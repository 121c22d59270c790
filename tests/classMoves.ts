/*
 * Signs in as an example parent and sends the calls that playing a week would send, so that a test
 * can begin with a week partly or wholly done. The thank-you goes first, then the activities in
 * order, each finish carrying the session id that its start returned.
 */
import { exampleParents } from '../service/families';
import { signInParent } from '../service/testSignIn';
import { weeklyActivities } from '../src/content/weekly/lookups';
import type { WeeklyJourneyState } from '../src/weekly/journeyState';

/** Kabir's class 1 as the app would play it, without a screen: the first activities of a week are finished, the next one may be begun. */
export async function playWeek(service: string, { week = 1, finished = 6, begun = finished }: { week?: number; finished?: number; begun?: number }) {
  const { access_token: token } = await signInParent(service, exampleParents['Kabir (6 years, Class 1)']);
  const call = async (action: string, body: object): Promise<WeeklyJourneyState> => {
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
    const address = `${service}/api/learning/weekly/children/00000000-0000-4000-9000-000000000002${action}`;
    return (await fetch(address, { method: 'POST', headers, body: JSON.stringify({ class_level: 'class-1', ...body }) })).json();
  };
  await call('/prayer/start', {});
  await call('/prayer/finish', { acknowledged: true });
  // With finished 2 and begun 3, places 0 and 1 are started and finished, and place 2 is only
  // started. A begun below finished would cut the finished ones short.
  for (const [place, { id, questions }] of weeklyActivities('class-1', week).slice(0, begun).entries()) {
    const { session_id } = await call(`/activities/${id}/start`, {});
    const answers = questions.map(({ answer }) => answer);
    if (place < finished) await call(`/activities/${id}/finish`, { session_id, answers, manner_acknowledged: true, away_acknowledged: true });
  }
}
