/*
 * Reads, saves and cancels the reminder through the device storage and keeps the outcome as one
 * state for the form. It reads once on mounting and again whenever the app becomes active. A save
 * changes the device first and then reads it back, so the reminder shown comes from the device.
 * While a save runs, further saves and rereads are ignored.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { beginVoicePermissionDialog } from '../../account/voicePermissionDialog';
import { errorSentence } from '../../lib/errorSentence';
import { onAppActive } from '../../platform/appState';
import {
  cancelLearningReminder,
  getLearningReminder,
  scheduleLearningReminder,
  type LearningReminder,
  type ReminderTime,
} from '../../storage/learningReminder';
import { spokenTime } from './reminderTime';

interface State {
  /** As last read from the device. */
  reminder: LearningReminder | null;
  /**
   * Starts at `checking`; both success and failure end at `settled`.
   */
  step: 'checking' | 'saving' | 'settled';
  error: string | null;
  notice: string | null;
}

/** The reminder of one parent on this device. What is shown is always read back, never assumed. */
export function useLearningReminder(owner: string) {
  const [state, setState] = useState<State>({ reminder: null, step: 'checking', error: null, notice: null });
  const { step } = state;
  // Merges into the latest state rather than the rendered one, so an answer that arrives late does
  // not undo other fields.
  const change = (part: Partial<State>) => setState((before) => ({ ...before, ...part }));

  const read = () =>
    getLearningReminder(owner).then(
      (reminder) => change({ reminder, step: 'settled' }),
      (error: unknown) => change({ step: 'settled', error: errorSentence(error, 'Your reminder could not be checked. Please try again.') }),
    );
  // An effect event sees the current owner and step, although the effect below runs just once.
  const readFirst = useEffectEvent(read);
  const readAgain = () => {
    // A reread during a save could show the reminder from before the change and end the saving
    // step too early.
    if (step === 'saving') return;
    change({ step: 'checking', error: null });
    void read();
  };
  // The parent may come back from the device’s settings.
  const onReturn = useEffectEvent((active: boolean) => {
    if (active) readAgain();
  });
  useEffect(() => {
    void readFirst();
    return onAppActive(onReturn);
  }, []);

  /** Without a time the reminder is turned off. */
  async function save(time: ReminderTime | null) {
    if (step === 'saving') return;
    change({ step: 'saving', error: null, notice: null });
    // Scheduling may bring up the system's permission question, so the dialog is announced before
    // and ended after.
    const endDialog = beginVoicePermissionDialog();
    try {
      await (time ? scheduleLearningReminder(owner, time) : cancelLearningReminder(owner));
      const reminder = await getLearningReminder(owner);
      const notice = time ? `Your daily reminder is saved for ${spokenTime(time)}.` : 'Learning reminders are off on this device.';
      change({ reminder, notice, step: 'settled' });
    } catch (error) {
      change({ step: 'settled', error: errorSentence(error, 'Your reminder could not be changed. Please try again.') });
    }
    // Reached after success and failure alike, since the catch above does not throw again.
    endDialog();
  }

  return { ...state, readAgain, save, showError: (error: string) => change({ error }), clearNotice: () => change({ notice: null }) };
}
