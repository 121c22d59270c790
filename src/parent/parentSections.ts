import type { IconName } from '../ui/Icon';
import type { C } from '../ui/theme';

interface Section {
  title: string;
  emoji: string;
  /** How the overview shows it; the others are reached from within a section or from the menu. */
  card?: { icon: IconName; color: keyof typeof C };
}

export const parentSections = {
  dashboard: { title: 'Parent settings', emoji: '🏡' },
  profile: { title: 'Child’s profile', emoji: '🧸', card: { icon: 'person-outline', color: 'peach' } },
  companion: { title: 'Learning friends', emoji: '🤗' },
  voice: { title: 'Voice & language', emoji: '🎙️', card: { icon: 'mic-outline', color: 'lilac' } },
  progress: { title: 'Learning progress', emoji: '🌱', card: { icon: 'bar-chart-outline', color: 'mint' } },
  account: { title: 'Parent account', emoji: '🏡', card: { icon: 'key-outline', color: 'yellow' } },
  privacy: { title: 'Privacy & help', emoji: '🛡️', card: { icon: 'shield-checkmark-outline', color: 'blue' } },
  invites: { title: 'Family invites', emoji: '🏡' },
  /** For administrators alone. */
  reviews: { title: 'Class change requests', emoji: '🏡', card: { icon: 'clipboard-outline', color: 'lilac' } },
} as const satisfies Record<string, Section>;

export type ParentSection = keyof typeof parentSections;

export const parentSection = (asked: unknown, administrator: boolean): ParentSection =>
  typeof asked === 'string' && Object.hasOwn(parentSections, asked) && (administrator || asked !== 'reviews') ? (asked as ParentSection) : 'dashboard';

/** Where a parent goes on to once the settings are open. A child’s places also wait until learning is open. */
export function nextAddress(next: unknown, learningOpen: boolean) {
  if (next === 'reminders') return '/reminders';
  if (!learningOpen) return null;
  if (next === 'explore-rupo') return '/explore-rupo';
  return next === 'studio' ? '/story-studio' : null;
}
