import { AppText } from './AppText';
import { Pressable } from './Pressable';
import { C, s } from './theme';

interface ChipProps {
  label: string;
  selected?: boolean;
  onPress?: () => void;
}

export function Chip({ label, selected = false, onPress }: ChipProps) {
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={selected}
      onPress={onPress}
      style={[s.chip, { backgroundColor: selected ? C.accent : C.paper }]}
    >
      <AppText style={{ fontSize: 13, fontWeight: '700', color: selected ? C.paper : C.ink }}>{label}</AppText>
    </Pressable>
  );
}
