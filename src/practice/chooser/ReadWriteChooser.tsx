/*
 * Shows one screen with four views: a home grid and, behind it, the writing cards, the sound games
 * and the word lessons. The view and the index of its first visible card sit together in one
 * state, and the choices, columns and page are worked out from them at each render. Cards, lessons
 * and activities are all turned into the same choice shape, so that one grid can draw them.
 * Pressing a choice either swaps the view in place or pushes a route.
 */
import { useFocusEffect, useRouter, type Href } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { BackHandler, Image, StyleSheet, View, useWindowDimensions } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useAccount } from '../../account/AccountProvider';
import { companionById } from '../../content/companionPosters';
import { foundationLessons } from '../../content/foundation/foundations';
import type { FoundationLanguage, FoundationLesson } from '../../content/foundation/lesson';
import type { NurseryActivity } from '../../content/nursery/activity';
import { nurseryLanguage } from '../../content/nursery/plan';
import { nurseryActivitiesForAge } from '../../nursery/ages';
import { coverTints, nurseryCoverSvg } from '../../nursery/covers';
import { useNurseryProgress } from '../../nursery/useNurseryProgress';
import { nurseryWeekOpen } from '../../nursery/weekRules';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Chip } from '../../ui/Chip';
import type { KidsChoice } from '../../ui/kids/KidsArtCard';
import { KidsArtGrid } from '../../ui/kids/KidsArtGrid';
import { KidsChoiceGrid } from '../../ui/kids/KidsChoiceGrid';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsHelp } from '../../ui/kids/KidsHelp';
import { KidsPager } from '../../ui/kids/KidsPager';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { ScenePicture } from '../../ui/ScenePicture';
import { Screen } from '../../ui/Screen';
import { s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { alphabetRoute } from '../alphabetRoute';
import { JourneyCover } from '../journey/JourneyMap';
import { journeyWords } from '../journey/journeyWords';
import { LessonCover } from '../LessonCover';
import { ReadingCover } from '../ReadingCover';
import type { ReadingCoverName } from '../readingCovers';
import { chooserLayout, chooserPage, type ChooserView } from './chooserPages';

const listening = require('../../../assets/moments/listening.webp');

interface Card {
  id: string;
  label: string;
  cover: ReadingCoverName;
  /**
   * A view name opens inside this screen; anything else is handed to the router.
   */
  opens: ChooserView | Exclude<Href, string> | `/${string}`;
}

/**
 * These two views have fixed cards. The sound games and lessons depend on language, age and
 * progress, so choicesOf builds them instead.
 */
const cards: Record<'home' | 'write', readonly Card[]> = {
  home: [
    { id: 'abc', label: 'English ABC', cover: 'english', opens: alphabetRoute('upper') },
    { id: 'hindi', label: 'हिन्दी', cover: 'hindi', opens: alphabetRoute('vowels') },
    { id: 'write', label: 'Write & draw', cover: 'write', opens: 'write' },
    { id: 'sounds', label: 'Sound games', cover: 'sounds', opens: 'sounds' },
    { id: 'stories', label: 'Stories', cover: 'stories', opens: '/stories' },
    { id: 'lessons', label: 'Read words', cover: 'words', opens: 'lessons' },
  ],
  write: [
    { id: 'abc-write', label: 'English letters', cover: 'english-write', opens: alphabetRoute('upper', true) },
    { id: 'hindi-write', label: 'हिन्दी अक्षर', cover: 'hindi-write', opens: alphabetRoute('vowels', true) },
    { id: 'trails', label: 'Lines & shapes', cover: 'trails', opens: '/writing-practice' },
    { id: 'picture', label: 'My picture', cover: 'picture', opens: { pathname: '/writing-practice', params: { mode: 'free' } } },
  ],
};

const titles: Record<ChooserView, string> = { home: 'Read & Write', write: 'Write & draw', sounds: 'Sound games', lessons: 'Read words' };
/**
 * Routes can be strings too, so the type alone does not tell them apart: 'write' is a key of
 * titles and counts as a view, '/stories' is not and goes to the router.
 */
const isView = (place: Card['opens']): place is ChooserView => typeof place === 'string' && place in titles;

/** The hardware key first closes what is open inside the screen. */
function useBackKey(goBack: (() => void) | null) {
  // The listener lives only while this screen has the focus, so a screen pushed on top of it keeps
  // its own back key. useCallback ties the effect to goBack; a bare function would run it anew at
  // every render.
  useFocusEffect(
    useCallback(() => {
      // With nothing open inside, no listener is added and the key does what it does elsewhere in
      // the app.
      if (!goBack) return;
      const key = BackHandler.addEventListener('hardwareBackPress', () => {
        goBack();
        // True marks the press as handled; otherwise the key would go on to leave the screen as
        // well.
        return true;
      });
      return () => key.remove();
    }, [goBack]),
  );
}

export function ReadWriteChooser() {
  const router = useRouter();
  const { t } = useAppLanguage();
  const { childAge, profileLanguage } = useAccount();
  const { progress, error, update } = useNurseryProgress();
  // The place is kept as the index of a card and not as a page number, because a page number
  // changes its meaning when the device turns and perPage changes with it.
  const [{ view, first }, setPlace] = useState<{ view: ChooserView; first: number }>({ view: 'home', first: 0 });
  // The profile only gives the starting value. The chips below change the language of this screen
  // and leave the profile as it is.
  const [language, setLanguage] = useState<FoundationLanguage>(profileLanguage === 'hi' ? 'hi-IN' : 'en-IN');
  const [helping, setHelping] = useState(false);
  const { columns, perPage } = chooserLayout(view, useWindowDimensions());
  const { flat } = useLessonRoom();

  // A new view starts at its first card, since an index into the old list says nothing about the
  // new one.
  const show = (next: ChooserView) => setPlace({ view: next, first: 0 });
  useBackKey(view === 'home' ? null : () => show('home'));
  const leave = useClose('/learn');

  // Only the sound games are filtered by progress, so opening that view is what asks for an update
  // here.
  useEffect(() => {
    if (view === 'sounds') void update();
  }, [view, update]);

  const choiceOfCard = ({ id, label, cover, opens }: Card): KidsChoice => ({
    id,
    label: t(label),
    art: <ReadingCover name={cover} />,
    onPress: () => (isView(opens) ? show(opens) : router.push(opens)),
  });
  const choiceOfLesson = (lesson: FoundationLesson): KidsChoice => ({
    id: lesson.id,
    label: lesson.title,
    tint: '#E5EFE5',
    art: <LessonCover lesson={lesson} />,
    onPress: () => router.push(`/practice/${lesson.id}`),
  });
  const choiceOfActivity = (activity: NurseryActivity): KidsChoice => ({
    id: activity.id,
    label: activity.title[nurseryLanguage(profileLanguage)],
    tint: coverTints[activity.companion],
    art: (
      <View aria-hidden style={styles.art}>
        <SvgXml xml={nurseryCoverSvg(activity)} width="100%" height="100%" />
      </View>
    ),
    onPress: () => router.push({ pathname: '/nursery/[id]', params: { id: activity.id } }),
  });

  const journeyChoice: KidsChoice = {
    id: 'journey',
    label: journeyWords[language].title,
    art: <JourneyCover language={language} />,
    onPress: () => router.push(`/language-practice/${language}`),
  };

  // Gives the whole list of a view, before it is cut into pages.
  function choicesOf(shown: ChooserView): KidsChoice[] {
    if (shown === 'home' || shown === 'write') return cards[shown].map(choiceOfCard);
    const lessons = foundationLessons(language);
    if (shown === 'lessons') return [journeyChoice, ...lessons.map(choiceOfLesson)];
    // A game has to pass three tests: it suits the child's age, belongs to reading, and its week
    // is open under the present progress.
    const games = nurseryActivitiesForAge(childAge).filter(({ area, week }) => area === 'read' && nurseryWeekOpen(progress, week));
    // One lesson leads the games. The slice gives an empty list when there are no lessons, where
    // an index would give undefined. With no game open the lesson is the only choice, and the page
    // takes its special layout for one.
    return [...lessons.slice(0, 1).map(choiceOfLesson), ...games.map(choiceOfActivity)];
  }
  const choices = choicesOf(view);
  // The page is found again at each render and held within the list, so a list that became shorter
  // still shows something: index 8 with four cards left and four to a page gives page 0, not page
  // 2.
  const { page, pages } = chooserPage(choices.length, perPage, first);

  // Outside the lessons this is false, which React draws as nothing, so it can stand in both
  // places below without another test.
  const languages = view === 'lessons' && (
    <View style={styles.languages}>
      {(['en-IN', 'hi-IN'] as const).map((one) => (
        <Chip
          key={one}
          label={one === 'en-IN' ? 'English' : 'हिन्दी'}
          selected={one === language}
          onPress={() => {
            setLanguage(one);
            // The other language has its own list of lessons, so paging begins again at the first
            // card.
            show('lessons');
          }}
        />
      ))}
    </View>
  );

  // A single choice stands large with a picture, below it or, in a flat room, beside it. Otherwise
  // the grid gets one page: with four to a page, page 1 shows the cards 4 to 7, and the last page
  // may hold fewer. The pager turns its page back into a card index, so the state keeps its one
  // meaning.
  return (
    <Screen scroll={false} surface="#FFFAF2" style={styles.page}>
      <KidsHeader title={t(titles[view])} onBack={view === 'home' ? leave : () => show('home')} onHelp={() => setHelping(true)}>
        {view === 'home' && <Image source={companionById('pelu').image} resizeMode="contain" accessible={false} aria-hidden style={styles.narrator} />}
        {flat && languages}
      </KidsHeader>
      {!flat && languages}
      {choices.length === 1 ? (
        <View style={[styles.alone, flat && styles.beside]}>
          <ScenePicture source={listening} style={[styles.listening, flat && styles.half]} />
          <View style={flat && styles.half}>
            <KidsArtGrid columns={1} choices={choices} />
          </View>
        </View>
      ) : (
        <KidsChoiceGrid columns={columns} choices={choices.slice(page * perPage, (page + 1) * perPage)} />
      )}
      {view === 'sounds' && error && <Button variant="secondary" icon="refresh" title="Reload weekly sounds" onPress={() => void update()} />}
      {choices.length > perPage && <KidsPager page={page} pages={pages} onPage={(next) => setPlace({ view, first: next * perPage })} />}
      <KidsHelp visible={helping} onClose={() => setHelping(false)}>
        <AppText style={s.body}>Pick a letter or a picture. Listen together, then try its shape or word.</AppText>
      </KidsHelp>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { maxWidth: 730, gap: 12, paddingTop: 8, paddingBottom: 12 },
  // The only game that is open yet.
  alone: { flex: 1, justifyContent: 'center', gap: 12 },
  beside: { flexDirection: 'row', alignItems: 'center' },
  listening: { aspectRatio: 360 / 190, borderRadius: 28 },
  half: { flex: 1 },
  languages: { flexDirection: 'row', gap: 8 },
  narrator: { width: 38, height: 44 },
  art: { width: '100%', height: '100%' },
});
