/*
 * Plays a short scene, birds that join others or a friend that eats fruit, with a button to see it
 * again. The outer component picks the scene by the event's kind and gives it a run string made of
 * the event, the replay key and the number of presses. Each scene passes that string to useReplay
 * and draws from the animated value it gets back. To a screen reader a scene is one picture with a
 * full sentence as its label.
 */
import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { LearningEvent } from '../content/weekly/activity';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { s } from '../ui/theme';
import { ActivityFriend } from './ActivityFriend';
import { ArrivingBird, flockMs } from './ArrivingBird';
import { PictureText } from './PictureText';
import { useReplay } from './useReplay';

/** A friend eats the fruit that it was given. */
interface Feeding {
  kind: 'feeding';
  /**
   * Whatever isn't 'bird' is drawn and named as a rabbit.
   */
  guest: string;
  quantity: number;
  /**
   * 'banana' shows bananas, and any other value apples.
   */
  object: string;
}

interface LearningEventPictureProps {
  event: LearningEvent | Feeding;
  /** Every new value plays the picture again. */
  replayKey?: string | number;
  /**
   * 'hi' gives Hindi; any other value, or none, gives English.
   */
  language?: string;
  compact?: boolean;
}

/**
 * The places from 0 up to count: 3 gives [0, 1, 2], and 0 an empty list.
 */
const numbers = (count: number) => Array.from({ length: count }, (_, place) => place);

interface EventProps<Event> {
  event: Event;
  /** New for each time that it plays. */
  run: string;
  hindi: boolean;
  compact: boolean;
}

/**
 * The birds that were here first are plain pictured text and don't move. Those that arrive are
 * drawn one by one, all from the same animated value, whose duration depends on their number.
 */
function BirdsArrive({ event: { initial, arriving }, run, hindi }: EventProps<LearningEvent>) {
  const way = useReplay(run, flockMs(arriving));
  const label = hindi ? `${initial} चिड़ियाँ पहले हैं। फिर ${arriving} और चिड़ियाँ आती हैं।` : `${initial} birds are here first. Then ${arriving} more arrive.`;
  return (
    <>
      <AppText style={[s.small, styles.line]}>{hindi ? 'पहले की चिड़ियाँ · फिर और चिड़ियाँ आती हैं' : 'The first birds · then more birds arrive'}</AppText>
      <View accessible role="img" aria-label={label} style={styles.flocks}>
        <PictureText text={'🐦'.repeat(initial)} illustrated pictureSize={43} style={styles.flock} />
        <View style={styles.flock}>
          {numbers(arriving).map((place) => (
            <ArrivingBird key={place} size={43} way={way} place={place} birds={arriving} />
          ))}
        </View>
      </View>
    </>
  );
}

function FriendEats({ event: { guest, quantity, object }, run, hindi, compact }: EventProps<Feeding>) {
  const eaten = useReplay(run, 2400, Easing.inOut(Easing.cubic));
  const bird = guest === 'bird';
  const label = hindi
    ? `दोस्त खुशी से दिए गए ${quantity} फल खा रहा है।`
    : `${bird ? 'Bird' : 'Rabbit'} happily eats your gift: ${quantity} ${quantity === 1 ? 'piece' : 'pieces'} of fruit.`;
  // All pieces shrink together to 65 percent; only their fading is spread out.
  const scale = eaten.interpolate({ inputRange: [0, 1], outputRange: [1, 0.65] });
  return (
    <>
      <View accessible role="img" aria-label={label} style={[styles.meal, compact && styles.smallMeal]}>
        <ActivityFriend key={run} kind={bird ? 'bird' : 'rabbit'} mood="celebrating" size={compact ? 64 : 118} />
        <View style={styles.fruit}>
          {numbers(quantity).map((place) => {
            // Each piece stays full until its own moment and then fades to 0.22: the first from
            // 0.15, the fourth from 0.15 + 0.18 = 0.33. The cap of 0.9 holds from the fourteenth
            // piece on. Without it the sixteenth would get 1.05, beyond the end at 1, and an input
            // range must not run backwards.
            const opacity = eaten.interpolate({ inputRange: [0, Math.min(0.9, 0.15 + 0.06 * place), 1], outputRange: [1, 1, 0.22] });
            return (
              <Animated.View key={place} style={{ opacity, transform: [{ scale }] }}>
                <PictureText text={object === 'banana' ? '🍌' : '🍎'} illustrated pictureSize={34} />
              </Animated.View>
            );
          })}
        </View>
      </View>
      {!compact && <AppText style={[s.small, styles.line]}>{hindi ? 'मम्म! मदद के लिए धन्यवाद!' : 'Mmm! Thank you for helping!'}</AppText>}
    </>
  );
}

/** Something small that happens, and can be seen again. */
export function LearningEventPicture({ event, replayKey, language, compact = false }: LearningEventPictureProps) {
  const [replays, setReplays] = useState(0);
  const hindi = language === 'hi';
  // The event goes in as text, so that an equal event in a new object keeps the same run. Another
  // quantity, another replayKey or a press of the button gives a new one.
  const common = { run: JSON.stringify([event, replayKey, replays]), hindi, compact };
  // The check of kind narrows the event's type, so each scene gets only the fields it knows.
  const picture: ReactNode = event.kind === 'birds-arrive' ? <BirdsArrive event={event} {...common} /> : <FriendEats event={event} {...common} />;
  return (
    <View style={[styles.card, compact && styles.compact, compact && event.kind === 'feeding' && styles.beside]}>
      {picture}
      <Button variant="ghost" title={hindi ? 'फिर से देखो' : 'Watch again'} onPress={() => setReplays((before) => before + 1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 12, borderRadius: 20, overflow: 'hidden', backgroundColor: '#F4FAFD' },
  compact: { padding: 6, gap: 6 },
  beside: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: { textAlign: 'center' },
  flocks: { minHeight: 102, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  flock: { flexDirection: 'row', flexWrap: 'wrap', gap: 3, flexShrink: 1 },
  meal: { minHeight: 112, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  smallMeal: { minHeight: 64, gap: 4 },
  fruit: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, flexShrink: 1 },
});
