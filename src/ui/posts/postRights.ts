import type { KreisAdminPermissions } from '@/api/kreise';
import type { PostRecord } from '@/api/PostRecord';
import type { UserProfile } from '@/api/UserProfile';
import { circleOf } from '@/state/news/feed';

export const administers = (user: UserProfile | null, post: PostRecord) =>
  Boolean(user?.kreiseAdmin?.some(({ kreise }) => kreise === circleOf(post)));

interface Situation {
  post: PostRecord;
  user: UserProfile | null;
  admin_can_delete_posts: boolean;
  /** What the member may do as an administrator of the post's circle, once that is known. */
  granted?: KreisAdminPermissions;
}

/** The entries of a post's menu. */
export function postRights({ post, user, admin_can_delete_posts, granted }: Situation) {
  const isOwner = user !== null && post.sender?._id === user._id;
  const isAdmin = administers(user, post);
  const mayDeleteOthers = granted ? Boolean(granted.permissions.DELETE_POSTS) : isAdmin;
  return {
    showMenu: isAdmin || isOwner,
    allowEdit: isOwner && !post.isEvent && !post.isEmailPost,
    allowDelete: isOwner || (admin_can_delete_posts && mayDeleteOthers),
    allowPin: isAdmin,
    allowChangeGuestVisibility: isOwner,
  };
}

export type PostRights = ReturnType<typeof postRights>;
