/*
 * Lets a child step from 1 to 100 and count each number by touching its tiles. Two pieces of state
 * drive it: the number, and the places of the tiles already touched. The tiles, the running total
 * and the festive look are derived from these at each render. A touch adds a place and speaks the
 * new total; a turn to another number empties the places and speaks that number.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import { ActivityScreen } from '../../ui/ActivityScreen';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { Arrives } from '../../ui/lesson/Arrives';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';
import { amountOf, thingsIn } from './amount';
import { CountingTile } from './CountingTile';
import { numberLine } from './numberLine';

/** Any number up to one hundred, as baskets of ten and apples to be touched and counted. Nothing is kept. */
export function CountingToHundredScreen() {
  const { language, t } = useAppLanguage();
  const router = useRouter();
  const { beside } = useLessonRoom();
  const [number, setNumber] = useState(1);
  // Holds places in things, not worths: two apples are both worth 1, and only the place says which
  // was touched.
  const [counted, setCounted] = useState<readonly number[]>([]);

  const hindi = language === 'hi';
  const narration = useLessonNarration({
    line: '',
    language: hindi ? 'hi-IN' : 'en-IN',
    buddy: 'pelu',
    enabled: true,
    scopeKey: 'counting',
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'foundation_practice', contentScope: 'practice' },
  });
  const say = (count: number) => void narration.speakText(numberLine(count, hindi));

  const things = thingsIn(number);
  const { baskets } = amountOf(number);
  // For 42, the places 0 and 4 are a basket and an apple and give 10 + 1 = 11.
  const total = (tiles: readonly number[]) => tiles.reduce<number>((sum, tile) => sum + things[tile]!, 0);
  const count = total(counted);
  // Each tile counts once and is worth more than nothing, so the sum meets the number only when
  // the last tile is touched, in whatever order.
  const all = count === number;

  const countTile = (tile: number) => {
    // A second touch of the same tile would add its worth again and carry the total past the
    // number.
    if (counted.includes(tile)) return;
    const next = [...counted, tile];
    setCounted(next);
    // Speaks from next, because counted still holds the old list until the following render.
    say(total(next));
  };
  // The buttons stop at 1 and 100, which keeps the number within what numberLine can say.
  const turnTo = (next: number) => {
    setNumber(next);
    // Old places do not fit new things: from 10 to 11 the list goes from ten apples to two things,
    // and place 5 would have no worth to add.
    setCounted([]);
    say(next);
  };
  const tile = (worth: 1 | 10, place: number) => (
    <CountingTile key={place} worth={worth} position={place + 1} crowded={baskets > 3} counted={counted.includes(place)} onCount={() => countTile(place)} />
  );
  // The baskets come first in things, so cutting this list at the number of baskets gives the two
  // rows below.
  const tiles = things.map(tile);
  const soFar = <LargeText size={24} aria-live="polite">{`${count} / ${number}`}</LargeText>;
  return (
    <ActivityScreen
      contentKey={number}
      festive={all}
      top={<KidsHeader title={t('Counting to 100')} onBack={() => router.dismissTo('/learn')} />}
      guide={
        <View style={styles.task}>
          <Arrives key={number} sign>
            <LargeText size={64}>{number}</LargeText>
          </Arrives>
          <LargeText size={17} font="body">
            {baskets > 0 ? 'Each basket holds ten apples. Tap to count.' : 'Tap each apple to count it.'}
          </LargeText>
          {/* Held sideways, there is no height left below the tiles. */}
          {beside && soFar}
        </View>
      }
      footer={
        <View style={styles.buttons}>
          <View style={styles.share}>
            <Button variant="secondary" title="Previous" icon="arrow-back" disabled={number === 1} onPress={() => turnTo(number - 1)} />
          </View>
          <View style={styles.share}>
            <Button title="Next" icon="arrow-forward" disabled={number === 100} onPress={() => turnTo(number + 1)} />
          </View>
        </View>
      }
    >
      <Arrives key={number} style={styles.panel}>
        {baskets > 0 && <View style={styles.tiles}>{tiles.slice(0, baskets)}</View>}
        {tiles.length > baskets && <View style={styles.tiles}>{tiles.slice(baskets)}</View>}
        {!beside && soFar}
      </Arrives>
    </ActivityScreen>
  );
}

const styles = StyleSheet.create({
  task: { alignItems: 'center', gap: 4 },
  panel: { borderRadius: 32, borderWidth: 5, borderColor: C.paper, padding: 14, gap: 10, backgroundColor: C.yellow, boxShadow: '0 6px 0 rgba(46, 42, 59, 0.09)' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  buttons: { flexDirection: 'row', gap: 10, width: '100%', maxWidth: 668, alignSelf: 'center' },
  share: { flex: 1 },
});
