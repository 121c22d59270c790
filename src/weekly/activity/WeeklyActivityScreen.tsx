/*
 * Runs one weekly activity from its introduction to its last page. The outer component finds the
 * activity and starts it anew when the account, child, class or activity changes. Inside, a single
 * attempt is the source for nearly all that is shown: the phase picks the panel, the same attempt
 * yields the line to be spoken, and the narration then drives the companion. Taps go back through
 * move, which closes the circle. Only the question about leaving is kept apart, and it silences
 * the voice while it is open.
 */
import { useLocalSearchParams, useRouter, type Href } from 'expo-router';
import { useEffect, useState } from 'react';
import { BackHandler, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import { ActivityHelpButton } from '../../companion/help/ActivityHelpButton';
import { ActivityHelpFeedback } from '../../companion/help/ActivityHelpFeedback';
import { useLearningGuide } from '../../companion/LearningGuide';
import { LessonGuide } from '../../companion/LessonGuide';
import { NarrationContext } from '../../companion/SpokenText';
import { littleIdeas, weeklyModelLine } from '../../content/weekly/littleIdeas';
import { weeklyActivity } from '../../content/weekly/lookups';
import { LearningVisualProvider } from '../../scenes/LearningVisual';
import { ActivityScreen } from '../../ui/ActivityScreen';
import { Empty } from '../../ui/Empty';
import { LargeText } from '../../ui/lesson/LargeText';
import { LessonTopBar } from '../../ui/lesson/LessonTopBar';
import { Notice } from '../../ui/Notice';
import { QuestionSheet } from '../../ui/QuestionSheet';
import { Screen } from '../../ui/Screen';
import { C } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { selectCompanionReaction } from '../companionReaction';
import { mannerLesson } from '../mannerLessons';
import { useHeardHint } from '../observations/useWeeklyObservations';
import { presentWeeklyActivity } from '../presentActivity';
import { weeklyNarration } from '../weeklyNarration';
import { ActivityButtons } from './ActivityButtons';
import { askHint, progressOf, quiet, sayAgain, type Attempt } from './attempt';
import { GuideText, HintCard } from './GuideText';
import { HelpedButton } from './HelpedButton';
import { helpRequest } from './helpRequest';
import { IntroPanel, IntroTitle, LearnPanel } from './LearnPanel';
import { PrayerLines, PrayerStage } from './PrayerMoment';
import { QuestionPanel } from './QuestionPanel';
import { AwayPanel, DonePanel, KindnessPanel, SavePanel } from './TogetherPanels';
import { useActivityRun } from './useActivityRun';
import { useQuestion } from './useQuestion';

type Found = NonNullable<ReturnType<typeof weeklyActivity>>;

export function WeeklyActivityScreen() {
  const { id = '', entered } = useLocalSearchParams<{ id: string; entered?: string }>();
  const router = useRouter();
  const { session, child, classLevel } = useAccount();
  // Names whose activity this is. Missing parts join as empty text, so with nobody signed in,
  // class a and id b give '//a/b', which still differs from the scope of any signed-in child.
  const scope = [session?.user.id, child?.id, classLevel, id].join('/');
  // Kept without a setter, so it holds the scope of the first render for as long as the screen is
  // mounted.
  const [firstScope] = useState(scope);
  const found = weeklyActivity(id);
  if (!found) {
    return (
      <Screen>
        <Empty title="This activity is being prepared" body="Head back to your week to choose an available discovery." action="Back to my week" onPress={() => router.replace('/(tabs)')} />
      </Screen>
    );
  }
  // Another child or class begins anew, and is told so.
  const reason = scope === firstScope ? null : 'Your learning profile or activity changed. Start a fresh activity.';
  // The key throws away the old attempt with all its state when the scope changes. The entered
  // flag belongs to the way this screen was first opened, so it is ignored once there is a reason
  // to start afresh.
  return (
    <LearningVisualProvider grade={found.classId} language={found.activity.language}>
      <Activity key={scope} scope={scope} found={found} entered={entered === '1' && !reason} reason={reason} />
    </LearningVisualProvider>
  );
}

/** The phone's own back key asks before a place is lost. */
function useBackKey(held: boolean, ask: () => void) {
  // There is no dependency list on purpose of freshness: ask is a new function on each render, and
  // the listener must call the latest one. The cleanup removes the previous listener first, so
  // they do not pile up.
  useEffect(() => {
    if (!held) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => {
      ask();
      // True tells the system that the key was dealt with; otherwise it would go on to leave the
      // screen behind the question.
      return true;
    });
    return () => key.remove();
  });
}

interface ActivityProps {
  scope: string;
  found: Found;
  entered: boolean;
  reason: string | null;
}

