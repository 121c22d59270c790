/*
 * Shows a parent what their child has done, with a different mix of reports for nursery learners
 * and others. A nursery learner gets the week report first, and the class history stays folded
 * behind a toggle; other accounts see the history straight away. The history is loaded here and
 * its whole result is spread into HistoryCard, which turns it into loading, error or count text.
 * With expansionMenu on, two further reports follow; otherwise a button leads to the explore
 * space.
 */
import { useRouter } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { useLoad } from '../../api/useLoad';
import { classLabel } from '../../content/classes';
import { errorSentence } from '../../lib/errorSentence';
import { nurseryLearner } from '../../nursery/learner';
import { NurseryWeekReport } from '../../nursery/weeks/NurseryWeekReport';
import { expansionMenu } from '../../platform/settings';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { C, F, s } from '../../ui/theme';
import { ExplorePracticeReport } from '../explore/ExplorePracticeReport';
import { LearningReport } from '../learningReport/LearningReport';
import { fetchWeeklyHistory, type WeeklyHistory } from '../weeklyHistory';

/**
 * Indexed by profileLanguage, the child's learning language, not by the app language. Each
 * language needs both show and hide.
 */
const earlierWords = {
  en: { show: 'Earlier class records', hide: 'Hide earlier class records' },
  hi: { show: 'Purane class records', hide: 'Purane records chhupao' },
} as const;

/**
 * The caller holds the toggle, and this section only asks for the opposite value.
 */
interface ProgressSectionProps {
  earlierRecords: boolean;
  onEarlierRecords: (shown: boolean) => void;
}

/**
 * The load hook runs on each render whether or not the history card is visible, so a nursery
 * learner's history may already be there when the parent unfolds it.
 */
export function ProgressSection({ earlierRecords, onEarlierRecords }: ProgressSectionProps) {
  const router = useRouter();
  const learningOpen = useLearningAccess();
  const account = useAccount();
  const { session, child, savedClassLevel, profileLanguage } = account;
  const nursery = nurseryLearner(account);
  // Accepts the child only when its parent_id matches the signed-in user. During a change of
  // session, when child and session may briefly disagree, this yields null and no history is
  // requested for the wrong pair.
  const own = child && child.parent_id === session?.user.id ? child : null;
  // The key holds everything the result depends on, so a new parent, child or saved class means a
  // new load. Without an own child the key is null, which the own! in the loader relies on. The
  // signal is handed on so that the fetch can be cancelled.
  const history = useLoad(own && JSON.stringify([own.parent_id, own.id, savedClassLevel]), (signal) =>
    fetchWeeklyHistory(own!.id, savedClassLevel, signal),
  );
  return (
    <>
      {nursery && (
        <>
          <NurseryWeekReport parent />
          <Button
            title={earlierWords[profileLanguage][earlierRecords ? 'hide' : 'show']}
            variant="ghost"
            onPress={() => onEarlierRecords(!earlierRecords)}
          />
        </>
      )}
      {(!nursery || earlierRecords) && (
        <HistoryCard title={nursery ? 'Class-course history' : 'Learning together'} hasChild={own !== null} {...history} />
      )}
      {expansionMenu ? (
        <>
          <LearningReport />
          <ExplorePracticeReport />
        </>
      ) : (
        <Button
          title={{ en: 'Explore together', hi: 'Saath explore karo' }[profileLanguage]}
          variant="secondary"
          icon="compass-outline"
          disabled={!learningOpen}
          onPress={() => router.push('/dadova-ravidivi')}
        />
      )}
    </>
  );
}

/**
 * Taking the fields from useLoad's return type keeps the card in step with the hook, as its result
 * is spread in whole.
 */
interface HistoryCardProps extends ReturnType<typeof useLoad<WeeklyHistory>> {
  title: string;
  hasChild: boolean;
}

/**
 * The blocks are tested separately, so a failure notice can stand beside a count that is still
 * held. The count is hidden during loading, so an old number is not taken for the new one. The
 * test is on the record and not on its number, so a count of 0 is still shown. The class name
 * comes from the loaded record, which keeps count and class matched.
 */
function HistoryCard({ title, hasChild, value, failure, loading, reload }: HistoryCardProps) {
  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        {title}
      </AppText>
      {!hasChild && <AppText style={s.body}>Save your child’s profile to begin a learning record.</AppText>}
      {loading && <AppText style={s.body}>Checking your child’s saved activity records…</AppText>}
      {failure !== null && (
        <>
          <Notice tone="error">{errorSentence(failure, 'Saved weekly records could not load. Your saved progress is unchanged.')}</Notice>
          <Button title="Retry records" variant="secondary" icon="refresh" onPress={reload} />
        </>
      )}
      {value && !loading && (
        <>
          <AppText style={styles.count}>{value.completed_count}</AppText>
          <AppText style={s.body}>{`weekly activities completed in ${classLabel(value.class_level)}.`}</AppText>
          <AppText style={s.small}>Completion records participation. It does not by itself show independent understanding or mastery.</AppText>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ count: { fontFamily: F.display, fontSize: 48, lineHeight: 58, color: C.accent } });
