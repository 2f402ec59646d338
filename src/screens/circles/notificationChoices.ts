import type { KreisNotificationKey, KreisRecord } from '@/api/kreise';
import type { UserProfile } from '@/api/UserProfile';

export const KreisNotificationOptions = {
  push: { SINGLE: 'single', oneYear: 12, forever: 9999 },
  email: { SINGLE: 'single', oneYear: 12, forever: 9999, SUMMARY_DAY: 'summary-day', SUMMARY_TWICE: 'summary-twice', SUMMARY_ONCE: 'summary-once' },
  newUser: { OFF: 'off', PUSH: 'push', EMAIL: 'email', PUSH_AND_EMAIL: 'push_and_email' },
  statistic: { off: 'off', ownPosts: 'ownPosts' },
} as const;

type NotificationChoice = 'SINGLE' | 'oneYear' | 'forever' | 'SUMMARY_DAY' | 'SUMMARY_TWICE' | 'SUMMARY_ONCE' | 'OFF' | 'PUSH' | 'EMAIL' | 'PUSH_AND_EMAIL' | 'off' | 'ownPosts';

export const choicesOf = (key: KreisNotificationKey) => Object.entries(KreisNotificationOptions[key]) as [NotificationChoice, string | number][];

/** With "always_on" there is nothing to choose. */
export const isOffered = (key: KreisNotificationKey, { notificationSettings }: KreisRecord) => {
  if (key === 'newUser' || key === 'statistic') return true;
  const setting = notificationSettings?.[key];
  return Boolean(setting) && setting !== 'always_on';
};

const day = 86_400_000;

/** A mute is stored as its end. The tolerance is for a phone whose clock is a day slow. */
function muteUntil(end: number, now: number): NotificationChoice {
  const left = end - now;
  if (left <= 0) return 'SINGLE';
  return left > 367 * day ? 'forever' : 'oneYear';
}

export function chosenOf(key: KreisNotificationKey, { id, notificationSettings }: KreisRecord, user: Pick<UserProfile, 'kreiseSettings'> | null, now: number): NotificationChoice {
  const stored: unknown = user?.kreiseSettings?.[id]?.[key] ?? notificationSettings?.[key];
  const named = choicesOf(key).find(([, value]) => value === stored)?.[0];
  if (named) return named;
  if (key === 'newUser') return 'OFF';
  if (key === 'statistic') return 'off';
  if (stored === 'off' || stored === false) return 'forever';
  const end = typeof stored === 'string' ? Date.parse(stored) : NaN;
  return Number.isNaN(end) ? 'SINGLE' : muteUntil(end, now);
}
