import type { Href } from 'expo-router';
import { View } from 'react-native';
import { useAccount } from '../account/AccountProvider';
import { ActivityHelpButton } from '../companion/help/ActivityHelpButton';
import { ActivityHelpFeedback } from '../companion/help/ActivityHelpFeedback';
import { LessonGuide } from '../companion/LessonGuide';
import { NarrationContext, SpokenText } from '../companion/SpokenText';
import type { DiscoveryLesson } from '../content/discovery/lesson';
import { DiscoveryVisual } from '../scenes/DiscoveryVisual';
import { ActivityScreen } from '../ui/ActivityScreen';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { Empty } from '../ui/Empty';
import { LargeText } from '../ui/lesson/LargeText';
import { LessonTopBar } from '../ui/lesson/LessonTopBar';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { useClose } from '../ui/useClose';
import { companionState, cuesIn } from './companionPart';
import { DoneCard } from './DoneCard';
import { GuideCard } from './GuideCard';
import { helpRequest } from './helpRequest';
import { LessonButtons } from './LessonButtons';
import { QuestionCard } from './QuestionCard';
import { helpHeard, openGuide, quiet, sayAgain } from './run';
import { SpeechText } from './SpeechText';
import { TeachingCard } from './TeachingCard';
import { useLessonRun, type LessonRun } from './useLessonRun';
import { WorkshopCard } from './WorkshopCard';

interface ActivityProps {
  lesson: DiscoveryLesson;
}

/** One discovery lesson, from its cover to its end. */
export function DiscoveryActivity({ lesson }: ActivityProps) {
  const at = useLessonRun(lesson);
  const close = useClose('/(tabs)/explore' as Href);
  const { classLevel } = useAccount();
  const { low, beside } = useLessonRoom();
  const { run, move, step, steps, entry, narration, busy, buddy, assessing, notice } = at;
  if (!at.loaded) {
    return (
      <Screen>
        <Empty title="Finding your place" body="Getting your discovery ready." action="Back to Explore" onPress={close} />
      </Screen>
    );
  }
  const listen = () => !busy && move(sayAgain);
  const said = run.outcome || run.help ? [run.step, run.outcome, run.help, run.replay].join('/') : null;
  // On a low screen the answer to a check stands in the speech bubble, at the top.
  const above = low && run.outcome !== null && step.kind === 'question';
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
            <ActivityHelpButton compact request={helpRequest(lesson, at, classLevel)} onPause={() => move(quiet)} onHelpUsed={() => move(helpHeard)} />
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
          </>
        }
        footer={<LessonButtons at={at} />}
      >
        <StepCard lesson={lesson} at={at} />
        {assessing && !run.guideOpen && !!lesson.guide?.length && (
          <View style={{ marginTop: 12 }}>
            <Button variant="secondary" icon="images-outline" title="Picture guide" onPress={() => move(openGuide)} />
          </View>
        )}
      </ActivityScreen>
    </NarrationContext>
  );
}

function StepCard({ lesson, at }: ActivityProps & { at: LessonRun }) {
  const { run, step, entry, question } = at;
  const { flat } = useLessonRoom();
  const pictureHeight = flat ? 130 : 180;
  const { guide = [], worked, workshop } = lesson;
  if (run.guideOpen || step.kind === 'guide') return <GuideCard guide={guide} at={at} pictureHeight={pictureHeight} />;
  if (entry) return <TeachingCard key={run.step} lesson={lesson} entry={entry} at={at} pictureHeight={pictureHeight} />;
  if (question) return <QuestionCard question={question} at={at} />;
  if (step.kind === 'workshop' && workshop && run.workshop) return <WorkshopCard spec={workshop} model={run.workshop} at={at} />;
  if (step.kind === 'worked' && worked) {
    return (
      <Card style={{ gap: 10, padding: 14 }}>
        <LargeText size={14} font="strong">Try together</LargeText>
        <LargeText size={20} translate={false} accessibilityRole="header">{worked.title}</LargeText>
        <DiscoveryVisual parts={run.revealed ? worked.revealedVisual : worked.visual} maxImageHeight={pictureHeight} />
        <SpokenText size={18}>{run.revealed ? worked.revealedText : worked.text}</SpokenText>
      </Card>
    );
  }
  if (step.kind === 'done') return <DoneCard away={lesson.away} at={at} />;
  return (
    <Card style={{ padding: 14 }}>
      <DiscoveryVisual parts={lesson.teaching[0]?.visual} maxImageHeight={pictureHeight} />
    </Card>
  );
}
