import { useState } from 'react';
import { Text, View } from 'react-native';
import { generateSocialText } from '@/api/posts';
import { theme } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { sendOnce } from '@/state/drafts/sending';
import { createSocialMediaPost, setSocialMediaPostInitialState } from '@/state/news/news';
import type { SocialMediaPostDraft } from '@/state/news/socialMediaPost';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { leaveAsSent } from '@/ui/dialogs/leaveAsSent';
import { Loader } from '@/ui/frame/Loader';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextLink } from '@/ui/press/TextLink';
import { TextField } from '@/ui/writing/TextField';
import { SuggestButton } from './SuggestButton';
import { useSuggestion } from './useSuggestion';

/** Asks whether the pictures of a new post may be shown on the association's own channels, and with which words. */
export function SocialMediaModal({ draft }: { draft: SocialMediaPostDraft }) {
  const { global } = useLanguage();
  const dispatch = useAppDispatch();
  const { support_email, support_phone } = useAppSelector(selectCommonState);
  const { originalText, media, kreiseId, value: fixedText } = draft;
  const [isAgreed, setIsAgreed] = useState(false);
  const [editable, setEditable] = useState(false);
  const [isHidden, setIsHidden] = useState(false);
  const caption = useSuggestion({
    ask: (controller) => generateSocialText(originalText, controller),
    otherwise: originalText,
    onAnswer: () => setIsHidden(false),
  });
  const value = editable || originalText ? caption.value : fixedText;
  const close = () => void dispatch(setSocialMediaPostInitialState());

  const agree = () => {
    setIsAgreed(true);
    if (originalText) void caption.generate();
  };
  const edit = () => {
    setEditable(true);
    if (!originalText) caption.type(global.userSharedNewPicture);
  };
  /** A refused caption can be sent again. */
  const publish = async () => {
    const request = () => dispatch(createSocialMediaPost({ kreiseId: [kreiseId].flat(), value, media })).unwrap();
    await dispatch(sendOnce<unknown>('social media', [value, media], request, leaveAsSent));
    close();
  };

  if (!isAgreed) {
    return (
      <AlertModal showModal modalTitle={global.socialMedia} message={global.usePhoto} modalHandler={close}>
        <Text className="mb-4 text-center font-regular text-xs text-muted">{global.postWarning1}</Text>
        <ButtonBackground label={global.yes} onPress={agree} />
        <ButtonBackground label={global.no} background={theme.BUTTON_SECONDARY} onPress={close} />
      </AlertModal>
    );
  }
  return (
    <AlertModal showModal={!isHidden} modalTitle={global.socialMedia} message={global.generatedText} modalHandler={caption.loading ? () => setIsHidden(true) : close}>
      <View>
        <TextField value={value} onChangeHandler={caption.type} label={global.socialMedia} disabled={!editable} />
        <Loader isLoading={caption.loading} />
      </View>
      <Text className="my-4 text-center font-regular text-xs text-muted">
        {global.postWarning2}
        <TextLink address={`mailto:${support_email}`}>{support_email}</TextLink>
        {global.postWarning3}
        <TextLink address={`tel:${support_phone.replaceAll(' ', '')}`}>{support_phone}</TextLink>.
      </Text>
      <View className="flex-row flex-wrap items-start justify-center gap-x-3">
        <ButtonBackground label={global.fits} buttonWidth="auto" disabled={value === '' || caption.loading} onPress={publish} />
        {originalText !== '' && <SuggestButton suggestion={caption} onPress={() => caption.generate()} />}
        <ButtonBackground
          label={editable ? global.cancel : global.change}
          buttonWidth="auto"
          background={theme.BUTTON_SECONDARY}
          onPress={editable ? close : edit}
        />
      </View>
    </AlertModal>
  );
}
