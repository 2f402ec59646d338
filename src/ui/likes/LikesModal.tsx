import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { likersOfComment, likersOfEventComment, likersOfPost } from '@/state/likes/likes';
import {
  clearCommentsLikes, clearEventCommentLikes, clearPostLikes, getCommentsLikesRequest, getEventCommentLikesRequest, getPostLikesRequest,
} from '@/state/likes/likesActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { DataModal } from '@/ui/dialogs/DataModal';
import { Like } from './Like';
import type { LikedKind } from './useLike';

const lists = {
  post: { pages: likersOfPost, ask: getPostLikesRequest, clear: clearPostLikes },
  comment: { pages: likersOfComment, ask: getCommentsLikesRequest, clear: clearCommentsLikes },
  eventComment: { pages: likersOfEventComment, ask: getEventCommentLikesRequest, clear: clearEventCommentLikes },
};

interface Props {
  kind: LikedKind;
  id: string;
  count: number;
  modalTitle: string;
  modalHandler: () => void;
}

export function LikesModal({ kind, id, count, modalTitle, modalHandler }: Props) {
  const dispatch = useAppDispatch();
  const likes = useAppSelector((state) => state.likes);
  const { pages, ask, clear } = lists[typeof kind === 'string' ? kind : 'eventComment'];
  const list = { ...pages.read(likes), loadMore: () => dispatch(ask(id, pages.nextPage(likes), 10)) };
  const isOpen = useIsFocused();
  // The list of another screen may still be open: a push leads on without closing it.
  useLayoutEffect(() => {
    if (isOpen) dispatch(clear());
  }, [isOpen, dispatch, clear]);
  const close = () => {
    modalHandler();
    dispatch(clear());
  };

  return (
    <DataModal
      modalTitle={modalTitle}
      modalHandler={close}
      list={list}
      expected={count}
      keyOf={({ _id, email }) => _id ?? `${email}`}
      renderItem={(like) => <Like like={like} onCloseModal={close} />}
    />
  );
}
