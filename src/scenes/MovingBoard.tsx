import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObjectSound } from '../audio/useObjectSound';
import { AppText } from '../ui/AppText';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { Pressable } from '../ui/Pressable';
import { C, F } from '../ui/theme';
import { Instruction } from './Instruction';
import { LearningObject } from './LearningObject';
import { useLearningSizes } from './LearningVisual';
import { movePlantingSeed } from './movePlantingSeed';
import { HINDI_OBJECT_NAMES } from './objectNames';
import { Travels } from './Travels';

interface MovingBoardProps {
  object?: string;
  initial?: number;
  /** How many may go. */
  planted?: number;
  from?: string;
  to?: string;
}

const title = 30;
const between = 10;

/** Things that go over one by one, and come back when they are touched again. */
export function MovingBoard({ object = 'seed', initial = 5, planted = 1, from = 'Basket', to = 'Soil' }: MovingBoardProps) {
  const sizes = useLearningSizes();
  const hindi = sizes?.language === 'hi';
  const sounds = useObjectSound();
  const [room, setRoom] = useState(296);
  const [moved, setMoved] = useState<readonly number[]>([]);

  const { grow } = useLessonRoom();
  const size = Math.min(48 * grow, sizes?.count ?? 44);
  const cell = size + 8;
  const seeds = object === 'seed';
  const columns = Math.max(1, Math.floor((room - 8) / cell));
  // As many in every row, so that the picture has no lonely last one.
  const inRow = Math.ceil(initial / Math.ceil(initial / columns));
  const rows = (count: number) => Math.max(1, Math.ceil(count / inRow));
  const sourceHeight = title + rows(initial) * cell + 4;
  const goal = sourceHeight + between;
  const goalHeight = title + rows(Math.min(initial, planted)) * cell + 4;
  const spot = (place: number, top: number, count: number) => {
    const row = Math.floor(place / inRow);
    const long = Math.min(inRow, count - row * inRow);
    return { x: (room - long * cell) / 2 + (place % inRow) * cell, y: top + title + row * cell };
  };

  const name = HINDI_OBJECT_NAMES.get(object) ?? 'चीज़';
  const labelOf = (index: number, gone: boolean) =>
    hindi ? `${index + 1} ${name} ${gone ? 'वापस' : 'यहाँ'} रखो` : `${gone ? 'Return' : 'Move'} ${object} ${index + 1}`;
  const titles = hindi ? (seeds ? ['टोकरी', 'मिट्टी'] : ['यहाँ से शुरू करो', 'यहाँ रखो']) : [from, to];
  const touch = (index: number) => {
    sounds.play(object);
    setMoved((before) => movePlantingSeed(before, index, initial, planted));
  };
  const all = Array.from({ length: initial }, (_, index) => index);
  return (
    <>
      <View style={styles.top}>
        <Instruction>
          {hindi ? `${planted} चीज़ें एक-एक करके रखो।` : `Move ${planted} ${planted === 1 ? 'object' : 'objects'}, one at a time.`}
        </Instruction>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={hindi ? 'फिर से शुरू करो' : 'Start the picture again'}
          disabled={moved.length === 0}
          onPress={() => setMoved([])}
          style={[styles.reset, moved.length === 0 && styles.dim]}
        >
          <AppText style={styles.resetText}>{hindi ? 'फिर से' : 'Reset'}</AppText>
        </Pressable>
      </View>
      <View style={{ height: goal + goalHeight }} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
        <View style={[styles.box, seeds ? styles.basket : styles.start, { top: 0, height: sourceHeight }]}>
          <AppText style={styles.title}>{titles[0]}</AppText>
        </View>
        <View style={[styles.box, seeds ? styles.soil : styles.goal, { top: goal, height: goalHeight }]}>
          <AppText style={[styles.title, seeds && styles.light]}>{titles[1]}</AppText>
        </View>
        {moved.map((index) => {
          const { x, y } = spot(index, 0, initial);
          return <View key={index} style={[styles.empty, { left: x + 5, top: y + 5, width: cell - 10, height: cell - 10 }]} />;
        })}
        {all.map((index) => {
          const place = moved.indexOf(index);
          const gone = place >= 0;
          return (
            <Travels key={index} to={gone ? spot(place, goal, Math.min(initial, planted)) : spot(index, 0, initial)} room={room}>
              <LivelyButton
                aria-label={labelOf(index, gone)}
                disabled={!gone && moved.length >= Math.min(initial, planted)}
                onPress={() => touch(index)}
                style={[styles.thing, { width: cell, height: cell }]}
              >
                <View aria-hidden>
                  <LearningObject object={object} size={size} />
                </View>
                {gone && seeds && <View style={styles.mound} />}
              </LivelyButton>
            </Travels>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  reset: { minWidth: 52, minHeight: 44, paddingHorizontal: 12, borderRadius: 22, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  resetText: { fontFamily: F.strong, fontSize: 14, color: C.accent },
  dim: { opacity: 0.45 },
  box: { position: 'absolute', left: 0, right: 0, borderRadius: 20 },
  basket: { backgroundColor: '#EBC795', borderWidth: 3, borderColor: '#CF9961' },
  start: { backgroundColor: '#FFFFFFA6' },
  soil: { backgroundColor: '#8F5F40', borderTopWidth: 5, borderColor: '#7DB85C' },
  goal: { backgroundColor: '#DDF1D9', borderWidth: 2.5, borderStyle: 'dashed', borderColor: '#7DB37A' },
  title: { fontFamily: F.strong, fontSize: 15, lineHeight: 22, marginTop: 4, textAlign: 'center' },
  light: { color: '#FFF6E8' },
  empty: { position: 'absolute', borderWidth: 2, borderStyle: 'dashed', borderRadius: 14, borderColor: '#A9845C', opacity: 0.6 },
  thing: { alignItems: 'center', justifyContent: 'center' },
  mound: { position: 'absolute', left: 3, right: 3, bottom: 2, height: '36%', borderTopLeftRadius: 30, borderTopRightRadius: 30, backgroundColor: '#7A4F35' },
});
