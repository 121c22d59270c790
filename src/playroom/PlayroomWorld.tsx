/*
 * Hosts one explorable world as an HTML page in a web view and keeps what a child does there. For
 * each attempt the world's text and saved memory are loaded first, then joined into the document
 * that the web view gets. The page's messages come back through `handleWorldMessage` and turn into
 * state changes, saves or navigation. `Visit` holds the state of one attempt, and its number ties
 * the loads, the web view and late callbacks together. A failure puts a retry button in the page's
 * place, which starts the next attempt with the memory and scene gathered so far.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccount } from '../account/AccountProvider';
import { useFamilyVisit } from '../account/useFamilyVisit';
import { useLoad } from '../api/useLoad';
import { explorerWorldTitle, type ExplorerWorldId, type GlowIsland, type MiniWorld } from '../content/explorerWorlds';
import { WorldOpeningIntro } from '../shell/opening/WorldOpeningIntro';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { C, s } from '../ui/theme';
import { useWorldBack } from '../worlds/host/useWorldBack';
import { usePatience, useWorldScreen } from '../worlds/host/useWorldScreen';
import { WorldBack } from '../worlds/host/WorldBack';
import { WorldWebView } from '../worlds/host/WorldWebView';
import { openGlowKeeper } from './saves/glowMemory';
import { loadPlayroomChunk, openSceneKeeper, savePlayroomChunk } from './saves/sceneKeeper';
import type { PlayroomSnapshot } from './saves/snapshot';
import { openSpaceKeeper } from './saves/spaceKeeper';
import type { SpaceWorldMemory } from './saves/spaceMemory';
import { injectWorldDocument } from './worldDocument';
import { handleWorldMessage } from './worldMessages';

interface PlayroomWorldProps {
  world: ExplorerWorldId;
  /** Where in Dazaro Vudur it begins. */
  place?: MiniWorld;
  /** An island of Duradovu that is to be opened. */
  island?: GlowIsland;
  document: () => Promise<string>;
  owner: string;
  childId: string;
}

/** One life of the page. Each try begins a new one. */
interface Visit {
  /**
   * Starts at 0 and grows by one with each retry; as the web view's `key` it makes React mount a
   * fresh page.
   */
  attempt: number;
  phase: 'opening' | 'ready' | 'failed';
  /**
   * Set by a message from the page; the button on the pause card or a new attempt clears it.
   */
  paused: boolean;
  /** What could not be kept. */
  trouble: string;
  /** The room that the page asked for last. */
  room?: { key: string; value: unknown };
  /** What the child did before the page broke. */
  found?: SpaceWorldMemory;
  /**
   * The scene that goes with `found`; the next attempt opens its keepers with both.
   */
  played?: PlayroomSnapshot | null;
}

const patienceMs = 20_000;
/**
 * `before` carries only memory and scene, so a retry drops the old trouble, room and pause.
 */
const begin = (attempt: number, before?: Pick<Visit, 'found' | 'played'>): Visit => ({ attempt, phase: 'opening', paused: false, trouble: '', ...before });

