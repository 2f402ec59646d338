import type { PostRecord } from '@/api/PostRecord';

type PostDate = [what: 'posted' | 'commented' | 'editedAt', date: string | undefined];

const time = (date: string) => new Date(date).getTime();

/** The last event of a post. A comment counts before a change of the same moment. */
export function postDate({ createdAt, editedAt, lastCommentedAt }: PostRecord): PostDate {
  if (!editedAt && !lastCommentedAt) return ['posted', createdAt];
  if (!editedAt || (lastCommentedAt && time(lastCommentedAt) >= time(editedAt))) return ['commented', lastCommentedAt];
  return ['editedAt', editedAt];
}
