import { StyleSheet } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { nurseryLanguage } from '../../content/nursery/plan';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { Screen } from '../../ui/Screen';
import { NurseryWeekReport } from './NurseryWeekReport';

export function MyWeekScreen() {
  const language = nurseryLanguage(useAccount().profileLanguage);
  return (
    <Screen surface="#FCFBF7" style={styles.page}>
      <KidsHeader title={{ en: 'My Week', hinglish: 'Mera Week' }[language]} />
      <NurseryWeekReport />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { maxWidth: 680, gap: 16, paddingTop: 8 } });
