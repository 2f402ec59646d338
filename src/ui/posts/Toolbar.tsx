import { useEffect } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { PostRecord } from '@/api/PostRecord';
import { theme } from '@/platform/config';
import { getKreiseAdminPermissions } from '@/state/kreise/kreise';
import { circleOf } from '@/state/news/feed';
import { renewPost } from '@/state/news/news';
import { isMe, ownId } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useSpokenNames } from '@/texts/spokenNames';
import { BottomSheetWrapper } from '@/ui/dialogs/BottomSheetWrapper';
import { Icon } from '@/ui/icons/Icon';
import { ContextMenu } from './ContextMenu';
import { postRights } from './postRights';

interface Props {
  post: PostRecord;
  kreiseId?: string;
  scrollToTop: () => void;
  setLoading: (loading: boolean) => void;
}

/** The pin of a pinned post, and its menu for those who may change it. */
export function Toolbar({ post, kreiseId, scrollToTop, setLoading }: Props) {
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const circle = circleOf(post) ?? '';
  const rights = useAppSelector((state) => {
    const { common: { admin_can_delete_posts }, kreise: { kreiseAdminPermissions } } = state;
    return postRights({ post, user: selectUser(state), admin_can_delete_posts, granted: kreiseAdminPermissions[circle] });
  }, shallowEqual);

  const asksForRights = rights.allowPin && !isMe(post.sender);
  useEffect(() => {
    if (asksForRights) void dispatch(getKreiseAdminPermissions({ kreiseId: circle, adminId: ownId() }));
  }, [asksForRights, circle, dispatch]);

  if (!post.pinToTop && !rights.showMenu) return null;
  return (
    <View className="flex-row items-center gap-1">
      {post.pinToTop && (
        <View className="h-7 w-7 items-center justify-center rounded-full bg-secondary">
          <Icon name="pin" size={18} color="white" />
        </View>
      )}
      {rights.showMenu && (
        <BottomSheetWrapper entry={post._id}>
          <BottomSheetWrapper.Trigger label={spoken('more')} style={{ alignItems: 'center' }} onPress={() => dispatch(renewPost(post._id))}>
            <View className="h-7 w-7 items-center justify-center rounded-full bg-surface">
              <Icon name="dots-horizontal" size={20} color={theme.BUTTON_SECONDARY} />
            </View>
          </BottomSheetWrapper.Trigger>
          <BottomSheetWrapper.Modal>
            <ContextMenu post={post} kreiseId={kreiseId} permissions={rights} scrollToTop={scrollToTop} setLoading={setLoading} />
          </BottomSheetWrapper.Modal>
        </BottomSheetWrapper>
      )}
    </View>
  );
}
