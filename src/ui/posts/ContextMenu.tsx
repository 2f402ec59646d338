import type { PostRecord } from '@/api/PostRecord';
import { theme } from '@/platform/config';
import { editPost } from '@/state/news/editing';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { BottomSheetWrapper } from '@/ui/dialogs/BottomSheetWrapper';
import { Icon, type IconName } from '@/ui/icons/Icon';
import type { Pinning } from './pinRequest';
import type { PostRights } from './postRights';
import { usePostActions } from './usePostActions';

const icon = (name: IconName) => <Icon name={name} color={theme.BUTTON_PRIMARY} />;
const { Section, Separator, Button, BoxContainer, BoxButton } = BottomSheetWrapper;

interface Props {
  post: PostRecord;
  kreiseId?: string;
  permissions: PostRights;
  scrollToTop: () => void;
  setLoading: (loading: boolean) => void;
}

export function ContextMenu({ post, kreiseId, permissions, scrollToTop, setLoading }: Props) {
  const { post: texts, privacy } = useLanguage();
  const dispatch = useAppDispatch();
  const { pin } = texts.actions;
  const actions = usePostActions({ post, type: kreiseId ? 'kreise' : 'news', scrollToTop, setLoading });
  const isShownToGuests = post.showToGuests === 'yes';
  const pinButton = (pinning: Exclude<Pinning, 'once'>) => <BoxButton label={pin[pinning]} icon={icon('pin')} onPress={() => actions.pinPost(pinning)} />;

  return (
    <>
      {permissions.allowDelete && (
        <Section>
          {permissions.allowEdit && (
            <>
              <Button label={texts.editPostLabel} icon={icon('pencil-outline')} onPress={() => dispatch(editPost(post, kreiseId ?? 'news'))} />
              <Separator />
            </>
          )}
          <Button label={texts.deletePostLabel} icon={icon('trash-can-outline')} onPress={actions.openDeleteModal} />
          {permissions.allowChangeGuestVisibility && post.showToGuests && (
            <>
              <Separator />
              <Button
                label={isShownToGuests ? privacy.post.ifShown : privacy.post.ifHidden}
                icon={icon(isShownToGuests ? 'eye-off' : 'eye')}
                onPress={actions.handleShowToGuests}
              />
            </>
          )}
        </Section>
      )}
      {permissions.allowPin && (
        <>
          <Section>
            {post.pinToTop && <Button label={pin.unpin} icon={icon('chevron-down')} onPress={actions.unpinPost} />}
            {post.pinToTop && <Separator />}
            <Button label={pin.once} icon={icon('chevron-up')} onPress={() => actions.pinPost('once')} />
          </Section>
          <BoxContainer>{[pinButton('d3'), pinButton('d5')]}</BoxContainer>
          <BoxContainer>{[pinButton('w1'), pinButton('w2')]}</BoxContainer>
        </>
      )}
    </>
  );
}
