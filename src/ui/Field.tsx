/*
 * A labelled text input. The label is also its spoken name, though the caller's props come later
 * and can replace that; `style` is added to the theme's, not swapped for it.
 */
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { AppText } from './AppText';
import { TextInput } from './TextInput';
import { C, s } from './theme';

export function Field({ label, style, ...props }: TextInputProps & { label: string }) {
  return (
    <View style={styles.field}>
      <AppText style={s.label}>{label}</AppText>
      <TextInput accessibilityLabel={label} placeholderTextColor={C.muted} {...props} style={[s.input, style]} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 7 } });
