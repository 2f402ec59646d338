import type { LikeRecord } from '@/api/LikeRecord';
import type { BackRoute } from '@/navigation/Routes';
import { clearCommentsLikes, clearPostLikes } from '@/state/likes/likesActions';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { fullName } from '@/ui/people/fullName';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { UserListItem } from '@/ui/people/UserListItem';
import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';

interface Props {
  like: LikeRecord;
  onCloseModal?: () => void;
  /** Where the back arrow of the member's page leads. */
  route?: BackRoute;
  showGuestEmail?: boolean;
}

export function Like({ like, onCloseModal, route, showGuestEmail = false }: Props) {
  const { _id, photo, wohnort, zorv, email, inviter, date } = like;
  const { likeComponent: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const openPage = useMemberPage(_id, route);
  const toProfileDetailsHandler = () => {
    onCloseModal?.();
    openPage?.();
    dispatch(clearPostLikes());
    dispatch(clearCommentsLikes());
  };
  const lines = [
    ...(wohnort && zorv ? [wohnort, zorv[0]?.zorvelname] : []),
    ...(email && inviter ? [showGuestEmail ? email : texts.externalGuest, texts.invitedBy(inviter)] : []),
    date && `${configDate(date)} ${setTime(date)}`,
  ];
  return <UserListItem name={fullName(like)} photo={photo} lines={lines} onPress={zorv && openPage && toProfileDetailsHandler} />;
}
