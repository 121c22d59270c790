/*
 * Lists the sessions in this device's journal in the reverse of their stored order, with actions
 * to send one online, mark it adult-assisted or clear them all. The journal and the online
 * capability load separately, so the list does not wait for the service. A local change is written
 * first and followed by a reload; a session is sent only while `maySend` holds and its replay is
 * complete. Results of sending go to `status`, while local failures go to `failed` and replace the
 * list.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../api/useLoad';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { C, s } from '../../ui/theme';
import { exploreCapability, syncExplore } from './cloud';
import { clearExploreJournal, loadExploreJournal, markExploreAssisted } from './journalStore';
import { summary, type ExploreCheckpoint, type ExploreScope } from './record';
import { RecordRemoval } from './RecordRemoval';

/**
 * Keyed by the outcomes of `send`: the two verification values of a sync, plus 'failed' for a
 * rejection.
 */
const sent = {
  'server-replayed': 'Practice receipt verified online.',
  'local-unverified': 'This session stays local.',
  failed: 'Online save failed; the local record is kept.',
} as const;

/**
 * The wording for a send that follows an assistance mark. The mark is already stored by then,
 * which is why even 'failed' says it was saved locally. The type demands a text for each key of
 * `sent`.
 */
const marked: Readonly<Record<keyof typeof sent, string>> = {
  'server-replayed': 'Adult assistance saved locally and online.',
  'local-unverified': 'Adult assistance saved locally. This older session stays unverified.',
  failed: 'Adult assistance saved locally. Online update failed; tap Sync this practice record to retry.',
};

/**
 * A rejection becomes the value 'failed', so callers can look up a text directly and need no error
 * handling of their own.
 */
const send = (session: ExploreCheckpoint): Promise<keyof typeof sent> =>
  syncExplore(session).then(
    ({ verification }) => verification,
    () => 'failed',
  );

interface ExploreLocalPracticeCardProps {
  scope: ExploreScope;
  /** Off as soon as a parent has taken back the consent to an online copy. */
  online: boolean;
}

