/*
 * Shows the studio's title, a close button and the latest news. Error and notice come from the
 * studio's state as words still to be translated, and are independent: with both set, both are
 * shown. Nothing here clears them; they vanish when the state no longer holds them.
 */
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { IconButton } from '../../ui/IconButton';
import { Notice } from '../../ui/Notice';
import { F } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { studioWords as say, type Words } from './studioWords';

/** Stays in view: what happened is told here, however far down the button was. */
export function StudioTop({ error, notice }: { error: Words | null; notice: Words | null }) {
  const { t } = useAppLanguage();
  const close = useClose('/parent');
  // The notice is a polite live region, so that on the web a screen reader speaks it without
  // interrupting what it is reading.
  return (
    <>
      <View style={styles.row}>
        <AppText accessibilityRole="header" style={styles.title}>
          {t(...say.title)}
        </AppText>
        <IconButton name="close" label={t(...say.close)} onPress={close} />
      </View>
      {error && (
        <Notice tone="error">
          <AppText style={styles.news}>{t(...error)}</AppText>
        </Notice>
      )}
      {notice && (
        <Notice>
          <AppText aria-live="polite" style={styles.news}>
            {t(...notice)}
          </AppText>
        </Notice>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontFamily: F.display, fontSize: 24, lineHeight: 31, letterSpacing: -0.6 },
  news: { fontSize: 14, lineHeight: 20 },
});
