import { useWindowDimensions, View } from 'react-native';
import type { PostRecord } from '@/api/PostRecord';
import { likersOfPost } from '@/state/likes/likes';
import { clearPostLikes, getPostLikesRequest } from '@/state/likes/likesActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { PagedList } from '@/ui/lists/PagedList';
import { Like } from './Like';

interface Props {
  post: PostRecord;
  modalTitle: string;
  modalHandler: () => void;
}

const rowHeight = 92;

export function PostLikesModal({ post, modalTitle, modalHandler }: Props) {
  const dispatch = useAppDispatch();
  const likes = useAppSelector((state) => state.likes);
  const { height } = useWindowDimensions();
  const list = {
    ...likersOfPost.read(likes),
    loadMore: () => dispatch(getPostLikesRequest(post._id, likersOfPost.nextPage(likes), 10)),
  };
  const close = () => {
    modalHandler();
    dispatch(clearPostLikes());
  };
  const wanted = Math.max(300, (post.liked_users?.length ?? 0) * rowHeight);

  return (
    <DialogFrame title={modalTitle} onClose={close}>
      <View style={{ height: Math.min(wanted, height * 0.75) }}>
        <PagedList list={list} keyOf={({ _id, email }) => _id ?? `${email}`} renderItem={(like) => <Like like={like} onCloseModal={close} />} />
      </View>
    </DialogFrame>
  );
}
