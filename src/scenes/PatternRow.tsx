/*
 * Shows a pattern as one row of things on a string, shrunk until the whole sequence fits the
 * measured width. Things arrive one after another, 160 ms apart if the delay is in milliseconds,
 * and they answer to touch only when the row is interactive.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Arrives } from '../ui/lesson/Arrives';
import { Gap } from './Gap';
import { LearningObject } from './LearningObject';
import { SoundObject } from './SoundObject';

interface PatternRowProps {
  /**
   * An entry of '?' stands for the open place and is drawn as a gap.
   */
  sequence: readonly string[];
  size: number;
  interactive: boolean;
}

const gap = 6;

/** Things on a string. All of them stay in one row: a line that breaks would break the pattern. */
export function PatternRow({ sequence, size, interactive }: PatternRowProps) {
  const [room, setRoom] = useState(296);
  // Eight things in a room of 296 get floor(292 / 8) - 6 = 30 each. A gap is drawn 4 larger than
  // the things, which still fits within the 6 taken off here.
  const place = Math.floor((room - 4) / sequence.length) - gap;
  const fitting = Math.min(size, place);
  return (
    <View style={styles.row} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <View style={styles.string} />
      {sequence.map((object, index) => (
        <Arrives key={index} after={index * 160}>
          {object === '?' ? (
            <Gap size={fitting + 4} />
          ) : interactive ? (
            <SoundObject object={object} size={fitting} width={Math.min(48, place)} />
          ) : (
            <LearningObject object={object} size={fitting} />
          )}
        </Arrives>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap },
  string: { position: 'absolute', left: 4, right: 4, top: '50%', height: 4, marginTop: -2, borderRadius: 2, backgroundColor: '#D9B98C' },
});
