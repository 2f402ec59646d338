import { mentoringRepetEmail, type MentoringRequest } from '@/api/mentoring';
import { theme } from '@/platform/config';
import { sendOnce } from '@/state/drafts/sending';
import { changeRequest } from '@/state/mentoring/mentoring';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { leaveAsSent } from '@/ui/dialogs/leaveAsSent';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useClose } from './useClose';

export function OwnRequest({ request }: { request: MentoringRequest }) {
  const { mentoring: { requests: texts }, mentoringScreen, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const close = useClose();

  const withdraw = async () => {
    if (!(await confirm({ title: texts.sureRetractRequest }))) return;
    await dispatch(changeRequest({ request, status: 'cancelled' })).unwrap();
    dispatch(showResponse({ message: texts.requestRetracted }));
    close();
  };
  const remind = async () => {
    const mail = async () => {
      await mentoringRepetEmail(request._id);
      return true;
    };
    const isSent = await dispatch(sendOnce<boolean>(`mentoring/reminder/${request._id}`, new Date().toDateString(), mail, leaveAsSent));
    if (isSent) dispatch(showResponse({ title: mentoringScreen.requestTitle, message: mentoringScreen.reminderSuccess }));
  };

  return (
    <>
      {request.status === 'sent' && (
        <>
          <ButtonBackground label={mentoringScreen.withdrawRequest} background={theme.ERROR_PRIMARY} onPress={withdraw} />
          <ButtonBackground label={mentoringScreen.reminder} onPress={remind} />
        </>
      )}
      <ButtonBackground label={btn.declineReqBtn} background={theme.BUTTON_SECONDARY} onPress={close} />
    </>
  );
}
