import { useState } from 'react';
import { View } from 'react-native';
import { refuseGuest } from '@/state/refuseGuest';
import { store, useAppDispatch } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { CommentsLikeButton } from './CommentsLikeButton';
import { useLike, type LikedKind, type LikedRecord } from './useLike';

const LikesModal = lazyScreen(async () => (await import('./LikesModal')).LikesModal);

const usualTitle = (count: number) => `Likes (${count})`;

interface Props {
  kind: LikedKind;
  record: LikedRecord;
  /** The title of the list of members. */
  titleOf?: (count: number) => string;
  tinted?: boolean;
}

/** A button to like a post or comment, and the list of who does. */
export function Likes({ kind, record, titleOf = usualTitle, tinted }: Props) {
  const dispatch = useAppDispatch();
  const { count, ...like } = useLike(kind, record);
  const [isOpen, setIsOpen] = useState(false);

  const showModalHandler = () => {
    if (selectIsGuest(store.getState())) dispatch(refuseGuest('likes'));
    else setIsOpen(true);
  };

  return (
    <View>
      <CommentsLikeButton {...like} count={count} showModalHandler={showModalHandler} tinted={tinted} />
      {isOpen && (
        <LateDialog>
          <LikesModal kind={kind} id={record._id} count={count} modalTitle={titleOf(count)} modalHandler={() => setIsOpen(false)} />
        </LateDialog>
      )}
    </View>
  );
}
