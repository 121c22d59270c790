import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { LargeText } from '../../ui/lesson/LargeText';
import { LivelyButton } from '../../ui/lesson/LivelyButton';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { C } from '../../ui/theme';

/** As large as the room allows: four stand side by side, too. */
export function useTileSide(tiles: number) {
  const { low } = useLessonRoom();
  return low || tiles > 3 ? 62 : 76;
}

interface LetterTileProps extends Pick<ComponentProps<typeof LivelyButton>, 'verdict'> {
  letters: string;
  side: number;
  /** What a tap on it does. */
  label: string;
  /** It stands in the word already. */
  used?: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** A block with letters, to build words of. */
export function LetterTile({ letters, side, label, used = false, verdict, disabled, onPress }: LetterTileProps) {
  return (
    <LivelyButton
      answers="hop"
      verdict={verdict}
      accessibilityLabel={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, { minWidth: side, minHeight: side }, used && styles.used]}
    >
      <LargeText size={38} translate={false}>
        {letters}
      </LargeText>
    </LivelyButton>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    paddingHorizontal: 14,
    backgroundColor: C.paper,
    borderBottomWidth: 7,
    borderBottomColor: '#CDBFF1',
  },
  used: { opacity: 0.3 },
});
