import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { AppText } from '../ui/AppText';
import { Pressable } from '../ui/Pressable';
import { F } from '../ui/theme';
import { KidProfileIcon } from './KidProfileIcon';

export function ProfileMenuButton() {
  const router = useRouter();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Open profile menu"
      onPress={() => router.push('/menu')}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <KidProfileIcon />
      <AppText style={styles.text}>Profile</AppText>
    </Pressable>
  );
}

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
  pressed: { opacity: 0.8 },
  text: { fontFamily: F.strong, fontSize: 13, color: '#385D59' },
});
