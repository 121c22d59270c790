/*
 * Draws the activity cards for the browser, but first sorts out addresses whose parameters name a
 * week, a companion or a view. Those checks run from top to bottom and the first match returns, so
 * their order decides where an address leads. Whether the account belongs to a nursery learner
 * changes both which shelves can open here and where the cards of two companions lead.
 */
import { Redirect, useLocalSearchParams, type Href } from 'expo-router';
import type { ImageURISource } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { nurseryLanguage } from '../../content/nursery/plan';
import { nurseryLearner } from '../../nursery/learner';
import { WebWeekShelf } from '../../nursery/web/WebWeekShelf';
import { ChildPage } from '../../shell/ChildPage';
import { laterWeek } from '../../shell/web/appWeeks';
import { PlayIcon } from '../../shell/web/PlayIcon';
import { PlayLink } from '../../shell/web/PlayLink';
import { WeekAppRedirect } from '../../shell/web/WeekAppLink';
import { explorerSceneImages } from '../explorerScenes';

/** In a browser, a packaged picture is the address that it has there. */
const addressOf = (picture: unknown) => (picture as ImageURISource).uri;
/**
 * Builds the path from the bare picture name: 'counting' gives a path that ends in
 * 'read-offerings/counting-v1.webp'.
 */
const offering = (name: string) => `/assets/tavro-reader/assets/read-offerings/${name}-v1.webp`;

/**
 * The ids are more than keys: they choose the address in cardHref and go into class names and test
 * ids. Keeping them as literals lets cardHref accept no other id.
 */
export const WEB_ACTIVITY_CARDS = [
  {
    id: 'pelu',
    name: 'Weekly activities',
    nameHi: 'Hafte ki gatividhiyaan',
    detail: 'Count the apples, sort the colours and try this week’s games with Varumi.',
    detailHi: 'Seb gino, rang milaao aur Varumi ke saath is hafte ke khel khelo.',
    art: offering('counting'),
  },
  {
    id: 'letters',
    name: 'Learn',
    nameHi: 'Seekho',
    detail: 'Read letters, count to 100, draw and colour.',
    detailHi: 'Akshar padho, 100 tak gino aur rang bharo.',
    art: offering('writing'),
  },
  {
    id: 'rupo',
    name: 'Explore with Rupo',
    nameHi: 'Rupo ke saath khojo',
    detail: 'Look closely at plants and animals.',
    detailHi: 'Paudhon aur jaanwaron ko dhyaan se dekho.',
    art: addressOf(explorerSceneImages['home-rupo']),
  },
  {
    id: 'uvi',
    name: 'Puzzles with Uvi',
    nameHi: 'Uvi ki paheliyaan',
    detail: 'Match shapes and spot patterns.',
    detailHi: 'Aakaar milaao aur pattern dhoondho.',
    art: addressOf(explorerSceneImages['learn-puzzles']),
  },
] as const;

/**
 * The first two cards lead to the same place for everyone. For 'rupo', a nursery learner gets
 * '/little-activities?friend=rupo' and others get '/explore-rupo'.
 */
function cardHref(id: (typeof WEB_ACTIVITY_CARDS)[number]['id'], nursery: boolean): Href {
  if (id === 'letters') return '/learn';
  if (id === 'pelu') return '/this-week';
  // After the two returns above, only 'rupo' and 'uvi' are left, so the lookup covers each
  // remaining id. A new card needs its own address here.
  return nursery ? `/little-activities?friend=${id}` : { rupo: '/explore-rupo' as const, uvi: '/uvi' as const }[id];
}

/** Everything there is to do, as four large doors. Addresses that name a week or a companion open their shelf at once. */
export function WebActivityCatalog() {
  const { friend, view, week, number } = useLocalSearchParams();
  const account = useAccount();
  const nursery = nurseryLearner(account);
  // Stands before the companion checks, so a later week wins even when the address also names a
  // friend.
  if (laterWeek(week) || laterWeek(number)) return <WeekAppRedirect />;
  // Has to come before the plain check for 'pelu' below, which would otherwise send the family
  // view to '/this-week'.
  if (friend === 'pelu' && view === 'family') return <Redirect href="/learn" />;
  // The key makes a change from one companion to the other mount a new shelf instead of reusing
  // the old one's state. Learners outside the nursery fall through to the cards.
  if (nursery && (friend === 'rupo' || friend === 'uvi')) return <WebWeekShelf key={friend} companion={friend} />;
  if (friend === 'pelu') return <Redirect href="/this-week" />;
  // A child comes back from an activity to the week that it belongs to.
  if (nursery && (week || number)) return <WebWeekShelf />;

  // Every nursery language other than 'en' gets the Hindi texts.
  const hi = nurseryLanguage(account.profileLanguage) !== 'en';
  return (
    <ChildPage current="activities">
      <main className="play-scroll">
        <div className="play-page activity-catalog">
          <header className="play-page-heading">
            <h1>{hi ? 'Gatividhiyaan' : 'Activities'}</h1>
          </header>
          <div className="act-featured">
            {WEB_ACTIVITY_CARDS.map(({ id, name, nameHi, detail, detailHi, art }) => (
              <PlayLink
                key={id}
                href={cardHref(id, nursery)}
                className={`act-choice act-${id}`}
                testID={id === 'letters' ? 'open-learning' : `choose-${id}`}
              >
                <img className="act-art" src={art} alt="" draggable={false} />
                <div className="act-caption">
                  <h2>{hi ? nameHi : name}</h2>
                  <p>{hi ? detailHi : detail}</p>
                  <span className="act-small-arrow" aria-hidden>
                    <PlayIcon name="arrow" />
                  </span>
                </div>
              </PlayLink>
            ))}
          </div>
        </div>
      </main>
    </ChildPage>
  );
}
