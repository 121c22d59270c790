/*
 * Lets a child move things between two boxes, by a press or by carrying them, up to a limit. The
 * layout comes from a plan worked out from the measured width, and its boxes and spots share the
 * coordinates of the board. The one list of moved indexes decides where each thing stands, which
 * presses are open and when the board is done. Touch handlers around each button remember where a
 * finger landed and, when it lifts, work out whether the thing was carried into the other box.
 * Both ways end in the same toggle.
 */
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import { AppText } from '../ui/AppText';
import { InSight } from '../ui/InSight';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Pressable } from '../ui/Pressable';
import { C, F } from '../ui/theme';
import { Beckons } from './Beckons';
import { Instruction } from './Instruction';
import { LearningObject } from './LearningObject';
import { useLearningLanguage, useLearningSizes } from './LearningVisual';
import { movePlantingSeed } from './movePlantingSeed';
import { movingPlan, titleHeight } from './movingPlan';
import { HINDI_OBJECT_NAMES } from './objectNames';
import { Travels, type Place } from './Travels';

interface MovingBoardProps {
  /**
   * The value 'seed' also changes the scene: a basket and soil with holes and mounds replace the
   * plain boxes.
   */
  object?: string;
  initial?: number;
  /** How many may go. */
  planted?: number;
  from?: string;
  to?: string;
}

/** A browser would take a thing that is carried for a page that scrolls, or for the way back. */
const neverScrolls = Platform.select({ web: { touchAction: 'none' } as ViewStyle });

/** A row of answers, which often stands below the things. */
const answers = 80;

/** Who or what gets the things, for those who can't read it. */
const receivers: ReadonlyMap<string, string> = new Map([
  ['stone', 'rabbit'],
  ['flower', 'basket'],
]);

const words = {
  en: {
    instruction: (count: number) => `Move ${count} ${count === 1 ? 'object' : 'objects'}, one at a time.`,
    reset: 'Reset',
    resetLabel: 'Start the picture again',
    thing: (object: string, number: number, gone: boolean) => `${gone ? 'Return' : 'Move'} ${object} ${number}`,
  },
  hi: {
    instruction: (count: number) => `${count} चीज़ें एक-एक करके रखो।`,
    reset: 'फिर से',
    resetLabel: 'फिर से शुरू करो',
    thing: (object: string, number: number, gone: boolean) => `${number} ${HINDI_OBJECT_NAMES.get(object) ?? 'चीज़'} ${gone ? 'वापस' : 'यहाँ'} रखो`,
  },
};

