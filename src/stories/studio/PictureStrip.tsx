import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Pressable } from '../../ui/Pressable';
import { C, F } from '../../ui/theme';
import { choiceWords, type ChoiceKey } from './studioWords';

interface PictureStripProps<Key extends ChoiceKey> {
  choices: readonly Key[];
  chosen: Key;
  picture: (key: Key) => ReactNode;
  /** Of one picture, in points. */
  width: number;
  onChoose: (key: Key) => void;
}

const gap = 4;
const margin = 6;
const before = 12;

/** Such that half a picture looks in at the end where more are to follow. */
function tileWidth(wanted: number, room: number, count: number) {
  const step = wanted + gap;
  if (room <= step || count * step <= room) return wanted;
  return room / (Math.round(room / step - 0.5) + 0.5) - gap;
}

/** Many pictures to choose from in the height of one; a thumb pulls them past. */
export function PictureStrip<Key extends ChoiceKey>({ choices, chosen, picture, width, onChoose }: PictureStripProps<Key>) {
  const { t } = useAppLanguage();
  const strip = useRef<ScrollView>(null);
  const [room, setRoom] = useState(0);
  const tile = tileWidth(width + 2 * margin, room - before, choices.length);
  // The chosen one is in view, with its neighbour before it.
  const start = Math.max(0, choices.indexOf(chosen) - 1) * (tile + gap);
  useEffect(() => strip.current?.scrollTo({ x: start, animated: true }), [start]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {choices.map((key) => {
        const selected = key === chosen;
        const name = t(...choiceWords(key));
        return (
          <Pressable
            key={key}
            accessibilityRole="button"
            accessibilityLabel={name}
            aria-selected={selected}
            onPress={() => onChoose(key)}
            style={({ pressed }) => [styles.choice, { width: tile }, selected && styles.selected, pressed && styles.pressed]}
          >
            <View aria-hidden pointerEvents="none">
              {picture(key)}
            </View>
            <AppText style={[styles.name, selected && styles.selectedName]}>{name}</AppText>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // To the edges of its panel, so that more pictures can be seen to follow.
  strip: { marginHorizontal: -16 },
  row: { alignItems: 'flex-start', gap, paddingHorizontal: before },
  choice: { alignItems: 'center', gap: 5, paddingVertical: margin, borderRadius: 18, borderWidth: 2, borderColor: 'transparent' },
  selected: { backgroundColor: C.paper, borderColor: C.accent },
  pressed: { opacity: 0.7 },
  name: { fontFamily: F.strong, fontSize: 12, lineHeight: 16, textAlign: 'center' },
  selectedName: { color: C.accent },
});
