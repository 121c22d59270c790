/*
 * A single wide button with a crayon, a short text and an arrow, which hands its press to onOpen.
 * It checks nothing itself: StoriesScreen shows it on the family shelf, and there only when
 * learning is open.
 */
import { StyleSheet, View } from 'react-native';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { F } from '../../ui/theme';
import { shelfWords } from './shelfWords';

/** The way to the table where a parent makes stories. */
export function StudioLink({ onOpen }: { onOpen: () => void }) {
  const { language } = useAppLanguage();
  // The same text is drawn and given as the button's label, so what is heard matches what is seen.
  const { make } = shelfWords[language];
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={make} onPress={onOpen} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
      <View style={styles.crayon}>
        <EmojiPicture emoji="🖍️" size={30} />
      </View>
      <AppText translate={false} style={styles.label}>
        {make}
      </AppText>
      <Icon name="chevron-forward" size={20} color="#7B3D2A" />
    </Pressable>
  );
}

/**
 * The label takes the free width, which pushes the arrow to the right edge and lets a long text
 * wrap before it.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, padding: 10, paddingRight: 14, borderRadius: 22, backgroundColor: '#FBE3D6' },
  pressed: { opacity: 0.86, transform: [{ scale: 0.985 }] },
  crayon: { width: 46, height: 46, borderRadius: 16, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFF8F2' },
  label: { flex: 1, fontFamily: F.display, fontSize: 17, lineHeight: 23, color: '#7B3D2A' },
});
