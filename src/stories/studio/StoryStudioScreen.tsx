/*
 * Opens the studio for a signed-in, unlocked parent and shows the way to the parent space to
 * everybody else. The studio object holds the draft, library and running task; the screen
 * subscribes to it, passes its state down and gets new state after each change. The screen's own
 * state is just the question being asked, through which the editor, the library and the begin
 * button send actions that need consent.
 */
import { useIsFocused, useRouter } from 'expo-router';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { QuestionSheet } from '../../ui/QuestionSheet';
import { ScenePicture } from '../../ui/ScenePicture';
import { Screen } from '../../ui/Screen';
import { C } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { EmptyShelf } from '../shelf/ShelfNote';
import { shelfScenes } from '../shelf/shelfPictures';
import { FamilyLibrary } from './FamilyLibrary';
import { StoryEditor } from './StoryEditor';
import { createStudio } from './studio';
import { StudioTop } from './StudioTop';
import { studioQuestions, studioWords as say, type Question } from './studioWords';

/** Where a parent makes stories for the own family. */
export function StoryStudioScreen() {
  const { session, parentUnlocked } = useAccount();
  const owner = session?.user.id;
  // The key gives each owner a fresh StoryStudio. Without it, a change of account would keep the
  // studio that `useState` made for the former owner.
  return owner && parentUnlocked ? <StoryStudio key={owner} owner={owner} /> : <LockedStudio />;
}

function LockedStudio() {
  const { t } = useAppLanguage();
  const router = useRouter();
  // The same way back as in StudioTop, so closing behaves alike whether or not the studio is
  // unlocked.
  const close = useClose('/parent');
  return (
    <Screen>
      <EmptyShelf
        picture={shelfScenes.family}
        title={t(...say.forParents)}
        body={t(...say.unlock)}
        action={t(...say.openParentSpace)}
        onPress={() => router.push({ pathname: '/parent', params: { next: 'studio' } })}
      />
      <Button variant="ghost" icon="arrow-back" title={t(...say.back)} onPress={close} />
    </Screen>
  );
}

function StoryStudio({ owner }: { owner: string }) {
  const { t } = useAppLanguage();
  const router = useRouter();
  const focused = useIsFocused();
  // The function form makes the studio once for this mount; a direct call would create another on
  // every render.
  const [studio] = useState(() => createStudio(owner));
  // `current` has to return the same object until something changes, or React would see a new
  // snapshot each time and render again without end.
  const state = useSyncExternalStore(studio.subscribe, studio.current, studio.current);
  // `void` drops what `restore` returns, because React would take an effect's result for its
  // cleanup.
  useEffect(() => void studio.restore(), [studio]);
  // `visit` returns the function that ends the visit. As the effect's cleanup, it runs when the
  // screen loses focus or goes away, and answers to earlier requests are then no longer applied.
  useEffect(() => (focused ? studio.visit() : undefined), [focused, studio]);

  // The question waits here together with the action it guards. The sheet recognises a deletion by
  // comparing with `studioQuestions.delete` itself, so pass that object on, not a copy.
  const [asked, setAsked] = useState<{ question: Question; go: () => void } | null>(null);
  const ask = (question: Question, go: () => void) => setAsked({ question, go });
  const read = (id: string) => router.push({ pathname: '/reader/[id]', params: { id, kind: 'family' } });

  const { draft, draftLoading, task } = state;
  // With a draft on the table, a new story would replace it, so the parent is asked first.
  const begin = () => (draft ? ask(studioQuestions.startNew, studio.open) : studio.open());
  const beginButton = (
    <Button
      icon="create-outline"
      title={t(...say.makeNew)}
      variant={draft ? 'secondary' : 'primary'}
      disabled={task !== null || draftLoading}
      onPress={begin}
    />
  );
  return (
    <Screen surface="#FFFAF1" style={styles.screen} contentKey={state.opened} top={<StudioTop error={state.error} notice={state.notice} />}>
      {draft || draftLoading ? (
        beginButton
      ) : (
        <View style={styles.welcome}>
          <ScenePicture source={shelfScenes.family} style={styles.scene} />
          <View style={styles.begin}>{beginButton}</View>
        </View>
      )}
      {draft && <StoryEditor studio={studio} state={state} draft={draft} onAsk={ask} onRead={read} />}
      <FamilyLibrary studio={studio} library={state.library} draft={draft} busy={task !== null} onAsk={ask} onRead={read} />
      {asked && (
        <QuestionSheet
          title={t(...asked.question.title)}
          body={t(...asked.question.body)}
          keep={t(...asked.question.keep)}
          go={t(...asked.question.go)}
          final={asked.question === studioQuestions.delete}
          onKeep={() => setAsked(null)}
          onGo={() => {
            // The sheet is cleared before the action runs; in the other order, a question asked by
            // the action itself would be wiped at once.
            setAsked(null);
            asked.go();
          }}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { maxWidth: 1040, paddingTop: 12 },
  // Side by side on a phone that lies on its side.
  welcome: { flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden', borderRadius: 24, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
  scene: { flexGrow: 1, flexBasis: 280, aspectRatio: 2.4 },
  begin: { flexGrow: 1, flexBasis: 280, justifyContent: 'center', padding: 16 },
});
