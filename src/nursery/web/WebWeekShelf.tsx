/*
 * Shows a nursery child's week in a browser window as a rail of weeks, tabs of collections and
 * pages of cards. The outer component sends on an address that names a later week, then picks
 * between a note, an app link and the shelf. The shelf keeps its week and collection in the route
 * parameters, so a press on the rail or a tab changes the address and the view is worked out from
 * it again. The account's age decides what is listed, while the progress record decides what is
 * open. The page number is the one thing held in component state.
 */
import { useLocalSearchParams, useRouter, type Href } from 'expo-router';
import { useState, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { NurseryActivity, NurseryCompanion, NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import { nurseryBuddy, nurseryLanguage, nurseryTheme } from '../../content/nursery/plan';
import { ChildPage } from '../../shell/ChildPage';
import { LAST_WEB_WEEK, laterWeek } from '../../shell/web/appWeeks';
import { Lock, PlayIcon } from '../../shell/web/PlayIcon';
import { PlayLink } from '../../shell/web/PlayLink';
import { WebOpening } from '../../shell/web/WebOpening';
import { WeekAppLink, WeekAppRedirect } from '../../shell/web/WeekAppLink';
import { nurseryActivitiesForAge, nurseryWeeksForAge, requiredNurseryActivities, showsCountingThree } from '../ages';
import { isCompleted, type NurseryProgress } from '../progressRecord';
import { useShownNurseryProgress } from '../useNurseryProgress';
import { currentNurseryWeek, nurseryActivityOpen, nurseryWeekOpen, nurseryWeekPublished } from '../weekRules';
import { NoWeeks } from '../weeks/NoWeeks';
import { NurseryCardArt, useCardPictures } from '../weeks/NurseryCardArt';
import { CardRoom } from './CardRoom';
import { CountingCards } from './CountingCards';
import { ShelfCard } from './ShelfCard';
import { ShelfPages } from './ShelfPages';
import { shelfPage, shelfRoom } from './shelfPages';
import { WebWeekRail } from './WebWeekRail';

const words = {
  en: {
    activities: 'Activities',
    back: 'Back to Activities',
    title: 'Weekly activities',
    reading: 'Reading practice',
    playWith: (friend: string) => `Play with ${friend}`,
    again: 'Try again',
    opening: 'Opening this week',
    soon: 'This week is coming soon.',
    first: (week: number) => `Finish Week ${week} first.`,
    none: 'There are no activities in this collection for this week.',
    collections: { weekly: 'Weekly', more: 'More', counting: 'Count to 3' },
  },
  hinglish: {
    activities: 'Gatividhiyaan',
    back: 'Gatividhiyon par waapas',
    title: 'Hafte ki gatividhiyaan',
    reading: 'Padhne ki practice',
    playWith: (friend: string) => `${friend} ke saath khelo`,
    again: 'Phir try karo',
    opening: 'Hafta khul raha hai',
    soon: 'Yeh hafta jald aayega.',
    first: (week: number) => `Pehle Week ${week} poora karo.`,
    none: 'Is hafte yahan koi gatividhi nahin hai.',
    collections: { weekly: 'Is week', more: 'Aur', counting: '3 tak gino' },
  },
} as const satisfies Record<NurseryLanguage, object>;

/**
 * Taken from the English words, so a new collection needs its tab label there before the code can
 * name it.
 */
type Collection = keyof (typeof words)['en']['collections'];

interface ShelfOf {
  /**
   * A companion takes precedence over reading in the title. It also replaces the split into weekly
   * and more: the tabs disappear and the friend's activities are listed together, required or not.
   */
  companion?: NurseryCompanion;
  /** Only what a child reads or writes. */
  reading?: boolean;
}

/** A week’s activities, or those of one companion, in a layout made for a window. */
export function WebWeekShelf({ companion, reading = false }: ShelfOf) {
  const asked = useLocalSearchParams<{ week?: string; number?: string }>();
  const { childAge, profileLanguage } = useAccount();
  const language = nurseryLanguage(profileLanguage);
  const say = words[language];
  // Either parameter may name the week, so both are tested. This stands before the list of weeks
  // is consulted, because further down an unknown week would quietly fall back to the current one
  // instead of leading to the app.
  if (laterWeek(asked.number) || laterWeek(asked.week)) return <WeekAppRedirect />;

  const weeks = nurseryWeeksForAge(childAge);
  // The empty list has to be tested first: every() is true for an empty array, so a child without
  // weeks would otherwise be shown the app link. Past both tests, the shelf has at least one week
  // that is not a later one.
  return (
    <ChildPage current="activities">
      <main className="play-scroll">
        <div className="week-page">
          <div className="week-title-row">
            <PlayLink back href="/little-activities" className="week-back" label={say.back}>
              <PlayIcon name="back" />
              {say.activities}
            </PlayLink>
            <h1>{companion ? say.playWith(nurseryBuddy(companion)) : reading ? say.reading : say.title}</h1>
          </div>
          {weeks.length === 0 ? (
            <NoWeeks language={language} />
          ) : weeks.every(laterWeek) ? (
            <WeekAppLink />
          ) : (
            <Shelf companion={companion} reading={reading} weeks={weeks} language={language} />
          )}
        </div>
      </main>
    </ChildPage>
  );
}

/**
 * The weeks are those of the child's age, never an empty list.
 */
interface ShelfProps extends ShelfOf {
  weeks: readonly NurseryWeek[];
  language: NurseryLanguage;
}

function Shelf({ companion, reading, weeks, language }: ShelfProps) {
  const router = useRouter();
  const asked = useLocalSearchParams<{ week?: string; number?: string; collection?: string }>();
  const { childAge } = useAccount();
  const { progress, error, refresh } = useShownNurseryProgress();
  const say = words[language];

  // Compares text with text and searches only the weeks of this age, so '03', 'abc' or a week
  // outside the plan finds nothing and the next choice applies.
  const named = (parameter?: string) => weeks.find((week) => String(week) === parameter);
  // The week parameter wins over number. The rail writes week, so a page that was opened with
  // number can still be moved to another week. With neither, the current week by the record is
  // shown, held at LAST_WEB_WEEK; without a record that is week 1. Math.min returns a plain
  // number, hence the cast.
  const week = named(asked.week) ?? named(asked.number) ?? (Math.min(currentNurseryWeek(progress), LAST_WEB_WEEK) as NurseryWeek);
  // Counting has a tab in week 1 only, for the ages that showsCountingThree admits, and not on a
  // companion or reading shelf.
  const counting = !companion && !reading && week === 1 && showsCountingThree(childAge);
  // The parameter stays in the address when the week changes. A leftover 'counting' therefore has
  // to fall back to weekly wherever that tab is absent, or no tab would be pressed.
  const collection: Collection = asked.collection === 'more' ? 'more' : counting && asked.collection === 'counting' ? 'counting' : 'weekly';
  // Holds the activity objects, not their ids: the filter below works because the required
  // activities are the same objects as those in the full list for the age.
  const required = new Set(requiredNurseryActivities(childAge, week));
  // Without a companion, weekly keeps the required activities and more keeps the others, so no
  // activity is in both. Reading then narrows either one to activities with an area.
  const activities = nurseryActivitiesForAge(childAge, week).filter(
    (activity) =>
      (companion ? activity.companion === companion : required.has(activity) === (collection === 'weekly')) && (!reading || activity.area !== undefined),
  );

  // The rail stays in place while the record loads or fails, and marks no week as locked until
  // there is a record to judge by. A failure is tested before the missing record, since otherwise
  // the opening picture would hide the retry button. A locked week still lists its cards under the
  // message: a published one names the week before it, as in Week 2 for a locked week 3, and an
  // unpublished one says that it is coming.
  return (
    <>
      <WebWeekRail
        weeks={weeks}
        week={week}
        language={language}
        onPick={(one) => router.setParams({ week: String(one) })}
        isLocked={(one) => progress !== null && !nurseryWeekOpen(progress, one)}
      />
      <section className="week-board" aria-label={nurseryTheme[week][language]}>
        <header className="week-board-head">
          <h2>{nurseryTheme[week][language]}</h2>
          {!companion && (
            <div className="week-collections">
              {(['weekly', 'more', ...(counting ? (['counting'] as const) : [])] as const).map((one) => (
                <button key={one} type="button" aria-pressed={one === collection} onClick={() => router.setParams({ collection: one })}>
                  {say.collections[one]}
                </button>
              ))}
            </div>
          )}
        </header>
        {error ? (
          <div role="alert" className="week-feedback">
            <p>{error}</p>
            <button type="button" onClick={() => void refresh()}>
              {say.again}
            </button>
          </div>
        ) : !progress ? (
          <WebOpening inline title={say.opening} art="/tembari-app/home-activities.webp" />
        ) : (
          <>
            {!nurseryWeekOpen(progress, week) && (
              <p role="status" className="week-lock-message">
                <Lock /> {nurseryWeekPublished(progress, week) ? say.first(week - 1) : say.soon}
              </p>
            )}
            {collection === 'counting' ? (
              <CountingCards />
            ) : (
              <ActivityCards
                activities={activities}
                progress={progress}
                weekOpen={nurseryWeekOpen(progress, week)}
                companion={companion}
                reading={reading}
                language={language}
                shelf={[childAge, week, collection, companion].join('/')}
                empty={<p className="week-lock-message">{say.none}</p>}
              />
            )}
          </>
        )}
      </section>
    </>
  );
}

/**
 * The shelf key joins age, week, collection and companion. Anything new that selects a different
 * list belongs in it too, or the child would land in the middle of that list.
 */
interface ActivityCardsProps extends ShelfOf {
  activities: readonly NurseryActivity[];
  progress: NurseryProgress;
  weekOpen: boolean;
  language: NurseryLanguage;
  /** Which shelf it is: another one opens at its first page. */
  shelf: string;
  empty: ReactNode;
}

function ActivityCards({ activities, progress, weekOpen, companion, reading, language, shelf, empty }: ActivityCardsProps) {
  const window = useWindowDimensions();
  // The page size is columns times rows, also in a tall window: 789 × 1180 has room for 3 × 2, so
  // a page holds six cards, although CardRoom is told of three rows.
  const { columns, rows } = shelfRoom(window);
  // A tall window gives a page’s cards a third row, and so more width.
  const isTall = window.width >= 600 && window.height > window.width;
  // The place remembers the shelf it belongs to. When the shelf changes, the old place no longer
  // matches and counts as page 0, so no effect is needed to reset it.
  const [place, setPlace] = useState({ key: shelf, index: 0 });
  // The index is fitted to the list on each render. If the window grows and two pages become one,
  // the stored index 1 is shown as 0.
  const { index, count, items, turned } = shelfPage(activities, columns * rows, shelf, place);
  const pictures = useCardPictures();
  // True for hinglish, the one language here besides English.
  const hi = language !== 'en';
  // Where the activity leads back to.
  const collection = companion ?? (reading ? 'reading' : undefined);
  return (
    <>
      <CardRoom cards={Math.min(activities.length, columns * rows)} rows={isTall ? 3 : rows}>
        {items.map((activity) => {
          const { id, title } = activity;
          // Both must hold. nurseryActivityOpen alone lets an early discovery through before its
          // week, so on this shelf it is weekOpen that keeps such a card closed. A closed card
          // gets the locked picture and no link.
          const open = weekOpen && nurseryActivityOpen(progress, activity);
          // The id fills the [id] part of the path. The collection is added only for a companion
          // or reading shelf; the weekly and more tabs are not passed on.
          const href: Href = { pathname: '/nursery/[id]', params: collection ? { id, collection } : { id } };
          return (
            <ShelfCard
              key={id}
              title={title[language]}
              art={<NurseryCardArt picture={pictures?.[open ? 'open' : 'locked'][id]} />}
              href={open ? href : undefined}
              done={isCompleted(progress, id)}
              hi={hi}
              testID={`${companion ? 'pick' : 'nursery-card'}-${id}`}
            />
          );
        })}
      </CardRoom>
      <ShelfPages index={index} count={count} turn={(step) => setPlace(turned(step))} hi={hi} />
      {activities.length === 0 && empty}
    </>
  );
}
