import { useState } from 'react';
import { Text, View } from 'react-native';
import type { MentoringMember, MentoringRequest } from '@/api/mentoring';
import { theme } from '@/platform/config';
import { changeRequest } from '@/state/mentoring/mentoring';
import { sendReasons } from '@/state/mentoring/sendReasons';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextField } from '@/ui/writing/TextField';
import { useClose } from './useClose';
import { useLetter } from './useLetter';

interface Props {
  mentee: MentoringMember;
  request: MentoringRequest;
}

export function MentorsAnswer({ mentee, request }: Props) {
  const { mentoring: { requests: texts }, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const close = useClose();
  const [isDeclining, setIsDeclining] = useState(false);
  const accept = async () => {
    await dispatch(changeRequest({ request, status: 'accepted' })).unwrap();
    close();
  };

  if (isDeclining) return <Rejection mentee={mentee} request={request} onClose={close} />;
  return (
    <>
      {request.status === 'sent' && (
        <>
          <ButtonBackground label={texts.approveRequest} onPress={accept} />
          <ButtonBackground label={texts.rejectRequest} background={theme.ERROR_PRIMARY} onPress={() => setIsDeclining(true)} />
        </>
      )}
      <ButtonBackground label={btn.declineReqBtn} background={theme.BUTTON_SECONDARY} onPress={close} />
    </>
  );
}

function Rejection({ mentee, request, onClose }: Props & { onClose: () => void }) {
  const { mentoring: { requests: texts }, mentoringScreen, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const { name = '', lastname = '' } = useAppSelector(selectUser) ?? {};
  const letter = useLetter(`mentoring/rejection/${request._id}`, mentoringScreen.rejectionMessage(name, lastname));

  const reject = async () => {
    await letter.send(async (text, media) => {
      await dispatch(changeRequest({ request, status: 'declined' })).unwrap();
      void dispatch(sendReasons(mentee, text, media));
    });
    onClose();
  };

  return (
    <View className="gap-4">
      <Text className="font-heading-bold text-base text-text">{texts.rejectionText}</Text>
      <TextField label={texts.rejectionText} {...letter.field} />
      <View>
        <ButtonBackground label={mentoringScreen.rejectRequest} disabled={!letter.isReady} onPress={reject} />
        <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={onClose} />
      </View>
    </View>
  );
}
