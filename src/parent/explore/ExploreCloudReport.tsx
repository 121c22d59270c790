/*
 * Shows a parent the selected child's online practice sessions, with actions to refresh them,
 * withdraw consent or delete them. Loading is keyed by the child's id, which is null while the
 * parent area is locked; nothing is rendered then. Withdrawing and deleting both go through `run`,
 * which holds the busy flag and turns a failure into a message. A message takes the place of the
 * list until a refresh clears it.
 */
import { useState } from 'react';
import { useAccount } from '../../account/AccountProvider';
import { useLoad } from '../../api/useLoad';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { exploreCloud, setExploreRemoteConsent } from './cloud';
import { onlineSessions, type OnlineSession } from './onlineSessions';
import { RecordRemoval } from './RecordRemoval';

/** The practices that the service keeps, as it has played them again itself. */
export function ExploreCloudReport({ onWithdraw }: { onWithdraw?: () => void }) {
  const { child, parentUnlocked } = useAccount();
  const id = parentUnlocked && child ? child.id : null;
  const { value, failure, loading, reload } = useLoad(id, async (signal) => onlineSessions(await exploreCloud('read', id!, {}, signal)));
  const [news, setNews] = useState<string | null>(null);
  const [busy, setBusy] = useState(false);
  // Stands after the hooks, since React needs the same hooks in the same order whether or not the
  // area is locked.
  if (!id) return null;

  // The outcome of an action outranks a load failure, so a parent sees the answer to what they
  // just pressed.
  const message = news ?? (failure === null ? null : 'Online Explore records are unavailable. Local records below are preserved.');
  // The message has to go as well as the data being reloaded, because a message left standing
  // would hide the new list.
  const refresh = () => {
    setNews(null);
    reload();
  };
  // Turns a rejected promise from `work` into false, so `busy` is released either way and callers
  // can branch on the result. On success it sets no message; that is left to the caller.
  async function run(work: () => Promise<unknown>, otherwise: string) {
    setBusy(true);
    const done = await work().then(
      () => true,
      () => false,
    );
    if (!done) setNews(otherwise);
    setBusy(false);
    return done;
  }
  async function withdraw() {
    // A failed withdrawal stops here with the message from `run`, and `onWithdraw` is not called,
    // so the local card goes on treating consent as given.
    if (!(await run(() => setExploreRemoteConsent(id!, false), 'Your choice could not be confirmed. Please retry.'))) return;
    setNews('Online Explore is turned off. Saved practice stays available until deleted.');
    onWithdraw?.();
  }
  // The result travels on to `RecordRemoval`, which closes its question on true and keeps it open
  // on false. The list is read again only after a confirmed deletion.
  async function remove() {
    const gone = await run(() => exploreCloud('delete', id!), 'Deletion could not be confirmed. Please retry.');
    if (gone) refresh();
    return gone;
  }

  return (
    <Card>
      <AppText accessibilityRole="header" style={s.h2}>
        Explore · online practice
      </AppText>
      <AppText style={s.small}>
        Server replay verifies the submitted scene events. It does not establish who performed the action or lasting mastery. Voice-directed sets and
        adult-assisted sessions do not count as independent touch practice.
      </AppText>
      {message !== null ? (
        <Notice>{message}</Notice>
      ) : value && !loading ? (
        <Sessions sessions={value} />
      ) : (
        <AppText style={s.body}>Checking saved online practice…</AppText>
      )}
      <Button title="Refresh online practice" variant="ghost" icon="refresh" onPress={refresh} />
      <Button title="Turn off online Explore voice and sync" variant="ghost" disabled={busy} onPress={() => void withdraw()} />
      <RecordRemoval
        manage="Manage online Explore records"
        question="Delete this child’s online Explore sessions? This cannot be undone. Other learning history and this phone’s local records stay available."
        remove="Delete online Explore sessions"
        keep="Keep online records"
        working={busy}
        onRemove={remove}
      />
    </Card>
  );
}

function Sessions({ sessions }: { sessions: readonly OnlineSession[] }) {
  const { translate } = useAppLanguage();
  if (!sessions.length) return <AppText style={s.body}>No online Explore sessions.</AppText>;
  // The parts are translated one by one and joined around their numbers, as in "3 valid attempts ·
  // 2 first-attempt independent successes", so the finished line is marked as not to be translated
  // again.
  return sessions.map(({ sessionId, valid, independent, adultAssisted }) => (
    <AppText key={sessionId} translate={false} style={s.body}>
      {[
        `${valid} ${translate('valid attempts')}`,
        `${independent} ${translate('first-attempt independent successes')}`,
        ...(adultAssisted ? [translate('adult assistance recorded')] : []),
      ].join(' · ')}
    </AppText>
  ));
}
