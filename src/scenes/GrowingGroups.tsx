/*
 * Shows each group as a row that begins with its count, followed by things that play a sound when
 * pressed, and ends with a dashed box for the unknown next step. The measured width is kept as
 * state, and one size for all things is worked out from it, so the longest row decides for every
 * row.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import type { ObjectGroup } from '../content/learningScene';
import { AppText } from '../ui/AppText';
import { Arrives } from '../ui/lesson/Arrives';
import { LivelyButton } from '../ui/lesson/LivelyButton';
import { C, F } from '../ui/theme';
import { LearningObject } from './LearningObject';
import { useLearningLanguage } from './LearningVisual';

/** Rows that grow step by step. The next one is still to be found. */
export function GrowingGroups({ groups }: { groups: readonly ObjectGroup[] }) {
  const hindi = useLearningLanguage() === 'hi';
  const sounds = useObjectSound();
  // A first guess until onLayout has measured the rows. With 296 and a longest row of 15, a thing
  // gets floor(258 / 15) = 17; with up to 11 things it keeps the full 22. The 1 inside Math.max
  // gives an empty list a usable maximum.
  const [room, setRoom] = useState(296);
  // A row that breaks would look like two steps.
  const size = Math.min(22, Math.floor((room - 38) / Math.max(1, ...groups.map(({ count }) => count))));
  // Rows start 260 apart: three groups come after 0, 260 and 520, and the box with the question
  // mark after 780.
  return (
    <View style={styles.rows} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      {groups.map(({ object, count }, group) => (
        <Arrives key={group} after={group * 260} style={[styles.row, group % 2 === 1 && styles.other]}>
          <AppText translate={false} style={styles.count}>
            {count}
          </AppText>
          {Array.from({ length: count }, (_, place) => (
            <LivelyButton
              key={place}
              answers="hop"
              aria-label={hindi ? `समूह ${group + 1}, चीज़ ${place + 1}` : `Group ${group + 1}, object ${place + 1}`}
              onPress={() => void sounds.play(object)}
              style={[styles.thing, { width: size }]}
            >
              <View aria-hidden>
                <LearningObject object={object} size={size} />
              </View>
            </LivelyButton>
          ))}
        </Arrives>
      ))}
      <Arrives after={groups.length * 260} style={styles.next}>
        <AppText translate={false} style={styles.question}>
          ?
        </AppText>
      </Arrives>
    </View>
  );
}

/**
 * The count's width of 28 and the row's padding of 4 on each side take 36 of the 38 that the size
 * calculation sets aside. Widening either can make a full row break.
 */
const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 4, borderRadius: 12, backgroundColor: '#FFFFFFB3' },
  other: { backgroundColor: '#E8F3FBCC' },
  count: { width: 28, fontFamily: F.display, fontSize: 18, lineHeight: 32, textAlign: 'center' },
  thing: { height: 32, alignItems: 'center', justifyContent: 'center' },
  next: { height: 38, alignItems: 'center', justifyContent: 'center', borderWidth: 2.5, borderStyle: 'dashed', borderRadius: 12, borderColor: C.accent, backgroundColor: C.paper },
  question: { fontFamily: F.display, fontSize: 24, lineHeight: 30, color: C.accent },
});
