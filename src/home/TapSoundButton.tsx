/*
 * A round button that switches the tap sounds on or off through the shared tap feedback hook. It
 * keeps no state of its own: icon, label and selected state all follow `muted`. The label names
 * what a press will do, while the selected state means sounds are on.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../ui/Icon';
import { Pressable } from '../ui/Pressable';
import { useTapFeedback } from '../ui/TapFeedback';

export function TapSoundButton() {
  const { muted, toggle } = useTapFeedback();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={muted ? 'Turn object sounds on' : 'Mute object sounds'}
      accessibilityState={{ selected: !muted }}
      aria-pressed={!muted}
      onPress={toggle}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={muted ? 'volume-mute-outline' : 'volume-low-outline'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 46,
    height: 46,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: '#DFDEE4',
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
});
