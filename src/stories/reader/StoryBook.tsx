/*
 * Lays out an open story and joins two sources of state. useNarratedStory gives the page, its
 * words, the voice and the commands that move the reading; useReadingTurn runs the child's own
 * reading aloud and plays and hushes through those same commands. While a turn is open, the
 * picture shrinks, the options and the companion's tap are off, and another footer takes over.
 * Edition changes and reloads are passed up to the parent, which decides what story comes in.
 */
import { useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { useFamilyVisit } from '../../account/useFamilyVisit';
import type { CompanionStageHandle } from '../../companion/CompanionStage';
import { useLearningGuide } from '../../companion/LearningGuide';
import { authoredStoryCues } from '../../content/stories/scenes/scenePlans';
import { storyLanguage } from '../../content/stories/stories';
import type { StoryRecord } from '../../content/stories/story';
import { FingerGround } from '../../platform/fingerGround';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Petals } from '../../ui/lesson/Petals';
import { Notice } from '../../ui/Notice';
import { OrientationHint } from '../../ui/OrientationHint';
import { s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import type { ReaderEdition } from '../readerEdition';
import { useReaderRoom } from '../reading/useReaderRoom';
import { useReadingTurn } from '../reading/useReadingTurn';
import { EditionNotices } from './EditionNotices';
import { FinishingCard, finishingPrompt } from './FinishingCard';
import { KeepStory } from './KeepStory';
import { OpenPages } from './OpenPages';
import { ReaderCompanion } from './ReaderCompanion';
import { LandscapeFooter, PortraitFooter } from './ReaderFooter';
import { ReaderTopBar } from './ReaderTopBar';
import { ReadingArea } from './ReadingArea';
import { ReadingModes } from './ReadingModes';
import { ReadingTurnFooter } from './ReadingTurnFooter';
import { ScenePane } from './ScenePane';
import type { StoryKeeping } from './storyKeeping';
import { useNarratedStory } from './useNarratedStory';
import { VoiceRemark } from './VoiceRemark';

interface StoryBookProps {
  story: StoryRecord;
  storageId: string;
  edition: ReaderEdition;
  keeping: StoryKeeping;
  /** Why the library's edition is missing. */
  failure: string | null;
  onReload: () => void;
  /**
   * Asks the parent for the other edition; the story prop may then be a different record while
   * this component stays mounted.
   */
  onSwitchEdition: () => void;
}

/** A story that lies open: its picture, its words and its voice. */
export function StoryBook({ story, storageId, edition, keeping, failure, onReload, onSwitchEdition }: StoryBookProps) {
  const { session, deviceOwner, child } = useAccount();
  const mayLearn = useLearningAccess();
  const { buddy } = useLearningGuide();
  const { landscape } = useReaderRoom();
  const close = useClose('/stories');
  const [optionsOpen, setOptionsOpen] = useState(false);
  const [largeText, setLargeText] = useState(false);
  // Filled by ReaderCompanion further down. The companion object is needed by the hook before that
  // is mounted, so wave looks the stage up when called and does nothing while there is none.
  const stage = useRef<CompanionStageHandle>(null);

  const companion = { name: buddy.name, wave: () => stage.current?.play('wave') };
  const { reading, state, player, status, page, words, scene, plan, voice, narration, button, remark, askAgain } = useNarratedStory({
    story,
    edition,
    keeping,
    companion,
    onReload,
  });

  // The key joins page and voice: page 2 with a voice key of k gives '2/k'. It changes with the
  // page and also when the same page gets another voice. ReaderCompanion gets the same string as
  // its utteranceId, so keep the two alike.
  const { turn, state: ownReading } = useReadingTurn({
    pageKey: `${page}/${voice.key}`,
    page: { ...words, language: story.language },
    playExcerpt: ({ start, end }, slow) => reading.playExcerpt(start, end, slow),
    hush: reading.hush,
    // The narration is told of both opening and ending. The options are closed as well, because
    // the top bar gets no onOptions while reading aloud and the child could not close them there.
    onOpen(open) {
      reading.readAloud(open);
      setOptionsOpen(false);
    },
  });
  const aloud = ownReading.open;
  // Serves the companion's tap and the footer's voice button, except when the button says 'retry',
  // which goes to askAgain. Help that was given in a turn is ended before the story's own voice is
  // used.
  const hearStory = () => {
    if (ownReading.helped) turn.endHelp();
    reading.useVoice();
  };

  // Called in next and nowhere else here, so going back or replaying does not call it.
  const claimVisit = useFamilyVisit(session, child?.id, `story:${storageId}`, true);
  const pageCount = story.paragraphs.length;
  // Pages count from zero: a story of 5 paragraphs has its last page at 4.
  const last = page === pageCount - 1;
  /** For whoever has just reached the end, not for whoever finds it there. */
  const [joy, setJoy] = useState(false);
  // Joy is set anew at each step forward: with 5 pages, leaving page 3 sets it false and pressing
  // next on page 4 sets it true. The petals also need state.completed, so a book that is found
  // finished shows none.
  const next = () => {
    claimVisit();
    setJoy(last);
    reading.advance();
  };
  // The voice is hushed before the screen closes. The top bar and the finishing card both leave
  // through here, so that neither way out skips it.
  const leave = () => {
    reading.hush();
    close();
  };
  // The snapshot is a plain boolean, true while a save or a removal is under way. Changes in
  // keeping that do not flip it cause no render through this hook; a fresh object as snapshot
  // would cause one each time.
  const busy = useSyncExternalStore(keeping.subscribe, () => keeping.current().saving !== null || keeping.current().removing);
  // The reading starts over and the last message is cleared before the parent swaps the story, so
  // the new edition does not begin at a place reached in the old one.
  const switchEdition = () => {
    reading.startOver();
    keeping.say('');
    onSwitchEdition();
  };

  const above = (
    <>
      {optionsOpen && mayLearn && <ReadingModes mode={state.mode} companionName={buddy.name} onChange={reading.changeMode} />}
      {story.narrationKind === 'family' && <AppText style={s.small}>Your private family story</AppText>}
      <EditionNotices edition={edition} failure={failure} busy={busy} onSwitch={switchEdition} />
    </>
  );
  // Shown by ReadingArea, as is the part above. The remark is keyed by the button's act, so a
  // change of act mounts it anew and its delay for waiting counts from zero.
  const below = (
    <>
      {state.completed && (
        <FinishingCard
          prompt={plan?.finish ?? finishingPrompt(storyLanguage(story) === 'hindi')}
          onLeave={leave}
          onAgain={() => reading.turnTo(0)}
        />
      )}
      {remark !== undefined && <VoiceRemark key={button.act} remark={remark} waiting={button.act === 'wait'} />}
      {status === 'error' && <Notice>{player.current().error}</Notice>}
      {optionsOpen && state.mode === 'story' && voice.source !== undefined && (
        <Button variant="secondary" icon="refresh" title="Replay story" onPress={reading.replay} />
      )}
      {optionsOpen && (
        <KeepStory
          story={story}
          edition={edition}
          narration={narration}
          revision={voice.revision}
          keeping={keeping}
          signedIn={deviceOwner !== null}
          onChange={reading.hush}
        />
      )}
    </>
  );
  // Both footers take the same props. They are different component types, though, so turning the
  // device mounts a new footer and anything the old one held is lost; what must survive belongs in
  // this component.
  const Footer = landscape ? LandscapeFooter : PortraitFooter;
  return (
    <FingerGround style={styles.whole}>
      <SafeAreaView edges={['top', 'left', 'right']} style={s.safe}>
        {!aloud && <OrientationHint style={styles.hint} />}
        <ReaderTopBar
          page={page}
          pageCount={pageCount}
          companionName={buddy.name}
          optionsOpen={optionsOpen}
          onOptions={aloud ? undefined : () => setOptionsOpen(!optionsOpen)}
          largeText={largeText}
          onTextSize={() => setLargeText(!largeText)}
          onClose={leave}
        >
          <ReaderCompanion
            ref={stage}
            buddy={buddy}
            player={player}
            page={words}
            cues={authoredStoryCues(words.text, scene?.scene)}
            duration={voice.duration}
            status={status}
            completed={state.completed}
            practice={ownReading.practice}
            utteranceId={`${page}/${voice.key}`}
            onPress={aloud ? undefined : hearStory}
          />
        </ReaderTopBar>
        <OpenPages aloud={aloud} picture={<ScenePane plan={plan} page={page} story={story} small={aloud} />}>
          <ReadingArea
            page={page}
            pageCount={pageCount}
            title={story.title}
            scene={scene?.scene}
            onAct={reading.hush}
            words={words}
            player={player}
            playing={status === 'playing'}
            finished={state.completed}
            largeText={largeText}
            optionsOpen={optionsOpen}
            aloud={mayLearn ? { turn, state: ownReading } : undefined}
            above={above}
            below={below}
          />
        </OpenPages>
        {aloud ? (
          <ReadingTurnFooter turn={turn} state={ownReading} />
        ) : (
          <Footer
            first={page === 0}
            last={last}
            completed={state.completed}
            voice={button}
            audible={voice.source !== undefined}
            onVoice={button.act === 'retry' ? askAgain : hearStory}
            onBack={reading.back}
            onNext={next}
            onTurn={mayLearn && words.text.trim() ? turn.open : undefined}
            hindi={turn.tongue === 'hi'}
          />
        )}
        {joy && state.completed && <Petals />}
      </SafeAreaView>
    </FingerGround>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 }, hint: { marginTop: 8, marginHorizontal: 12 } });
