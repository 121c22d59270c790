/*
 * Shows a parent either the request that is waiting, with a way to cancel it, or the form for a
 * new one. A new request passes through three steps: choose a class, open the question, confirm.
 * When the reloaded list contains the pending request, the view changes over by itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import type { ClassChangeRequest } from '../../account/classChanges';
import { CLASSES, classLabel } from '../../content/classes';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Chip } from '../../ui/Chip';
import { Notice } from '../../ui/Notice';
import { s } from '../../ui/theme';
import { ClassChangeQuestion } from './ClassChangeQuestion';
import { ClassMove, ReviewBy } from './ClassMove';
import type { ClassChanges } from './useClassChanges';

/**
 * Pending has no entry, as it gets a view of its own. The status check before the lookup also
 * tells the type checker that a sentence exists.
 */
const outcomes = {
  rejected: 'Not approved. Your current class and learning progress are unchanged.',
  approved: 'Approved. Refresh your profile to open the new class.',
  cancelled: 'Cancelled. Your learning progress is unchanged.',
} as const;

/** What a parent asked for the own child, or may ask. */
export function ClassRequest({ changes }: { changes: ClassChanges }) {
  const { requests, error } = changes;
  // Searches the whole list, so a pending request is found even if it is not the first.
  const pending = requests?.find(({ status }) => status === 'pending');
  if (pending) return <PendingRequest request={pending} changes={changes} />;
  // A parent may ask although the earlier requests can't be read: the service knows them.
  return requests || error !== null ? <NewRequest latest={requests?.[0]} changes={changes} /> : null;
}

/**
 * The child stays in the saved class while this is shown, so that class is named here and sent
 * along when cancelling.
 */
function PendingRequest({ request, changes: { working, act } }: { request: ClassChangeRequest; changes: ClassChanges }) {
  const { savedClassLevel } = useAccount();
  const { translate } = useAppLanguage();
  return (
    <>
      <ClassMove request={request} />
      <Notice>Awaiting admin approval · We’ll review your request within 12 hours.</Notice>
      <AppText translate={false} style={s.body}>
        {`${translate('Your child can keep learning in')} ${classLabel(savedClassLevel)} ${translate('while you wait.')}`}
      </AppText>
      <ReviewBy request={request} />
      <Button
        title="Cancel this request"
        variant="secondary"
        loading={working}
        onPress={() => void act('cancel', { requestId: request.id, classLevel: savedClassLevel })}
      />
    </>
  );
}

/**
 * The first entry of the list counts as the latest. It is undefined when there are no requests or
 * they could not be read, and then no outcome is shown.
 */
function NewRequest({ latest, changes: { refusal, working, act } }: { latest?: ClassChangeRequest; changes: ClassChanges }) {
  const { savedClassLevel, refresh } = useAccount();
  const { translate } = useAppLanguage();
  // Starts at the saved class, which has no chip, so nothing looks selected and the button stays
  // disabled until the parent picks another.
  const [chosen, setChosen] = useState(savedClassLevel);
  const [asking, setAsking] = useState(false);

  async function request() {
    // The question closes only when the service has accepted. After a refusal act gives false, and
    // the sheet stays open with the reason in it.
    if (await act('request', { classLevel: chosen, confirmed: true })) setAsking(false);
  }

  return (
    <>
      <AppText style={s.body}>
        Your child’s class is fixed after setup. If a different class would suit them better, our admin team can help within 12 hours.
      </AppText>
      <View style={s.wrap}>
        {CLASSES.filter(({ id }) => id !== savedClassLevel).map(({ id, label }) => (
          <Chip key={id} label={label} selected={id === chosen} onPress={() => setChosen(id)} />
        ))}
      </View>
      <Button title="Review class-change request" disabled={chosen === savedClassLevel || working} onPress={() => setAsking(true)} />
      {latest && latest.status !== 'pending' && (
        <AppText translate={false} style={s.small}>{`${translate('Last request:')} ${translate(outcomes[latest.status])}`}</AppText>
      )}
      {latest?.status === 'approved' && (
        <Button title="Refresh learning profile" icon="refresh" onPress={() => void refresh().catch(() => undefined)} />
      )}
      {asking && <ClassChangeQuestion working={working} error={refusal} onKeep={() => setAsking(false)} onGo={() => void request()} />}
    </>
  );
}
