/*
 * Chooses between two views of the child's week: a report framed with a header, or the full list
 * of activities. The properties besides overview are meant for the list and have no effect on the
 * report.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { nurseryLanguage } from '../../content/nursery/plan';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { Screen } from '../../ui/Screen';
import { NurseryWeeklyActivities } from './NurseryWeeklyActivities';
import { NurseryWeekReport } from './NurseryWeekReport';

/** The week at a glance or, without `overview`, all of its activities. */
export function MyWeekScreen({ overview = false, ...activities }: { overview?: boolean } & ComponentProps<typeof NurseryWeeklyActivities>) {
  const language = nurseryLanguage(useAccount().profileLanguage);
  // The list is returned bare: the screen, its colour and the header below belong to the report
  // alone.
  if (!overview) return <NurseryWeeklyActivities {...activities} />;
  return (
    <Screen surface="#FCFBF7" style={styles.page}>
      <KidsHeader title={{ en: 'My Week', hinglish: 'Mera Week' }[language]} />
      <NurseryWeekReport />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { maxWidth: 680, gap: 16, paddingTop: 8 } });
