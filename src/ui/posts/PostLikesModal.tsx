import type { PostRecord } from '@/api/PostRecord';
import { likersOfPost } from '@/state/likes/likes';
import { clearPostLikes, getPostLikesRequest } from '@/state/likes/likesActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DataModal } from '@/ui/dialogs/DataModal';
import { Like } from './Like';

interface Props {
  post: PostRecord;
  modalTitle: string;
  modalHandler: () => void;
}

export function PostLikesModal({ post, modalTitle, modalHandler }: Props) {
  const dispatch = useAppDispatch();
  const likes = useAppSelector((state) => state.likes);
  const list = {
    ...likersOfPost.read(likes),
    loadMore: () => dispatch(getPostLikesRequest(post._id, likersOfPost.nextPage(likes), 10)),
  };
  const close = () => {
    modalHandler();
    dispatch(clearPostLikes());
  };

  return (
    <DataModal
      modalTitle={modalTitle}
      modalHandler={close}
      list={list}
      expected={post.liked_users?.length}
      keyOf={({ _id, email }) => _id ?? `${email}`}
      renderItem={(like) => <Like like={like} onCloseModal={close} />}
    />
  );
}
