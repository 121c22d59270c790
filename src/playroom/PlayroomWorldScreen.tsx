/*
 * Reads the world, place and island out of the address and shows that world for the signed-in
 * user's child. Without a user or a child there is no owner for what a world keeps, so a notice
 * with two ways out is shown instead. A place counts only on the journey and an island only in
 * Duradovu; with another world the same parameter is dropped.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useAccount } from '../account/AccountProvider';
import { parseGlowIsland, parsePlayroomWorld, parseWonderPlace } from '../content/explorerWorlds';
import { Button } from '../ui/Button';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { useWorldBack } from '../worlds/host/useWorldBack';
import { PlayroomWorld } from './PlayroomWorld';
import { EXPLORER_DOCUMENTS } from './worldDocument';

/** The playroom's world that the address names. */
export function PlayroomWorldScreen() {
  const { world: asked, place: askedPlace, island: askedIsland } = useLocalSearchParams<Partial<Record<'world' | 'place' | 'island', string | string[]>>>();
  const { session, child } = useAccount();
  const world = parsePlayroomWorld(asked);
  const place = world === 'journey' ? parseWonderPlace(askedPlace) : undefined;
  const island = world === 'duradovu' ? parseGlowIsland(askedIsland) : undefined;
  const owner = session?.user.id;
  if (!owner || !child) return <NoChild />;
  // The key joins owner, child and world, so a change of any of them mounts a new PlayroomWorld
  // with fresh state.
  return <PlayroomWorld key={`${owner}/${child.id}/${world}`} world={world} place={place} island={island} document={EXPLORER_DOCUMENTS[world]} owner={owner} childId={child.id} />;
}

function NoChild() {
  const router = useRouter();
  const { goBack } = useWorldBack(false);
  return (
    <Screen>
      <Notice>Reconnect your child’s profile to open Dadova Ravidivi.</Notice>
      <Button title="Open parent settings" icon="settings-outline" onPress={() => router.push('/parent')} />
      <Button title="Back" icon="arrow-back" variant="ghost" onPress={goBack} />
    </Screen>
  );
}
