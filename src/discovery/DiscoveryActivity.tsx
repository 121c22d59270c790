/*
 * Lays out a running lesson: top bar, companion, step card and buttons. All of them read the one
 * object from useLessonRun, and the taps handled here change the run by passing a function from
 * ./run to move, so there is no second copy of the state to keep in step. The narration is shared
 * through a context with the spoken texts below it. How much room the screen has decides where the
 * words of a step stand and which way the screen scrolls to new text.
 */
import type { Href } from 'expo-router';
import { View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { ActivityHelpButton } from '../companion/help/ActivityHelpButton';
import { ActivityHelpFeedback } from '../companion/help/ActivityHelpFeedback';
import { LessonGuide } from '../companion/LessonGuide';
import { NarrationContext } from '../companion/SpokenText';
import type { DiscoveryLesson } from '../content/discovery/lesson';
import { ActivityScreen } from '../ui/ActivityScreen';
import { Button } from '../ui/Button';
import { Empty } from '../ui/Empty';
import { LessonTopBar } from '../ui/lesson/LessonTopBar';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { useClose } from '../ui/useClose';
import { companionState, cuesIn } from './companionPart';
import { helpRequest } from './helpRequest';
import { LessonButtons } from './LessonButtons';
import { helpHeard, openGuide, quiet, sayAgain } from './run';
import { SpeechText } from './SpeechText';
import { StepCard } from './StepCard';
import { useLessonRun } from './useLessonRun';

interface ActivityProps {
  lesson: DiscoveryLesson;
}

/** One discovery lesson, from its cover to its end. */
export function DiscoveryActivity({ lesson }: ActivityProps) {
  const at = useLessonRun(lesson);
  const close = useClose('/(tabs)/explore' as Href);
  const { classLevel } = useAccount();
  const { low, beside, flat } = useLessonRoom();
  const { run, move, step, steps, entry, narration, busy, buddy, assessing, notice } = at;
  // This early return must stay below all the hooks, since React needs them in the same order on
  // every render. Until the run is loaded nothing of it is drawn.
  if (!at.loaded) {
    return (
      <Screen>
        <Empty title="Finding your place" body="Getting your discovery ready." action="Back to Explore" onPress={close} />
      </Screen>
    );
  }
  // A tap on the companion while it is busy does nothing. The button in the top bar differs: there
  // a tap while busy makes it quiet.
  const listen = () => !busy && move(sayAgain);
  // Changes whenever there is something new to read: a verdict, help, or a repeat of either. At
  // step 2 a correct answer gives a key that begins with 2/correct. Before any verdict or help it
  // is null.
  const said = run.outcome || run.help ? [run.step, run.outcome, run.help, run.replay].join('/') : null;
  // On a low screen the answer to a check stands in the speech bubble, at the top.
  const above = low && run.outcome !== null && step.kind === 'question';
  // At most one of endKey and topKey is set: the top when the verdict stands in the speech bubble,
  // otherwise the end, and neither when the guide stands beside the content. Progress divides by
  // the last place, so with six steps the first gives 0 and the last 1. On a flat screen the step
  // card is split, its words going with the companion and its things into the content; otherwise
  // one card has both. The picture guide is offered only during a check, while it is closed and
  // has something in it.
  return (
    <NarrationContext value={narration}>
      <ActivityScreen
        contentKey={`${run.step}/${run.guideOpen}`}
        endKey={above || beside ? null : said}
        topKey={above ? said : null}
        festive={at.complete}
        onBack={close}
        top={
          <LessonTopBar
            title={lesson.title}
            progress={run.step / (steps.length - 1)}
            voice={{ busy, pause: 'Pause', listen: 'Listen', onPress: () => move(busy ? quiet : sayAgain) }}
            exit={{ icon: 'close-outline', label: 'Leave activity', onPress: close }}
          >
            <ActivityHelpButton compact readKey={run.replay} request={helpRequest(lesson, at, classLevel)} onPause={() => move(quiet)} onHelpUsed={() => move(helpHeard)} />
          </LessonTopBar>
        }
        notice={
          <>
            {notice !== '' && <Notice>{notice}</Notice>}
            {narration.error && <Notice>{narration.error}</Notice>}
          </>
        }
        guide={
          <>
            <LessonGuide
              buddy={buddy}
              narration={narration}
              state={companionState(at)}
              reactionKey={[run.step, run.outcome, run.replay].join('/')}
              utteranceId={[run.step, run.replay, narration.text].join('/')}
              teachingCues={cuesIn(at.line, narration.text, entry?.cues ?? [], beside)}
              assessment={assessing}
              helpLevel={assessing ? 'independent' : 'full'}
              onListen={listen}
            >
              <SpeechText lesson={lesson} at={at} />
            </LessonGuide>
            <ActivityHelpFeedback buddyId={buddy.id} />
            {flat && <StepCard lesson={lesson} at={at} words things={false} />}
          </>
        }
        footer={<LessonButtons at={at} />}
      >
        <StepCard lesson={lesson} at={at} words={!flat} things />
        {assessing && !run.guideOpen && !!lesson.guide?.length && (
          <View style={{ marginTop: 12 }}>
            <Button variant="secondary" icon="images-outline" title="Picture guide" onPress={() => move(openGuide)} />
          </View>
        )}
      </ActivityScreen>
    </NarrationContext>
  );
}