/** Things that go over one by one, and come back when they are touched again. */
export function MovingBoard({ object = 'seed', initial = 5, planted = 1, from = 'Basket', to = 'Soil' }: MovingBoardProps) {
  const sizes = useLearningSizes();
  const language = useLearningLanguage();
  const text = words[language];
  const { flat } = useLessonRoom();
  const sounds = useObjectSound();
  // A first guess until the board is laid out; the measured width then replaces it and the plan is
  // made again.
  const [room, setRoom] = useState(296);
  // The position in this list is the place in the goal: with [3, 0], thing 3 stands on the first
  // goal spot and thing 0 on the second. An index may therefore appear only once.
  const [moved, setMoved] = useState<readonly number[]>([]);

  const seeds = object === 'seed';
  const receiver = receivers.get(object);
  // The two titles given as props are used in English only; Hindi chooses its own pair by whether
  // the things are seeds.
  const titles = language === 'hi' ? (seeds ? ['टोकरी', 'मिट्टी'] : ['यहाँ से शुरू करो', 'यहाँ रखो']) : [from, to];
  // Capped at 48 even where the class asks for more: a count size of 64 gives 48 and a cell of 56.
  // Outside of an activity there are no sizes, and 44 gives a cell of 52.
  const size = Math.min(48, sizes?.count ?? 44);
  const cell = size + 8;
  // No more can go than there are: with 3 things and 5 allowed the limit is 3, and the board
  // counts as done at 3.
  const limit = Math.min(initial, planted);
  const { start, goal, height } = movingPlan({ room, cell, initial, limit, beside: flat });
  const boxOf = ({ x, y, width, height: high }: typeof start) => ({ left: x, top: y, width, height: high });
  const touch = (index: number) => {
    sounds.play(object);
    // Works on the latest list instead of the one from this render, so two quick touches don't
    // overwrite each other.
    setMoved((before) => movePlantingSeed(before, index, initial, planted));
  };
  /** Where a finger landed on each thing. */
  const landed = useRef(new Map<number, Place>());
  // Kept for each thing, so two fingers on two things don't mix up their starts. A ref is enough,
  // as nothing on the screen depends on it.
  const land = ({ nativeEvent }: GestureResponderEvent, index: number) => {
    const { pageX, pageY } = nativeEvent.changedTouches[0]!;
    landed.current.set(index, { x: pageX, y: pageY });
  };
  /** Small fingers carry a thing over rather than touch it; one that lifts near it has only touched it. */
  const carry = ({ nativeEvent }: GestureResponderEvent, index: number) => {
    const { pageX, pageY } = nativeEvent.changedTouches[0]!;
    const began = landed.current.get(index);
    // Without a known start there is no distance to measure, so the lift is ignored.
    if (!began) return;
    const across = pageX - began.x;
    const down = pageY - began.y;
    const place = moved.indexOf(index);
    // The handlers sit on a view around the button, so its disabled state doesn't stop them, and
    // the limit has to be checked here again. Things that are already over may still be carried
    // back.
    if (place < 0 && moved.length >= limit) return;
    // The direction follows from where the thing is now: from its start spot to the goal, or from
    // its goal spot back to the start box.
    const [spot, aim] = place < 0 ? [start.spots[index]!, goal] : [goal.spots[place]!, start];
    // The middle of the thing after the carry, measured from the corner of the target box. Only
    // the finger's movement counts, so the board's position on the page isn't needed. With a spot
    // at 10, a cell of 56, 150 across and a box at 160, x is 10 + 28 + 150 - 160 = 28.
    const x = spot.x + cell / 2 + across - aim.x;
    const y = spot.y + cell / 2 + down - aim.y;
    // With a cell of 56 the finger must go more than 68. Shorter ways are left to the button's
    // press; toggling here as well would undo it.
    if (Math.hypot(across, down) > cell + 12 && x > 0 && x < aim.width && y > 0 && y < aim.height) touch(index);
  };
  return (
    <>
      <View style={styles.top}>
        <Instruction>{text.instruction(planted)}</Instruction>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text.resetLabel}
          disabled={moved.length === 0}
          onPress={() => setMoved([])}
          style={[styles.reset, moved.length === 0 && styles.dim]}
        >
          <AppText style={styles.resetText}>{text.reset}</AppText>
        </Pressable>
      </View>
      <InSight when={moved.length === limit} below={answers}>
        <View style={{ height }} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
          <View style={[styles.box, seeds ? styles.basket : styles.start, boxOf(start)]}>
            <AppText style={styles.title}>{titles[0]}</AppText>
          </View>
          <View style={[styles.box, seeds ? styles.soil : styles.goal, boxOf(goal)]}>
            {receiver && (
              <View aria-hidden>
                <LearningObject object={receiver} size={titleHeight - 4} />
              </View>
            )}
            <AppText style={[styles.title, seeds && styles.light]}>{titles[1]}</AppText>
          </View>
          {moved.map((index) => {
            // The spot of a moved thing stays reserved and gets a dashed outline, so the others
            // don't close up and it has a place to return to.
            const { x, y } = start.spots[index]!;
            return <View key={index} style={[styles.empty, { left: x + 5, top: y + 5, width: cell - 10, height: cell - 10 }]} />;
          })}
          {seeds && goal.spots.map(({ x, y }) => <View key={`${x} ${y}`} style={[styles.hole, { left: x + 4, top: y + cell * 0.5, width: cell - 8, height: cell * 0.36 }]} />)}
          {start.spots.map((spot, index) => {
            // Each thing keeps its key and parent on both sides, so only its target changes and
            // the same element can travel there.
            const place = moved.indexOf(index);
            const gone = place >= 0;
            return (
              <Travels key={index} to={gone ? goal.spots[place]! : spot} room={room} style={gone && styles.above}>
                <View style={neverScrolls} onTouchStart={(event) => land(event, index)} onTouchEnd={(event) => carry(event, index)}>
                  <Beckons on={index === 0 && moved.length === 0}>
                    <LivelyButton
                      aria-label={text.thing(object, index + 1, gone)}
                      disabled={!gone && moved.length >= limit}
                      onPress={() => touch(index)}
                      style={[styles.thing, { width: cell, height: cell }]}
                    >
                      <View aria-hidden>
                        <LearningObject object={object} size={size} />
                      </View>
                    </LivelyButton>
                  </Beckons>
                </View>
              </Travels>
            );
          })}
          {seeds && goal.spots.map(({ x, y }) => <View key={`${x} ${y}`} style={[styles.mound, { left: x + 2, top: y + cell * 0.7, width: cell - 4, height: cell * 0.22 }]} />)}
        </View>
      </InSight>
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  reset: { minWidth: 52, minHeight: 44, paddingHorizontal: 12, borderRadius: 22, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  resetText: { fontFamily: F.strong, fontSize: 14, color: C.accent },
  dim: { opacity: 0.45 },
  box: { position: 'absolute', flexDirection: 'row', justifyContent: 'center', gap: 6, borderRadius: 20 },
  basket: { backgroundColor: '#EBC795', borderWidth: 3, borderColor: '#CF9961' },
  start: { backgroundColor: '#FFFFFFA6' },
  soil: { backgroundColor: '#7A5236', borderTopWidth: 5, borderColor: '#7DB85C' },
  goal: { backgroundColor: '#DDF1D9', borderWidth: 2.5, borderStyle: 'dashed', borderColor: '#7DB37A' },
  title: { fontFamily: F.strong, fontSize: 15, lineHeight: 22, marginTop: 4, textAlign: 'center' },
  light: { color: '#FFF6E8' },
  empty: { position: 'absolute', borderWidth: 2, borderStyle: 'dashed', borderRadius: 14, borderColor: '#A9845C', opacity: 0.6 },
  thing: { alignItems: 'center', justifyContent: 'center' },
  above: { zIndex: 1 },
  hole: { position: 'absolute', borderRadius: 40, backgroundColor: '#54361F' },
  mound: { position: 'absolute', zIndex: 2, pointerEvents: 'none', borderRadius: 20, backgroundColor: '#93653F' },
});
