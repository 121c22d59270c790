/*
 * Runs the family area: one tab offers games, the other shows the family's name cards, and an
 * editor replaces the whole screen while cards are being changed. The chosen tab is held above the
 * part keyed by owner and child, so it outlasts a change of family, while the loaded cards, the
 * draft and the finding game start again. Cards come from storage, and after a successful save the
 * saved list takes the place of the loaded one. The names tab then shows one person, the list, an
 * empty album or a message, depending on what is known.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { familyScope, type FamilyScope } from '../../account/family';
import { useLoad } from '../../api/useLoad';
import { loadFamilyNames, saveFamilyNames, type FamilyMember } from '../../storage/familyNames';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Icon, type IconName } from '../../ui/Icon';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsHelp } from '../../ui/kids/KidsHelp';
import { Notice } from '../../ui/Notice';
import { Pressable } from '../../ui/Pressable';
import { Screen } from '../../ui/Screen';
import { C, F, s } from '../../ui/theme';
import { PlaygroundSceneArt } from '../PlaygroundSceneArt';
import { emptyCard, FamilyEditor } from './FamilyEditor';
import { FamilyMemberPage, FamilyPeople } from './FamilyPeople';
import { FamilyTogether } from './FamilyTogether';
import { newFindingGame } from './findingGame';

type Tab = 'games' | 'names';

export function FamilyScreen() {
  const scope = familyScope(useAccount());
  const [tab, setTab] = useState<Tab>('games');
  // Another family starts anew, whatever was open or half typed.
  return <Family key={scope ? `${scope.owner}/${scope.child}` : ''} scope={scope} tab={tab} onTab={setTab} />;
}

interface FamilyProps {
  scope: FamilyScope | null;
  tab: Tab;
  onTab: (tab: Tab) => void;
}

function Family({ scope, tab, onTab }: FamilyProps) {
  const { t } = useAppLanguage();
  // Without a scope the key is null, and the loader must not run then, because it reads scope with
  // `!`.
  const loaded = useLoad(scope && 'family', () => loadFamilyNames(scope!.owner, scope!.child));
  const [saved, setSaved] = useState<readonly FamilyMember[] | null>(null);
  // Only null falls through to the loaded value. If the last card is removed, saved is an empty
  // array and still wins, so the empty album appears and not the cards loaded earlier.
  const members = saved ?? loaded.value;
  const [openId, setOpenId] = useState<string | null>(null);
  // Only the id is kept in state and the card is looked up on each render. An edited card
  // therefore shows its new content, and an id that has left the list gives undefined and falls
  // back to the list.
  const selected = members?.find(({ id }) => id === openId);
  const [game, setGame] = useState(newFindingGame);
  const [draft, setDraft] = useState(emptyCard);
  const [editing, setEditing] = useState(false);
  const [help, setHelp] = useState(false);

  // Stands below the hooks, so their order is the same whether or not the editor is shown. Past
  // this check scope and members are known, which the functions inside rely on.
  if (editing && scope && members) {
    const save = async (next: readonly FamilyMember[]) => {
      // Storage comes first: if it rejects, the two lines below do not run, and the shown list and
      // the game stay as they were.
      await saveFamilyNames(scope.owner, scope.child, next);
      setSaved(next);
      // The game counts by position in the list, so a changed list starts it again from the first
      // person.
      setGame(newFindingGame);
    };
    // Finishing leads to the list of people, with the open person cleared. Merely closing the
    // editor leaves the tab and the open person as they were.
    const finish = () => {
      setEditing(false);
      setOpenId(null);
      onTab('names');
    };
    // The draft is held here and not in the editor, so closing the editor does not by itself
    // discard it.
    return <FamilyEditor members={members} draft={draft} onDraft={setDraft} onSave={save} onClose={() => setEditing(false)} onDone={finish} />;
  }

  const choose = (next: Tab) => {
    // Going to the games forgets the open person, so coming back starts at the list. Pressing the
    // names tab while a person is open changes nothing.
    if (next === 'games') setOpenId(null);
    onTab(next);
  };
  const edit = () => setEditing(true);
  // The order of the cases matters: an open person is tested before the list, since the list is
  // filled in both cases. An empty array means a family without cards, while a missing one means
  // that nothing has been loaded, which NoNames explains.
  return (
    <Screen style={styles.page}>
      <KidsHeader title={t('Family')} onHelp={() => setHelp(true)} />
      <View accessibilityRole="tablist" style={styles.tabs}>
        <FamilyTab label="Games" icon="game-controller" selected={tab === 'games'} onPress={() => choose('games')} />
        <FamilyTab label="Our people" icon="people" selected={tab === 'names'} onPress={() => choose('names')} />
      </View>
      {tab === 'games' ? (
        <FamilyTogether />
      ) : selected ? (
        <FamilyMemberPage member={selected} onBack={() => setOpenId(null)} />
      ) : members?.length ? (
        <FamilyPeople members={members} game={game} onGame={setGame} onOpen={({ id }) => setOpenId(id)} onEdit={edit} />
      ) : members ? (
        <EmptyAlbum onAdd={edit} />
      ) : (
        <NoNames hasChild={scope !== null} failed={loaded.failure !== null} onRetry={loaded.reload} />
      )}
      <KidsHelp visible={help} onClose={() => setHelp(false)}>
        <AppText style={styles.help}>Choose a game and play with someone you love.</AppText>
        <AppText style={styles.help}>Our people shows the family names a grown-up adds for you.</AppText>
        <Button
          title="Grown-up: edit names"
          variant="secondary"
          disabled={members === null}
          onPress={() => {
            // This component stays mounted behind the editor, so help left open would show again
            // on return.
            setHelp(false);
            edit();
          }}
        />
      </KidsHelp>
    </Screen>
  );
}

interface FamilyTabProps {
  label: string;
  icon: IconName;
  selected: boolean;
  onPress: () => void;
}

const FamilyTab = ({ label, icon, selected, onPress }: FamilyTabProps) => (
  <Pressable accessibilityRole="tab" accessibilityLabel={label} aria-selected={selected} onPress={onPress} style={[styles.tab, selected && styles.openTab]}>
    <Icon name={icon} size={22} color={selected ? C.accent : C.muted} />
    <AppText style={[styles.tabLabel, selected && styles.openLabel]}>{label}</AppText>
  </Pressable>
);

/**
 * Picks its words by language itself, which is why translation is switched off for both texts.
 */
