/*
 * Shows a back button and a one-line title above a counting scene. The title comes ready in the
 * scene's own language, so its translation is switched off, while the back label still goes
 * through t of the app language.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { IconButton } from '../../ui/IconButton';
import { LargeText } from '../../ui/lesson/LargeText';

interface CountingHeaderProps {
  title: string;
  back: string;
  onBack: () => void;
}

export function CountingHeader({ title, back, onBack }: CountingHeaderProps) {
  const { t } = useAppLanguage();
  return (
    <View style={styles.header}>
      <IconButton name="arrow-back" label={t(back)} onPress={onBack} />
      <LargeText size={21} translate={false} accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </LargeText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, textAlign: 'left' },
});
