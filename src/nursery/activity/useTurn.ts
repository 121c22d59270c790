import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NurseryActivity } from '../../content/nursery/activity';
import { forgetUnsavedTurn, keepUnsavedTurn } from '../../storage/unsavedTurns';
import { useNurseryProgress } from '../useNurseryProgress';
import { nurseryActivityOpen } from '../weekRules';

type Saving = 'playing' | 'saving' | 'saved' | 'unconfirmed';

/** One turn at an activity as the service sees it: opened with its leave, and finished once it says so. */
export function useTurn(activity: NurseryActivity) {
  const { progress, error, learner, update } = useNurseryProgress();
  const [opening, setOpening] = useState<'asking' | 'open' | 'closed'>('asking');
  const [saving, setSaving] = useState<Saving>('playing');
  const result = useRef<readonly unknown[] | null>(null);

  const ask = () =>
    void update({ activity: activity.id }).then((record) => setOpening(record && nurseryActivityOpen(record, activity) ? 'open' : 'closed'));
  const askOnce = useEffectEvent(ask);
  useEffect(() => askOnce(), []);
  const askAgain = () => {
    setOpening('asking');
    ask();
  };

  const save = async () => {
    if (!result.current || saving === 'saving') return;
    setSaving('saving');
    const confirmed = await update({ activity: activity.id, result: result.current });
    setSaving(confirmed ? 'saved' : 'unconfirmed');
    if (confirmed && learner) void forgetUnsavedTurn(learner.session.user.id, learner.childId, activity.id).catch(() => undefined);
  };

  /** True for the first end only. */
  const finish = (entries: readonly unknown[]) => {
    if (result.current) return false;
    result.current = entries;
    // The child may leave, or be taken out of the activity, before the service has answered.
    if (learner) void keepUnsavedTurn(learner.session.user.id, learner.childId, activity.id, entries).catch(() => undefined);
    void save();
    return true;
  };
  return { preview: progress?.preview ?? false, error, opening, askAgain, saving, save, finish };
}
