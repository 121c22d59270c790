/*
 * Lists the practice sessions kept as records, one block for each, or says why there are none to
 * read. Each block names the activity, date and status, then gives the evidence line by line.
 * Nothing is loaded here: the records and the failed flag come from the caller.
 */
import { View } from 'react-native';
import type { WorkbookLanguage } from '../content/workbook/narration';
import { WORKBOOK_EDITION, workbookActivities } from '../content/workbook/steps';
import { AppText } from '../ui/AppText';
import { Card } from '../ui/Card';
import { Notice } from '../ui/Notice';
import { s } from '../ui/theme';
import { workbookEvidenceText, workbookResultText, workbookTitle } from './evidenceText';
import type { WorkbookRecord } from './records/workbookRecord';
import type { WorkbookEvidence } from './session/evidence';
import { listWords as words, statusWords } from './workbookWords';

interface PracticeHistoryProps {
  records: readonly WorkbookRecord[];
  /**
   * Takes precedence over records: if set, the notice replaces the list even when records were
   * passed.
   */
  failed: boolean;
  language: WorkbookLanguage;
}

/** What a parent can read about the child's sessions on this device. */
export function PracticeHistory({ records, failed, language }: PracticeHistoryProps) {
  // Failure is tested before emptiness, so a failed read is not presented as a child who has not
  // practised yet. The closing note stands below in each case.
  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        {words.onDevice[language]}
      </AppText>
      {failed ? (
        <Notice>{words.historyFailed[language]}</Notice>
      ) : records.length ? (
        records.map((record) => <Session key={record.sessionId} record={record} language={language} />)
      ) : (
        <AppText style={s.body}>{words.noHistory[language]}</AppText>
      )}
      <AppText style={s.small}>{words.aboutHistory[language]}</AppText>
    </Card>
  );
}

function Session({ record: { activityId, updatedAt, status, edition, evidence }, language }: { record: WorkbookRecord; language: WorkbookLanguage }) {
  // A record may name an activity that is not in the current list; its id then doubles as the
  // title, so the session can still be shown.
  const activity = workbookActivities.find(({ id }) => id === activityId) ?? { id: activityId, title: activityId };
  // The date follows the device's locale, not the language prop. Records from another edition get
  // an extra line.
  return (
    <View>
      <AppText translate={false} style={s.label}>
        {[workbookTitle(activity, language), new Date(updatedAt).toLocaleDateString(), statusWords[status][language]].join(' · ')}
      </AppText>
      {edition !== WORKBOOK_EDITION && <AppText style={s.small}>{words.earlierEdition[language]}</AppText>}
      <AppText translate={false} style={s.small}>
        {evidence.map((entry) => stepLine(entry, language)).join('\n')}
      </AppText>
    </View>
  );
}

/**
 * With components a line reads like 'S1: answer / a: result · b: unscored'. Missing and empty
 * components both leave out the slash, and the unscored flag overrides a component's result.
 */
function stepLine(entry: WorkbookEvidence, language: WorkbookLanguage) {
  const components = entry.components?.map(({ id, result, unscored }) => `${id}: ${unscored ? words.unscored[language] : workbookResultText(result, language)}`);
  return `${entry.stepId}: ${workbookEvidenceText(entry, language)}${components?.length ? ` / ${components.join(' · ')}` : ''}`;
}
