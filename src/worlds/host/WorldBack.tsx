/*
 * Draws the back button that floats over a world's screen and passes each press to its caller,
 * which decides whether and how to leave.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';

export function WorldBack({ onPress }: { onPress: () => void }) {
  // The insets are added to the margin of 8, so a top inset of 47 puts the button at 55, clear of
  // the notch.
  const { top, left } = useSafeAreaInsets();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Back"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { top: top + 8, left: left + 8 }, pressed && styles.pressed]}
    >
      <Icon name="arrow-back" size={31} color="#4A3B5C" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 20,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FFFDF7F2',
    boxShadow: '0 3px 10px rgba(45, 32, 62, .18)',
  },
  pressed: { backgroundColor: '#FFE9C4', transform: [{ scale: 0.93 }] },
});
