import type { Liker } from '@/api/LikeRecord';
import {
  likeCommentRequest, likeEventCommentRequest, likePostRequest, unlikeCommentRequest, unlikeEventCommentRequest, unlikePostRequest,
} from '@/state/likes/likesActions';
import { isMe, ownId } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** A post, a comment on one, or a comment on an event. */
export type LikedKind = 'post' | 'comment' | { eventId: string };

export interface LikedRecord {
  _id: string;
  liked_users?: Liker[];
}

function request(kind: LikedKind, like: boolean, ownId: string, id: string) {
  if (kind === 'post') return like ? likePostRequest(ownId, id) : unlikePostRequest(ownId, id);
  if (kind === 'comment') return like ? likeCommentRequest(ownId, id) : unlikeCommentRequest(ownId, id);
  return like ? likeEventCommentRequest(kind.eventId, ownId, id) : unlikeEventCommentRequest(kind.eventId, ownId, id);
}

/** A like shows at once. It goes again if the server refuses it. */
export function useLike(kind: LikedKind, { _id, liked_users = [] }: LikedRecord) {
  const dispatch = useAppDispatch();
  const wished = useAppSelector(({ likes }) => likes.wishedLikes[_id]?.liked);
  const others = liked_users.filter((liker) => !isMe(liker)).length;
  const liked = wished ?? others < liked_users.length;

  const likeHandler = () => void dispatch(request(kind, !liked, ownId(), _id));
  return { liked, count: others + (liked ? 1 : 0), likeHandler };
}
