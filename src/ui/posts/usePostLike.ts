import type { PostRecord } from '@/api/PostRecord';
import { likePostRequest, unlikePostRequest } from '@/state/likes/likesActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';

/** A like shows at once, and for good when the server has taken it. */
export function usePostLike({ _id, liked_users = [] }: PostRecord) {
  const dispatch = useAppDispatch();
  const ownId = useAppSelector(selectUser)?._id;
  const wished = useAppSelector(({ likes }) => likes.wishedLikes[_id]?.liked);
  const others = liked_users.filter((id) => id !== ownId).length;
  const liked = wished ?? others < liked_users.length;

  const likePostHandler = () => {
    if (ownId) dispatch(liked ? unlikePostRequest(ownId, _id) : likePostRequest(ownId, _id));
  };
  return { liked, count: others + (liked ? 1 : 0), likePostHandler };
}
