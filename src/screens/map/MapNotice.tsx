import { Fragment } from 'react';
import { Text } from 'react-native';
import { answered } from '@/state/actions/watch';
import { selectCommonState } from '@/state/common';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateBasicDataRequest } from '@/state/users/usersActions';
import { useLanguage, useLanguageContext } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Checkbox } from '@/ui/fields/Checkbox';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextLink } from '@/ui/press/TextLink';

interface Props {
  onClose: () => void;
  /** The notice no longer opens by itself. */
  isSilenced: boolean;
  onSilence: (isSilenced: boolean) => void;
  /** Called when the member has left the map or returned to it. */
  onHidden: () => unknown;
}

/** Says how exact the map is, and lets the member leave it. */
export function MapNotice({ onClose, isSilenced, onSilence, onHidden }: Props) {
  const { map: texts } = useLanguage().privacy;
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { map_ask_user_to_hide } = useAppSelector(selectCommonState);
  const isHidden = Boolean(user && !user.showOnMap);

  const hide = async () => {
    await dispatch(answered(updateBasicDataRequest({ showOnMap: isHidden })));
    await onHidden();
  };

  return (
    <AlertModal showModal modalHandler={onClose} modalTitle={texts.title}>
      <Message />
      <Checkbox label={texts.options.doNotShowAgain} isChecked={isSilenced} setIsChecked={() => onSilence(!isSilenced)} />
      {map_ask_user_to_hide && <Checkbox label={texts.options.doNotShowMeOnMap} isChecked={isHidden} setIsChecked={hide} />}
      <ButtonBackground label={texts.agree} onPress={onClose} containerStyle={{ marginTop: 12 }} />
    </AlertModal>
  );
}

function Message() {
  const { langId, language } = useLanguageContext();
  const { dpd_link } = useAppSelector(selectCommonState);
  const { title, privacyNotice, additionalInfo: info } = language.privacy.map;
  const pieces = [
    { text: privacyNotice },
    { text: title, link: dpd_link },
    { text: info.intro },
    { text: info.inaccurateDisplay, isBold: true },
    { text: info.locationBasis },
    { text: info.noConclusion, isBold: true },
    { text: info.onAddresses, isBold: true },
    { text: info.conclusion },
  ];
  const isSpaced = langId !== 'CIN' && langId !== 'JAP';

  return (
    <Text className="mb-4 font-regular text-sm text-text">
      {pieces.map(({ text, link, isBold }, place) => (
        <Fragment key={place}>
          {isSpaced && place > 0 && !/^[.,]/.test(text) ? ' ' : ''}
          {link ? <TextLink address={link}>{text.trim()}</TextLink> : <Text className={isBold ? 'font-bold' : undefined}>{text.trim()}</Text>}
        </Fragment>
      ))}
    </Text>
  );
}
