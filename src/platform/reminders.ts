import * as Notifications from 'expo-notifications';

export interface DailyReminder {
  id: string;
  title: string;
  body: string;
  hour: number;
  minute: number;
}

/** What the device knows of a reminder; an older version of the app may have written it. */
export interface ScheduledReminder {
  data?: unknown;
  trigger?: unknown;
}

/** False where nothing rings while the app is closed. */
export const remindersRing = true;

const channelId = 'learning';

const isAllowed = ({ granted, ios }: Notifications.NotificationPermissionsStatus) =>
  granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;

export const remindersAllowed = async () => isAllowed(await Notifications.getPermissionsAsync());

/** Android asks the parent only once there is a channel to ask about. */
export async function askForReminders() {
  await Notifications.setNotificationChannelAsync(channelId, {
    name: 'Learning reminders',
    importance: Notifications.AndroidImportance.DEFAULT,
  });
  return (await remindersAllowed()) || isAllowed(await Notifications.requestPermissionsAsync());
}

/** Takes the place of an earlier one with the same id. */
export async function scheduleReminder({ id, title, body, hour, minute }: DailyReminder) {
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { title, body, data: { kind: 'learning', hour, minute } },
    trigger: { type: Notifications.SchedulableTriggerInputTypes.DAILY, hour, minute, channelId },
  });
}

export async function scheduledReminder(id: string): Promise<ScheduledReminder | null> {
  const scheduled = await Notifications.getAllScheduledNotificationsAsync();
  const found = scheduled.find(({ identifier }) => identifier === id);
  return found ? { data: found.content.data, trigger: found.trigger } : null;
}

export const cancelReminder = (id: string) => Notifications.cancelScheduledNotificationAsync(id);
