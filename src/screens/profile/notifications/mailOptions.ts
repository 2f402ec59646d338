import type { MailingNotifyOptions } from '@/api/UserProfile';

const on = { enabled: true };

/** What the member gets mails about. Two kinds can't be switched off here; what the record doesn't name stays unnamed. */
export const mailOptions = (stored: MailingNotifyOptions | undefined, ownPosts: boolean): MailingNotifyOptions => ({
  ...(stored ?? { contactRequests: on, messages: on, comments: on, clubMember: on, ownPosts: { enabled: ownPosts } }),
  events: on,
  posts: on,
});