function EmptyAlbum({ onAdd }: { onAdd: () => void }) {
  const { language } = useAppLanguage();
  return (
    <View style={styles.album}>
      <View style={styles.cover}>
        <View style={styles.albumPicture}>
          <PlaygroundSceneArt kind="family" />
        </View>
        <View style={styles.albumWords}>
          <AppText translate={false} accessibilityRole="header" style={styles.albumTitle}>
            {{ en: 'Your family album', hi: 'Apna family album' }[language]}
          </AppText>
          <AppText translate={false} style={s.body}>
            {{ en: 'Add someone your child knows by name.', hi: 'Kisi apne ka naam jodo.' }[language]}
          </AppText>
        </View>
      </View>
      <Button title="Grown-up: add names" icon="person-add-outline" onPress={onAdd} />
    </View>
  );
}

function NoNames({ hasChild, failed, onRetry }: { hasChild: boolean; failed: boolean; onRetry: () => void }) {
  const router = useRouter();
  const { ready } = useAccount();
  // A missing child counts only once the account is ready; before that it falls through to the
  // opening line, so no one is sent to the profile page too early.
  if (ready && !hasChild) {
    return (
      <>
        <AppText style={s.body}>Open a child profile to use your family’s name cards.</AppText>
        <Button title="Open profile" onPress={() => router.push('/parent')} />
      </>
    );
  }
  if (!failed) return <AppText style={s.body}>Opening…</AppText>;
  return (
    <>
      <Notice tone="error">Your saved names could not be opened. Please try again.</Notice>
      <Button title="Try again" icon="refresh" onPress={onRetry} />
    </>
  );
}

/**
 * The cover row wraps: the picture of 112, the gap of 14 and the words' basis of 160 need 286
 * points to stand side by side. In less room the words drop below the picture and grow to the full
 * width.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 8, gap: 16 },
  tabs: { flexDirection: 'row', gap: 6, padding: 5, borderRadius: 22, backgroundColor: C.learning },
  tab: { flex: 1, minHeight: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 9, borderRadius: 18 },
  openTab: { backgroundColor: C.paper },
  tabLabel: { fontFamily: F.strong, fontSize: 16, color: C.muted },
  openLabel: { color: C.ink },
  album: { gap: 18, padding: 18, borderRadius: 28, backgroundColor: C.peach },
  cover: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 14 },
  albumPicture: { width: 112, height: 70, borderRadius: 14, overflow: 'hidden' },
  albumWords: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
  albumTitle: { fontFamily: F.display, fontSize: 20, lineHeight: 27 },
  help: { fontFamily: F.body, fontSize: 21, lineHeight: 31 },
});
