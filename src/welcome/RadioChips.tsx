/*
 * Shows a labelled group of chips of which at most one is chosen; the choice itself lives with the
 * parent and comes back through onChoose.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../ui/AppText';
import { Radio } from '../ui/Radio';
import { C, s } from '../ui/theme';

/**
 * One type runs through the options, the choice and the callback, so ages stay numbers and class
 * names stay class names.
 */
interface RadioChipsProps<Value> {
  label: string;
  options: readonly { value: Value; label: string }[];
  /**
   * Null means that nothing is chosen yet, and no chip is checked.
   */
  chosen: Value | null;
  disabled: boolean;
  onChoose: (value: Value) => void;
}

/**
 * Values are limited to strings and numbers because each also serves as a React key, so they must
 * differ within a group.
 */
export const RadioChips = <Value extends string | number>({ label, options, chosen, disabled, onChoose }: RadioChipsProps<Value>) => (
  <View style={styles.group}>
    <AppText style={s.label}>{label}</AppText>
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={s.wrap}>
      {options.map((option) => {
        // Compared strictly: the number 5 does not match the text "5".
        const checked = option.value === chosen;
        return (
          <Radio
            key={option.value}
            label={option.label}
            checked={checked}
            disabled={disabled}
            onPress={() => onChoose(option.value)}
            style={[s.chip, checked && styles.checked]}
          >
            <AppText style={[s.label, checked && styles.checkedText]}>{option.label}</AppText>
          </Radio>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  group: { gap: 8 },
  checked: { backgroundColor: C.accent, borderColor: C.accent },
  checkedText: { color: C.paper },
});
