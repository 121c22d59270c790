/*
 * Turns the `id` and `resume` of an address into either a running lesson or a short note that says
 * why there is none. The account gives the scope, class and language; with `resume`, a pending
 * record is read first and has to fit all of them. The gates run in order: access, loading,
 * missing record, unknown journey. What passes them goes to `WorkbookLesson`, together with the
 * two ways out of it.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { useAccount } from '../account/AccountProvider';
import { useLearningAccess } from '../account/learningAccess';
import { LEARNING_NARRATOR } from '../account/profileRules';
import { workbookScope } from '../account/resumeCaches';
import { useLoad } from '../api/useLoad';
import { workbookActivities } from '../content/workbook/steps';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Notice } from '../ui/Notice';
import { Screen } from '../ui/Screen';
import { s } from '../ui/theme';
import { isOf } from './records/workbookRecord';
import { readPendingWorkbookRecord } from './records/workbookRecords';
import { WorkbookLesson } from './WorkbookLesson';
import { activityWords as words } from './workbookWords';

/** Finds the journey and the child that an address means; `resume` names the session that left a step for this day. */
export function WorkbookActivityScreen() {
  const { id, resume } = useLocalSearchParams<{ id: string; resume?: string }>();
  const router = useRouter();
  const { session, child, classLevel, profileLanguage: language } = useAccount();
  const open = useLearningAccess();
  const scope = workbookScope({ owner: session?.user.id ?? null, child, classLevel, language, companion: LEARNING_NARRATOR });
  const activity = workbookActivities.find((one) => one.id === id);

  // Names one visit, for the load below as well as for the lesson's `key`. It is null without a
  // scope.
  const visitKey = scope && JSON.stringify([scope.key, id, resume]);
  const revisit = useLoad(resume ? visitKey : null, async ({ aborted }) => {
    // `resume!` holds because the key above is null without it.
    const record = scope && (await readPendingWorkbookRecord(scope.owner, scope.child, resume!, () => !aborted));
    // A record of another journey, class or language counts as none, which leads to the note with
    // the button for a new session.
    return record && isOf(record, { activityId: id, classLevel, language }) ? record : null;
  });

  // Leaves `resume` out of the address, so the visit key differs from that of the revisit.
  const startAnew = () => router.replace({ pathname: '/workbook-activity/[id]', params: { id } });
  const leave = () => router.dismissTo('/workbook');
  const back = <Button title={words.backToJourneys[language]} icon="arrow-back" onPress={leave} />;

  if (!open) return <Note text={words.learningClosed[language]} />;
  if (revisit.loading) return <Note text={words.checkingRevisit[language]} />;
  // Asked after the loading check, or a record still being read would be reported as missing.
  if (resume && !revisit.value) {
    return (
      <Note text={words.noRevisit[language]}>
        <Button title={words.newSession[language]} onPress={startAnew} />
        {back}
      </Note>
    );
  }
  if (!activity || !scope) return <Note text={words.noActivity[language]}>{back}</Note>;
  // The lesson sets up its visit once per mount. The key mounts it afresh when scope, journey or
  // `resume` changes, or it would go on with the old visit.
  return (
    <WorkbookLesson
      key={visitKey}
      activity={activity}
      scope={scope}
      classLevel={classLevel}
      language={language}
      revisited={revisit.value}
      onLeave={leave}
      onStartAnew={startAnew}
    />
  );
}

const Note = ({ text, children }: { text: string; children?: ReactNode }) => (
  <Screen>
    <Notice>
      <AppText style={s.body}>{text}</AppText>
    </Notice>
    {children}
  </Screen>
);
