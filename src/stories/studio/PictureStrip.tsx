import { useEffect, useRef, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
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

/** Many pictures to choose from in the height of one; a thumb pulls them past. */
export function PictureStrip<Key extends ChoiceKey>({ choices, chosen, picture, width, onChoose }: PictureStripProps<Key>) {
  const { t } = useAppLanguage();
  const list = useRef<FlatList<Key>>(null);
  const step = width + 2 * margin + gap;
  const index = choices.indexOf(chosen);
  useEffect(() => list.current?.scrollToOffset({ offset: Math.max(0, (index - 1) * step), animated: true }), [index, step]);
  return (
    <FlatList
      ref={list}
      horizontal
      data={choices}
      initialNumToRender={choices.length}
      keyboardShouldPersistTaps="handled"
      getItemLayout={(_, place) => ({ length: step, offset: step * place, index: place })}
      keyExtractor={(key) => key}
      style={styles.strip}
      contentContainerStyle={styles.row}
      renderItem={({ item: key }) => {
        const selected = key === chosen;
        const name = t(...choiceWords(key));
        return (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={name}
            aria-selected={selected}
            onPress={() => onChoose(key)}
            style={({ pressed }) => [styles.choice, { width: step - gap }, selected && styles.selected, pressed && styles.pressed]}
          >
            <View aria-hidden pointerEvents="none">
              {picture(key)}
            </View>
            <AppText style={[styles.name, selected && styles.selectedName]}>{name}</AppText>
          </Pressable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  // To the edges of its panel, so that more pictures can be seen to follow.
  strip: { marginHorizontal: -16, paddingHorizontal: 12 },
  row: { alignItems: 'flex-start' },
  choice: { alignItems: 'center', gap: 5, marginRight: gap, paddingVertical: margin, borderRadius: 18, borderWidth: 2, borderColor: 'transparent' },
  selected: { backgroundColor: C.paper, borderColor: C.accent },
  pressed: { opacity: 0.7 },
  name: { fontFamily: F.strong, fontSize: 12, lineHeight: 16, textAlign: 'center' },
  selectedName: { color: C.accent },
});