/** A world that remembers its child: its opening, its page, what it keeps, and the way back. */
export function PlayroomWorld({ world, place, island, document, owner, childId }: PlayroomWorldProps) {
  const { session, profileLanguage: language } = useAccount();
  const router = useRouter();
  const insets = useSafeAreaInsets();
  const { inFront, appActive, awake } = useWorldScreen();
  const [introDone, setIntroDone] = useState(false);
  const [{ attempt, phase, paused, trouble, room, found, played }, setVisit] = useState(() => begin(0));
  /** Whatever an older page or an older save still has to say is too late. */
  const change = (next: Partial<Visit>) => setVisit((visit) => (visit.attempt === attempt ? { ...visit, ...next } : visit));
  // If a callback of attempt 0 fails after a retry, `change` finds attempt 1 in the state and
  // alters nothing, so the new page stays up.
  const fail = () => change({ phase: 'failed' });

  // Alone among the worlds, Duradovu lies in the night and may be silent from its opening on.
  const glows = world === 'duradovu';
  // Keyed by the world and not by the attempt, unlike the load below: a retry does not ask for
  // another keeper.
  const glow = useLoad(glows ? world : null, () => openGlowKeeper(owner, childId)).value;
  // The text and both keepers arrive together or not at all. Jungle and mechanical have scenes of
  // their own; every other world shares the one named `journey`.
  const play = useLoad(`${attempt}`, async () => ({
    text: await document(),
    keeper: await openSpaceKeeper(owner, childId, found),
    scenes: await openSceneKeeper(owner, childId, world === 'jungle' || world === 'mechanical' ? world : 'journey', played),
  }));
  // Another language or place opens the page anew, with what the child has found meanwhile.
  const { text = '', keeper, scenes } = play.value ?? {};
  // Waits for the space keeper, and in Duradovu for the glow keeper too, since their memory is
  // written into the document. The key changes from `0 en undefined` to `0 hi undefined` with the
  // language, and `latest()` is read at that moment. `text` needs no place in the key because it
  // belongs to the attempt.
  const page = useLoad(keeper && (glow || !glows) ? `${attempt} ${language} ${place?.id}` : null, async () =>
    injectWorldDocument(text, {
      startWorld: world,
      language: glows && language === 'hi' ? 'hinglish' : language,
      memory: keeper?.latest() ?? {},
      scene: scenes?.latest() ?? null,
      startPlace: place?.id,
      startIsland: island,
      glowMemory: glow?.latest(),
    }),
  );
  // A failed load counts like a failed page, and it overrules a `ready` phase.
  const failed = phase === 'failed' || play.failure !== null;
  const ready = phase === 'ready' && !failed;

  // The key is null once the page is ready, has failed or is not in front, so the limit concerns
  // only an opening that somebody is waiting for.
  usePatience(phase === 'opening' && !failed && inFront ? `${attempt}` : null, patienceMs, fail);
  const { goBack, finish, backRequest, clearBackRequest } = useWorldBack(ready && appActive);
  // The page is mounted before the intro ends and can load behind it, but it becomes active only
  // afterwards.
  const active = awake && introDone && !paused;
  const claimVisit = useFamilyVisit(session, childId, `world:${world}`, !glows && ready && active);

  // Hindi is written in Latin letters here; every other profile language gets the English text.
  const say = (en: string, hi: string) => (language === 'hi' ? hi : en);
  const title = place?.title ?? explorerWorldTitle(world);
  // A failure ends the intro early, so the retry button and the way back are not held up by it.
  const intro = awake && !introDone && !failed;
  // A save that failed in this attempt goes before a failed read; the empty string hides the
  // strip.
  const told = trouble || (keeper?.readFailed || scenes?.readFailed ? 'Saved play could not load. You can still explore.' : '');

  return (
    <View style={[styles.fill, glows && styles.night]}>
      {told !== '' && <AppText style={[s.small, styles.strip, { paddingTop: insets.top + 4 }]}>{told}</AppText>}
      {failed ? (
        <View style={styles.failure}>
          <AppText style={[s.title, styles.sentence, glows && styles.moonlit]}>{say('World couldn’t open', 'Duniya khul nahi paayi')}</AppText>
          <Button title="Try again" icon="refresh" onPress={() => setVisit(begin(attempt + 1, { found: keeper?.latest() ?? found, played: scenes?.latest() ?? played }))} />
        </View>
      ) : (
        <View style={[styles.fill, glows && styles.night]}>
          {page.value !== null && (
            <WorldWebView
              key={attempt}
              html={page.value}
              active={active}
              backRequest={backRequest}
              chunkReply={room}
              glowIsland={ready && active ? island : undefined}
              viewportInsets={glows ? insets : undefined}
              onError={fail}
              onMessage={(message) =>
                handleWorldMessage(message, world, {
                  // Takes the loading cover away and, through `phase`, ends the patience set
                  // above.
                  ready: () => change({ phase: 'ready' }),
                  fail,
                  leave: finish,
                  pause: () => change({ paused: true }),
                  play: claimVisit,
                  visit: (route) => router.push(route),
                  // A failed save does not stop play: the child goes on, and only the strip at the
                  // top tells of it. The same holds for scenes, mute and rooms below.
                  keepSpace: (memory) =>
                    void keeper?.save(memory).catch(() => change({ trouble: 'Your latest discoveries could not be saved on this device.' })),
                  keepScene: (scene) => void scenes?.save(scene).catch(() => change({ trouble: 'This play scene could not be saved on this device.' })),
                  keepMute: (text) => void glow?.saveMute(text).catch(() => change({ trouble: 'This discovery could not be saved on this device.' })),
                  islandOpened: (opened) => {
                    // Drops the request from the route once that very island is open, so it is not
                    // passed to the page again. Opening another island leaves the request
                    // standing.
                    if (island && opened === island) router.setParams({ island: undefined });
                  },
                  stay: clearBackRequest,
                  // The answer travels back through state as `chunkReply`, with its key so that
                  // the page can tell which room it is. A failed load sends no reply and shows
                  // only the message.
                  findRoom: (key) =>
                    void loadPlayroomChunk(owner, childId, key).then(
                      (value) => change({ room: { key, value } }),
                      () => change({ trouble: 'Some saved discoveries could not load. Reopen to try again.' }),
                    ),
                  // Rooms are written straight to storage under their key, without passing through
                  // either keeper.
                  keepRoom: (key, record) =>
                    void savePlayroomChunk(owner, childId, key, record).catch(() => change({ trouble: 'New discoveries could not be saved on this device.' })),
                })
              }
            />
          )}
          {!ready && (
            <View style={[styles.cover, styles.loading, glows && styles.night]}>
              <ActivityIndicator size="large" color={C.accent} />
              <AppText translate={false} style={[s.body, glows && styles.moonlit]}>
                {say(`Opening ${title}…`, `${title} khul raha hai…`)}
              </AppText>
            </View>
          )}
          {ready && paused && (
            <View style={[styles.cover, styles.dim]}>
              <View style={[s.card, styles.card]}>
                <AppText style={[s.h2, styles.sentence]}>{say('Paused', 'Khel ruka hai')}</AppText>
                <Button title={say('Keep exploring', 'Phir khelo')} icon="play" onPress={() => change({ paused: false })} />
              </View>
            </View>
          )}
        </View>
      )}
      {!intro && <WorldBack onPress={goBack} />}
      {intro && (!glows || glow) && <WorldOpeningIntro world={world} muted={glow?.latest().mute === 'true'} onComplete={() => setIntroDone(true)} />}
    </View>
  );
}

/**
 * In a style array the later entry wins, so `night` has to follow `fill` or `loading` to darken
 * them. `cover` is laid over the page, which therefore stays mounted beneath. The final `70` in
 * `dim` is its opacity, 112 of 255 or about 44 percent, so a paused world still shows through.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: C.cream },
  night: { backgroundColor: '#090914' },
  moonlit: { color: C.cream },
  strip: { paddingBottom: 4, paddingHorizontal: 68, textAlign: 'center', backgroundColor: C.peach },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 24 },
  loading: { gap: 18, backgroundColor: C.cream },
  dim: { backgroundColor: '#233B4970' },
  card: { width: '100%', maxWidth: 330, gap: 18 },
  failure: { flex: 1, alignSelf: 'center', justifyContent: 'center', width: '100%', maxWidth: 460, gap: 18, padding: 24 },
  sentence: { textAlign: 'center' },
});
