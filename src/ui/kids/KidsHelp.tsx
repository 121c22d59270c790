/*
 * Shows the help content it is given in a sheet, between a header and a button back to play. It
 * keeps no state: the sheet's close request, the header's arrow and the button call the same
 * onClose, and the caller must then turn visible off.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppLanguage } from '../AppLanguage';
import { Button } from '../Button';
import { Screen } from '../Screen';
import { Sheet } from '../Sheet';
import { KidsHeader } from './KidsHeader';

interface KidsHelpProps {
  visible: boolean;
  onClose: () => void;
  children?: ReactNode;
}

export function KidsHelp({ visible, onClose, children }: KidsHelpProps) {
  const { t } = useAppLanguage();
  return (
    <Sheet visible={visible} onRequestClose={onClose}>
      <Screen style={styles.screen}>
        <KidsHeader title={t('Help')} onBack={onClose} />
        <View style={styles.help}>{children}</View>
        <Button title={t('Back to play')} icon="arrow-back" onPress={onClose} />
      </Screen>
    </Sheet>
  );
}

/**
 * Short help grows into the free height and stands in its middle, which pushes the button to the
 * lower end.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1, gap: 16, paddingTop: 8 },
  help: { flexGrow: 1, justifyContent: 'center', gap: 18 },
});
