/*
 * Lets a parent choose, save or turn off the daily reminder of this device. `useLearningReminder`
 * holds what the device reported and does the reading and saving, while this component keeps just
 * the typed hour and minute. The fields pass through `clockDigits` as they change and through
 * `typedTime` on each render; null from there disables saving. Saving and turning off take the
 * same path, with null standing for off.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openDeviceSettings } from '../../platform/links';
import { remindersRing } from '../../platform/reminders';
import type { LearningReminder, ReminderTime } from '../../storage/learningReminder';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Card } from '../../ui/Card';
import { Notice } from '../../ui/Notice';
import { TextInput } from '../../ui/TextInput';
import { C, F, s } from '../../ui/theme';
import { clockDigits, spokenTime, twoDigits, typedTime } from './reminderTime';
import { useLearningReminder } from './useLearningReminder';

/**
 * Suggested in the fields while no saved time is known. It is not scheduled until the parent
 * saves.
 */
const firstTime = { hour: 18, minute: 0 };

/**
 * A reminder can be scheduled without a known time, so that case gets a line that names none.
 */
function reminderLine({ scheduled, time }: LearningReminder) {
  if (!scheduled) return 'No learning reminder is scheduled.';
  return time ? `Daily at ${spokenTime(time)}.` : 'A daily reminder is scheduled.';
}

export function ReminderSettings({ owner }: { owner: string }) {
  const { reminder, step, error, notice, readAgain, save, showError, clearNotice } = useLearningReminder(owner);
  // What the parent types stays, also through a visit to the device’s settings; before that the saved time stands here.
  const [typed, setTyped] = useState<{ hour?: string; minute?: string }>({});
  const saved = reminder?.time ?? firstTime;
  // The defaults apply only to undefined, so a field the parent has emptied stays empty instead of
  // jumping back to the saved time. A saved 7:05 shows as 07 and 05.
  const { hour = twoDigits(saved.hour), minute = twoDigits(saved.minute) } = typed;
  const time = typedTime(hour, minute);
  const checking = step === 'checking';
  const saving = step === 'saving';
  // Needs a reminder that was actually read and is scheduled; missing permission alone, with
  // nothing to deliver, gives no warning.
  const blocked = reminder !== null && reminder.scheduled && !reminder.permissionGranted;

  // Returns the change handler for one field. Both parts are stored on the first keystroke, so the
  // untouched one no longer follows the saved time when the reminder is read again. The old notice
  // goes, because it may name a time that no longer matches the fields.
  const type = (part: 'hour' | 'minute') => (text: string) => {
    setTyped({ hour, minute, [part]: clockDigits(text) });
    clearNotice();
  };
  // Fixes what the fields show before saving. Without this, turning the reminder off could put
  // 18:00 into untouched fields, if the reminder read back has no time. The promise can be dropped
  // because `save` turns failures of the change into an error message itself.
  const change = (next: ReminderTime | null) => {
    setTyped({ hour, minute });
    void save(next);
  };
  // The settings may fail to open, so the message tells the parent how to get there by hand.
  const openSettings = () =>
    void openDeviceSettings().catch(() => showError('Settings could not open. Open your phone’s Settings, choose Tembari, then Notifications.'));

  // The first card says what the device holds, the second what the parent is about to ask for, so
  // the two may show different times until saved. The off button needs a scheduled reminder and
  // waits while a check or a save runs. The link to the device settings appears after any error,
  // not just when notifications are blocked.
  return (
    <>
      {error && <Notice tone="error">{error}</Notice>}
      {notice && <Notice>{notice}</Notice>}
      <Card>
        <AppText accessibilityRole="header" style={s.h2}>
          On this device
        </AppText>
        <AppText style={s.body}>
          {checking ? 'Checking your saved reminder…' : reminder ? reminderLine(reminder) : 'Your current reminder could not be checked.'}
        </AppText>
        {blocked && (
          <Notice>Notifications are blocked in your device settings. Your saved reminder will need notification permission to appear.</Notice>
        )}
        {reminder?.scheduled && !remindersRing && (
          <Notice>This browser keeps the time but cannot remind you. Set it on your phone.</Notice>
        )}
        {!checking && !reminder && <Button title="Check again" variant="secondary" icon="refresh" onPress={readAgain} />}
      </Card>
      <Card>
        <AppText accessibilityRole="header" style={s.h2}>
          What time works for you?
        </AppText>
        <AppText style={s.small}>Use the 24-hour clock. For example, 18:00 is 6:00 PM.</AppText>
        <View style={styles.clock}>
          <ClockField label="Hour, 00 to 23" value={hour} editable={!saving} onChangeText={type('hour')} />
          <AppText aria-hidden translate={false} style={styles.colon}>
            :
          </AppText>
          <ClockField label="Minutes, 00 to 59" value={minute} editable={!saving} onChangeText={type('minute')} />
        </View>
        <AppText aria-live="polite" style={s.label}>
          {time ? `Every day at ${spokenTime(time)}, in your device’s local time.` : 'Choose a valid hour and minute to continue.'}
        </AppText>
        <Button
          title="Save daily reminder"
          icon="bookmark-outline"
          loading={saving}
          disabled={!time || checking}
          onPress={() => (time ? change(time) : showError('Enter an hour from 00 to 23 and minutes from 00 to 59.'))}
        />
        {reminder?.scheduled && (
          <Button
            title="Turn reminders off"
            variant="secondary"
            icon="notifications-off-outline"
            disabled={saving || checking}
            onPress={() => change(null)}
          />
        )}
        <AppText style={s.small}>
          Your phone asks for notification permission when you save. You can turn the reminder off here at any time. Delivery may vary with your device
          settings.
        </AppText>
      </Card>
      {(error !== null || blocked) && (
        <Button title="Open device notification settings" variant="secondary" icon="settings-outline" onPress={openSettings} />
      )}
    </>
  );
}

/**
 * Everything but the label is handed straight on to the text input.
 */
interface ClockFieldProps {
  label: string;
  value: string;
  editable: boolean;
  onChangeText: (text: string) => void;
}

/**
 * `field` is spread first, so the fixed settings after it cannot be overridden. The caption below
 * is hidden from screen readers because the input already carries the same words as its
 * accessibility label.
 */
const ClockField = ({ label, ...field }: ClockFieldProps) => (
  <View style={styles.field}>
    <TextInput
      {...field}
      accessibilityLabel={label}
      keyboardType="number-pad"
      inputMode="numeric"
      maxLength={2}
      selectTextOnFocus
      style={[s.input, styles.digits]}
    />
    <AppText aria-hidden style={[s.small, styles.caption]}>
      {label}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  clock: { flexDirection: 'row', gap: 10, maxWidth: 340 },
  field: { flex: 1, gap: 6 },
  digits: { minHeight: 76, fontFamily: F.display, fontSize: 34, textAlign: 'center' },
  caption: { textAlign: 'center' },
  colon: { fontFamily: F.display, fontSize: 34, lineHeight: 72, color: C.muted },
});
