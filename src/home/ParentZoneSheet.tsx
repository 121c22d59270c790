/*
 * Presents the parents' web page in a sliding sheet with a title and a close button, and swaps it
 * for a retry message when loading fails. The page reports through two paths: a load failure, and
 * each address it asks to open, which is sorted into shown, failed or outside. Retrying is the
 * owner's work, as it must supply a new source.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { openLink } from '../platform/links';
import { PageView, type PageSource } from '../platform/PageView';
import { AppText } from '../ui/AppText';
import { IconButton } from '../ui/IconButton';
import { Pressable } from '../ui/Pressable';
import { Sheet } from '../ui/Sheet';
import { C, F, s } from '../ui/theme';
import { parentZoneVisit } from './parentZonePage';

interface ParentZoneSheetProps {
  source: PageSource;
  onRetry: () => void;
  onClose: () => void;
}

/** The parents' page speaks English, and so does the sheet around it. */
export function ParentZoneSheet({ source, onRetry, onClose }: ParentZoneSheetProps) {
  // Holds the record that failed, not a flag. The message shows only while that very object is the
  // current source, so a retry with a new record brings the page back without any reset, and a
  // late `failed` for it is judged anew.
  const [failed, setFailed] = useState<PageSource | null>(null);

  // Answers whether the page view may follow the address, which is true for 'show' alone. A
  // 'failed' address switches to the retry message, and an 'outside' one is handed to openLink.
  const mayOpen = (address: string) => {
    const visit = parentZoneVisit(address);
    if (visit === 'failed') setFailed(source);
    // A link that cannot be opened is ignored, and the page stays as it was.
    if (visit === 'outside') void openLink(address).catch(() => undefined);
    return visit === 'show';
  };

  return (
    <Sheet visible animationType="slide" onRequestClose={onClose}>
      <SafeAreaView style={styles.sheet}>
        <View style={styles.header}>
          <AppText translate={false} accessibilityRole="header" style={styles.title}>
            Parent Zone
          </AppText>
          <IconButton name="close" label="Close Parent Zone" onPress={onClose} />
        </View>
        {failed === source ? (
          <View style={styles.failure}>
            <AppText translate={false} style={s.body}>
              Parent Zone couldn’t load.
            </AppText>
            <Pressable accessibilityRole="button" onPress={onRetry} style={[s.button, styles.retry]}>
              <AppText translate={false} style={[s.buttonText, styles.retryText]}>
                Try again
              </AppText>
            </Pressable>
          </View>
        ) : (
          <PageView source={source} background={C.paper} label="Parent Zone" scrolls sound="never" mayOpen={mayOpen} onFail={() => setFailed(source)} />
        )}
      </SafeAreaView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: C.paper },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 18,
    borderBottomWidth: 1,
    borderBottomColor: C.line,
  },
  title: { fontFamily: F.display, fontSize: 23, lineHeight: 31 },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 24 },
  retry: { backgroundColor: C.accent, paddingHorizontal: 28 },
  retryText: { color: C.paper },
});
