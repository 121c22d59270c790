/*
 * A pair of tabs that switches between reading and writing. The owner holds the choice: `writing`
 * decides which tab is marked, and a press only reports the wanted mode through `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { C } from '../../ui/theme';

interface ModeTabsProps {
  writing: boolean;
  onChange: (writing: boolean) => void;
}

/**
 * `writes` is what a tab reports and what is compared with `writing`. One entry has false and the
 * other true, so exactly one tab is selected.
 */
const modes = [
  { title: 'Read', icon: 'book-outline', writes: false },
  { title: 'Write', icon: 'pencil', writes: true },
] as const;

export const ModeTabs = ({ writing, onChange }: ModeTabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {modes.map(({ title, icon, writes }) => {
      // While writing, Read compares false with true and is free to press, which reports false.
      // The selected tab ignores its press, so `onChange` is called only for a real change.
      const selected = writes === writing;
      const color = selected ? C.paper : C.ink;
      return (
        <Pressable
          key={title}
          accessibilityRole="tab"
          accessibilityLabel={title}
          aria-selected={selected}
          onPress={() => !selected && onChange(writes)}
          style={({ pressed }) => [styles.tab, selected && styles.selected, pressed && styles.pressed]}
        >
          <Icon name={icon} size={20} color={color} />
          <AppText maxFontSizeMultiplier={1.3} style={[styles.title, { color }]}>
            {title}
          </AppText>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', borderRadius: 30, padding: 4, backgroundColor: C.paper },
  tab: { flex: 1, minHeight: 50, borderRadius: 26, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  selected: { backgroundColor: C.accent },
  pressed: { opacity: 0.8 },
  title: { fontSize: 16, fontWeight: '700' },
});