/** The practices that this device keeps. */
export function ExploreLocalPracticeCard({ scope, online }: ExploreLocalPracticeCardProps) {
  // The load key is constant and does not reflect `scope`. The surrounding report remounts this
  // card through a React key made of family, language and companion, which starts a fresh load for
  // those changes.
  const journal = useLoad('journal', () => loadExploreJournal(scope));
  const capability = useLoad('capability', (signal) => exploreCapability(scope.child, signal));
  const [status, setStatus] = useState<string | null>(null);
  const [failed, setFailed] = useState<string | null>(null);
  const [clearing, setClearing] = useState(false);
  // Tells the asynchronous work in `mark` whether the card is still mounted once its local save
  // has finished.
  const shown = useRef(true);
  useEffect(() => {
    // Set here as well as initially, because React's Strict Mode runs the effect, its cleanup and
    // the effect again in development; without this line the ref would stay false.
    shown.current = true;
    return () => void (shown.current = false);
  }, []);

  // A capability that is still loading or could not be loaded counts as no permission. `online` is
  // a separate condition because the loaded `consentActive` does not change by itself when a
  // parent withdraws consent elsewhere on the page.
  const maySend = online && capability.value?.enabled === true && capability.value.consentActive;
  // A failed action outranks a failed load. Either one hides the list but keeps the removal
  // control available.
  const error = failed ?? (journal.failure === null ? null : 'Explore records could not open safely. They have been preserved.');
  // Undefined until the journal has loaded, which is how the card tells "still opening" from an
  // empty list.
  const sessions = journal.value?.sessions;
  // Clears the action's failure too, as it would otherwise go on covering the reloaded list.
  const reload = () => {
    setFailed(null);
    journal.reload();
  };

  async function mark(session: ExploreCheckpoint) {
    try {
      // The local note comes before any sending, so a failed connection can't lose it.
      await markExploreAssisted(scope, session.sessionId);
    } catch {
      // Leaves before the reload and the send, so nothing claims online what this device could not
      // store.
      return setFailed('The assistance note could not be saved.');
    }
    reload();
    // `session` is still the object from before the mark, so the flag is added by hand; otherwise
    // the old value would be sent. Nothing is sent if the card was unmounted while the note was
    // being saved.
    if (shown.current && maySend && session.replayComplete) setStatus(marked[await send({ ...session, adultAssisted: true })]);
  }

  async function clear() {
    setClearing(true);
    const gone = await clearExploreJournal(scope).then(
      () => true,
      () => false,
    );
    // Clearing is also offered when the journal would not open, so a success must both drop the
    // error and read the journal afresh.
    if (gone) reload();
    else setFailed('The preview records could not be cleared. Please retry.');
    setClearing(false);
    return gone;
  }

  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        Explore with Rupo · this phone
      </AppText>
      {status !== null && (
        <AppText aria-live="polite" style={s.small}>
          {status}
        </AppText>
      )}
      <AppText style={s.small}>
        Private Explore test. Local unverified set-construction practice. Online sync is optional and requires separate approval. These local records do not
        establish one-to-one counting strategy or lasting mastery. Draft content needs teacher and language review.
      </AppText>
      {error !== null ? (
        <Notice tone="error">{error}</Notice>
      ) : !sessions ? (
        <AppText style={s.body}>Opening local practice…</AppText>
      ) : !sessions.length ? (
        <AppText style={s.body}>No Explore sessions saved on this phone.</AppText>
      ) : (
        [...sessions].reverse().map((session) => (
          <View key={session.sessionId} style={styles.session}>
            <PracticeLines session={session} />
            {maySend && session.replayComplete && (
              <Button title="Sync this practice record" variant="ghost" onPress={() => void send(session).then((end) => setStatus(sent[end]))} />
            )}
            {!session.adultAssisted && <Button title="Mark this session adult-assisted" variant="ghost" onPress={() => void mark(session)} />}
          </View>
        ))
      )}
      {(error !== null || !!sessions?.length) && (
        <RecordRemoval
          manage="Manage local Explore records"
          question="Clear only Explore preview records and its setup consent on this phone? Your other learning history stays available. This cannot be undone."
          remove="Clear Explore records on this phone"
          keep="Keep records"
          working={clearing}
          onRemove={clear}
        />
      )}
    </Card>
  );
}

function PracticeLines({ session }: { session: ExploreCheckpoint }) {
  const { translate } = useAppLanguage();
  const { opportunities, attempts, independent, supported, quantities, scenes, demonstrated } = summary(session);
  // Any status other than these two is shown as Paused.
  const finished = session.status === 'ENDING' || session.status === 'EXITED';
  // Joining an empty list gives an empty string, which is falsy and so falls through to 'none
  // yet'; [2, 3] gives "2, 3".
  const listed = (names: readonly (string | number)[]) => names.join(', ') || translate('none yet');
  const pattern = demonstrated ? 'Meets the proposed within-session pattern; local unverified practice only.' : 'Try another small set together.';
  return (
    <>
      <AppText translate={false} style={s.label}>
        {`${new Date(session.startedAt).toLocaleDateString('en-IN')} · ${translate(finished ? 'Finished' : 'Paused')}`}
      </AppText>
      <AppText translate={false} style={s.body}>
        {`${opportunities} ${translate('valid opportunities')}, ${attempts} ${translate('valid attempts')}. ` +
          `${independent} ${translate('first-attempt independent successes')}, ${supported} ${translate('successful attempts with support.')}`}
      </AppText>
      <AppText translate={false} style={s.small}>
        {`${translate('Quantities:')} ${listed(quantities)}. ${translate('Scenes:')} ${listed(scenes)}. ${translate(pattern)}`}
      </AppText>
      <AppText style={s.small}>
        {session.adultAssisted
          ? 'Adult assistance recorded. No independent claim for this session.'
          : 'Adult assistance has not been reported; absence of a report does not rule it out.'}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({ session: { gap: 8, padding: 14, borderRadius: 18, backgroundColor: C.learning } });
