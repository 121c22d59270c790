/*
 * A button that opens the profile menu, drawn as a pill with a child's face and a word, or as a
 * circle with the face alone.
 */
import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { F } from '../ui/theme';
import { KidProfileIcon } from './KidProfileIcon';

/** The round one is for headers that have no room for its name. */
export function ProfileMenuButton({ round = false }: { round?: boolean }) {
  const router = useRouter();
  // The accessibility label is set for both shapes, so the round one still has a name for a screen
  // reader.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Open profile menu"
      onPress={() => router.push('/menu')}
      style={({ pressed }) => [styles.pill, round && styles.round, pressed && styles.pressed]}
    >
      <KidProfileIcon />
      {!round && <AppText style={styles.text}>Profile</AppText>}
    </Pressable>
  );
}

/**
 * `round` comes after `pill` in the style list and must clear its paddings: 5 on the left and 14
 * on the right would push the face off centre. A width of 48 with the pill's height of 48 and
 * radius of 24 makes the circle.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingLeft: 5,
    paddingRight: 14,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: '#CBDCD3',
    backgroundColor: '#EFF6EE',
  },
  round: { width: 48, justifyContent: 'center', paddingLeft: 0, paddingRight: 0 },
  pressed: { opacity: 0.8 },
  text: { fontFamily: F.strong, fontSize: 13, color: '#385D59' },
});
