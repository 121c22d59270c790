/*
 * Shows the website's games as cards and says how much learning is left before they open. The hook
 * supplies the gate, the busy flag and any error, and this screen turns them into a status line,
 * notices, a list of unfinished activities and locked or open cards. Tapping a card or the refresh
 * button goes back to the hook, which checks again; the result returns as new state.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { DISCOVERY_HUB } from '../../content/discoveryHub';
import { weeklyActivity } from '../../content/weekly/lookups';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Heading } from '../../ui/Heading';
import { IconButton } from '../../ui/IconButton';
import { Notice } from '../../ui/Notice';
import { Screen } from '../../ui/Screen';
import { s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { FunGameCard } from './FunGameCard';
import { FUN_GAME_IDS, type FunGameGateResult } from './funGameGate';
import { useFunGames } from './useFunGames';

/**
 * Chosen by the language of the profile, for the cards and the activity list; the status line and
 * the notices do not use this table.
 */
const words = {
  en: { show: 'My activities', hide: 'Hide my activities', missing: 'Activity needs a content update.', play: 'Play on website ↗', locked: 'Locked' },
  hi: { show: 'मेरी गतिविधियाँ', hide: 'मेरी गतिविधियाँ छिपाओ', missing: 'इस गतिविधि के लिए अपडेट चाहिए।', play: 'वेबसाइट पर खेलो ↗', locked: 'बंद है' },
} as const;

/**
 * The order matters. Busy comes first, so an old count is not shown during a new check, and the
 * administrator comes before the count, because that result carries none. A count of 0 is known
 * and gives "0 activities", whereas undefined means that it could not be told.
 */
function statusLine(gate: FunGameGateResult | null, busy: boolean) {
  if (busy) return 'Checking activities left…';
  if (gate?.admin) return 'Verified admin access';
  const left = gate?.remainingCount;
  if (left === undefined) return 'Activities left unavailable · refresh saved progress';
  return `${left} ${left === 1 ? 'activity' : 'activities'} left to unlock games`;
}

/** Games of the website, once the week’s learning is done. */
export function FunGamesScreen() {
  const router = useRouter();
  const close = useClose();
  const { width } = useWindowDimensions();
  const { profileLanguage } = useAccount();
  const { gate, busy, error, check, play } = useFunGames();
  const said = words[profileLanguage];
  // A gate that is still null counts as closed, so the cards stay locked until a check has
  // answered.
  const open = gate?.open === true;

  // The plain notice waits until the check is over and appears only when the count is unknown and
  // no administrator is playing; its fallback text serves a null gate. The key on ActivitiesLeft
  // is the joined ids, so a different set of activities mounts it anew and folded, while an
  // unchanged one leaves it as it was.
  return (
    <Screen style={styles.page}>
      <Heading title="Fun Games" right={<IconButton name="close" label="Back to learning" onPress={close} />} />
      <AppText aria-live="polite" style={s.label}>
        {statusLine(gate, busy)}
      </AppText>
      {!busy && !gate?.admin && gate?.remainingCount === undefined && <Notice>{gate?.reason ?? 'Connect to check your saved week.'}</Notice>}
      {error && <Notice tone="error">{error}</Notice>}
      {gate && gate.remaining.length > 0 && <ActivitiesLeft key={gate.remaining.join()} ids={gate.remaining} said={said} />}

      <View style={styles.games}>
        {FUN_GAME_IDS.map((id) => {
          // An id without an entry in the hub draws no card.
          const game = DISCOVERY_HUB.find((entry) => entry.id === id);
          return (
            game && (
              <View key={id} style={{ width: width < 600 ? '100%' : '48.8%' }}>
                <FunGameCard id={id} title={game.title} status={open ? said.play : said.locked} open={open} disabled={!open || busy} onPress={() => play(id)} />
              </View>
            )
          );
        })}
      </View>

      {!open && <Button variant="secondary" title="Refresh saved progress" icon="refresh" disabled={busy} onPress={check} />}
      <Button title="Back to learning" icon="arrow-back" onPress={() => router.replace('/(tabs)/explore')} />
      <Button variant="secondary" title="Read a story" icon="book-outline" onPress={() => router.push('/(tabs)/stories')} />
    </Screen>
  );
}

/** What still keeps the games closed, each one tap away. */
function ActivitiesLeft({ ids, said }: { ids: readonly string[]; said: (typeof words)[keyof typeof words] }) {
  const router = useRouter();
  const [shown, setShown] = useState(false);
  return (
    <Card>
      <Button variant="secondary" title={shown ? said.hide : said.show} icon={shown ? 'chevron-up' : 'list'} onPress={() => setShown(!shown)} />
      {shown &&
        ids.map((id) => {
          // An activity that cannot be looked up, or has no title, still takes a line, so the list
          // matches the count above it, but it offers no button.
          const title = weeklyActivity(id)?.activity.title;
          if (!title) return <AppText key={id} style={s.small}>{said.missing}</AppText>;
          return <Button key={id} variant="ghost" title={title} icon="play" onPress={() => router.push(`/activity/${id}`)} />;
        })}
    </Card>
  );
}

/**
 * Two cards of 48.8% leave 2.4% of the row, which space-between puts in the middle, so only the
 * gap between rows is set.
 */
const styles = StyleSheet.create({
  page: { gap: 16 },
  games: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
});