function Activity({ scope, found, entered, reason }: ActivityProps) {
  const { activity: written, classId, week } = found;
  const router = useRouter();
  const close = useClose('/(tabs)');
  const { classLevel } = useAccount();
  const { buddy } = useLearningGuide();
  const { width, height, fontScale } = useWindowDimensions();
  const [leaving, setLeaving] = useState(false);

  const activity = presentWeeklyActivity(written, classId);
  const side = activity.language;
  const run = useActivityRun({ activity, written, classId, entered, reason });
  const { attempt, move, busy, error, allowed, journey, observations } = run;
  const { phase, question, help, idea, mannerAnswer, mannerTurn, replay } = attempt;
  const asked = useQuestion(activity, run, leaving);
  const lesson = mannerLesson(activity.manner);
  const ideas = littleIdeas(activity, classId);
  // The introduction is always compact. Elsewhere a height of 739, a width of 359 or a font scale
  // above 1.3 is enough by itself.
  const compact = phase === 'intro' || height < 740 || width < 360 || fontScale > 1.3;
  const underWay = phase !== 'intro' && phase !== 'done';
  // Concerns sharing tasks only. It stays null for tapped answers and for a sharing task not yet
  // checked; the loose == null covers both a missing value and null, while false goes on to
  // 'incorrect'.
  const outcome = asked.sharing?.checked == null ? null : asked.sharing.checked ? 'correct' : 'incorrect';
  const shownIdea = ideas[idea];

  const prayer = journey?.prayer;
  const line = weeklyNarration({
    activity,
    buddyName: buddy.name,
    phase,
    question,
    selected: attempt.selected,
    help,
    prayer: prayer?.text[side],
    mannerAnswer,
    mannerTurn,
    modelLine: phase === 'learn' ? weeklyModelLine(activity, shownIdea?.model, shownIdea?.numberKind) : undefined,
    construction: asked.sharing !== null,
    responseOutcome: outcome,
  });
  // The voice needs every one of these conditions, so opening the leave sheet or a running save is
  // enough to stop it. The prayer also waits until the journey says it has started; a journey not
  // yet there counts as no. The replay number is part of the key, so the same line can be told
  // apart from its earlier telling.
  const narration = useLessonNarration({
    line,
    language: side,
    buddy: buddy.id,
    enabled: attempt.voice && allowed && !busy && !leaving && (phase !== 'prayer' || prayer?.started === true),
    scopeKey: [scope, phase, question, idea, mannerTurn, replay].join('/'),
    requireSaved: phase === 'kindness',
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'weekly', contentScope: 'weekly' },
  });
  useHeardHint(observations, line, replay, narration);
  // Loading counts as speaking, so the speaker button already offers a pause while the sound is on
  // its way.
  const speaking = narration.phase === 'speaking' || narration.phase === 'loading';
  const hush = () => move(quiet);
  const hint = () => allowed && !busy && move(askHint);

  // The voice is hushed in the attempt as well, not just held back by leaving. Choosing to stay
  // only closes the sheet and does not undo that.
  const askToLeave = () => {
    hush();
    setLeaving(true);
  };
  // On the introduction and the last page there is no place to lose, so the key keeps its usual
  // effect and the close button leaves without asking.
  useBackKey(underWay, askToLeave);
  const leave = underWay ? askToLeave : close;
  const toWeek = () => router.dismissTo(`/week/${week}` as Href);

  const mannerRight = mannerAnswer === lesson.answer;
  // In the kindness phase the manner answer counts. Elsewhere a checked sharing task goes before
  // the tapped answer. While busy, the companion is treated as loading whatever the narration
  // does.
  const state = selectCompanionReaction({
    stage: stageOf(attempt),
    voicePhase: busy ? 'loading' : narration.phase,
    outcome: phase === 'kindness' ? verdict(mannerAnswer, mannerRight) : (outcome ?? verdict(attempt.selected, attempt.correct)),
    error: Boolean(error ?? narration.error),
  }).state;
  // True while an answer is still being looked for. It ends with the right answer, and the
  // acted-out turn of the kindness phase is not part of it.
  const trying = (phase === 'questions' && !attempt.correct) || (phase === 'kindness' && mannerTurn === 'picture' && !mannerRight);

  // An answer sets endKey on a roomy screen and topKey on a compact one, never both; asking for
  // help sets topKey on either. The response count in endKey makes a repeated wrong answer a new
  // key. The prayer is keyed by companion, so another companion starts again at the first phrase.
  return (
    <NarrationContext value={narration}>
      <ActivityScreen
        contentKey={[phase, question, mannerTurn].join('/')}
        endKey={!compact && attempt.selected !== null ? [question, attempt.trial.responseCount, attempt.selected].join('/') : null}
        sky={classId === 'nursery' ? C.paper : undefined}
        topKey={help || (compact && attempt.selected !== null) ? String(replay) : null}
        festive={phase === 'done' && attempt.saved}
        onBack={leave}
        top={
          <LessonTopBar
            title={phase === 'prayer' ? 'Our quiet moment' : phase === 'intro' ? `Today with ${buddy.name}` : activity.title}
            progress={phase === 'intro' || phase === 'prayer' ? undefined : progressOf(attempt, activity.questions.length)}
            voice={phase !== 'intro' ? { busy: speaking, pause: 'Pause', listen: 'Hear this again', onPress: () => move(speaking ? quiet : sayAgain) } : undefined}
            exit={{ icon: 'close-outline', label: 'Close activity', onPress: leave }}
          >
            {underWay && phase !== 'prayer' && <ActivityHelpButton compact readKey={replay} request={helpRequest(activity, attempt, asked, { classId: classLevel, companion: buddy.id })} onPause={hush} onHelpUsed={observations.hintRequested} />}
          </LessonTopBar>
        }
        notice={
          <>
            {journey?.admin_preview && <LargeText size={13} font="body">Parent preview · Progress is not saved.</LargeText>}
            {error && <Notice tone="error">{error}</Notice>}
            {narration.error && phase !== 'prayer' && <Notice>Voice unavailable. Tap the speaker to retry.</Notice>}
            {help && <HintCard line={line} buddyName={buddy.name} onBack={() => move(sayAgain)} />}
          </>
        }
        guide={
          phase === 'intro' ? (
            <IntroTitle>{activity.title}</IntroTitle>
          ) : phase === 'prayer' ? (
            <PrayerStage language={side} buddy={buddy} onReplay={() => move(sayAgain)} />
          ) : (
            <>
              <LessonGuide
                buddy={buddy}
                narration={narration}
                state={state}
                reactionKey={String(replay)}
                assessment={trying}
                helpLevel={help || outcome === 'incorrect' ? 'cue' : phase === 'questions' || phase === 'kindness' ? 'independent' : 'full'}
                onListen={phase === 'done' ? undefined : hint}
              >
                <GuideText attempt={attempt} asked={asked} compact={compact} outcome={outcome} />
              </LessonGuide>
              <ActivityHelpFeedback buddyId={buddy.id} />
            </>
          )
        }
        footer={<ActivityButtons run={run} asked={asked} questions={activity.questions.length} ideas={ideas.length} mannerRight={mannerRight} onLeave={toWeek} />}
      >
        {phase === 'intro' && <IntroPanel activity={activity} />}
        {phase === 'prayer' && <PrayerLines key={buddy.id} text={prayer?.text[side] ?? ''} language={side} onPause={hush} />}
        {phase === 'learn' && <LearnPanel activity={activity} classId={classId} compact={compact} ideas={ideas} place={idea} />}
        {phase === 'questions' && <QuestionPanel activity={activity} classId={classId} compact={compact} attempt={attempt} asked={asked} move={move} />}
        {observations.enabled && <HelpedButton key={question} onPress={observations.adultHelpReported} />}
        {phase === 'away' && <AwayPanel activity={activity} />}
        {phase === 'kindness' && <KindnessPanel activity={activity} attempt={attempt} lesson={lesson} buddyName={buddy.name} busy={busy} move={move} />}
        {phase === 'save' && <SavePanel />}
        {phase === 'done' && <DonePanel activity={activity} attempt={attempt} move={move} />}
      </ActivityScreen>
      {leaving && (
        <QuestionSheet
          title="Take a break?"
          body="Your place in this activity is kept only while it stays open. Leaving restarts it next time."
          keep="Keep exploring"
          onKeep={() => setLeaving(false)}
          go="Leave and restart later"
          onGo={() => router.replace('/(tabs)')}
        />
      )}
    </NarrationContext>
  );
}

/**
 * Null is tested first, because right is also false before anything was chosen and would read as a
 * mistake.
 */
const verdict = (answer: number | null, right: boolean) => (answer === null ? 'unanswered' : right ? 'correct' : 'incorrect');

function stageOf({ phase, mannerTurn }: Attempt) {
  // Kindness is settled before the table because its stage depends on the turn: choosing counts as
  // a question, acting it out as manners. The other phases need no more than their name.
  if (phase === 'kindness') return mannerTurn === 'practice' ? 'manners' : 'question';
  return { learn: 'teaching', questions: 'question', save: 'complete', done: 'complete', intro: 'intro', prayer: 'prayer', away: 'away' }[phase];
}
