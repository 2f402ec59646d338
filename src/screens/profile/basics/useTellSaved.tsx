import { Text } from 'react-native';
import { shownConfirmation, updateProfileBasic } from '@/api/profile';
import type { UserProfile } from '@/api/UserProfile';
import { captureException } from '@/platform/device/crash';
import { hideResponse, showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useNewValue } from './useNewValue';

/** Tells that the profile is saved, and once what has to be confirmed by mail. */
export function useTellSaved() {
  const { editProfile: texts, profileDetails, responseHandler, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const newValue = useNewValue();
  const labelOf = (field: string) => Object.entries(profileDetails).find(([key]) => key === field)?.[1] ?? field;

  return ({ unverifiedFields: waiting = [] }: UserProfile) => {
    const news = waiting.filter(({ shown }) => !shown);
    if (news.length === 0) return void dispatch(showResponse({ message: responseHandler.profileUpdated }));

    for (const { field } of waiting) shownConfirmation(field).catch(captureException);
    const resend = async () => {
      try {
        await updateProfileBasic(Object.fromEntries(waiting.map(({ field, newValue: value }) => [field, value])));
        dispatch(showResponse({ message: texts.resendDone }));
      } catch (error) {
        dispatch(showResponse(error));
      }
    };
    dispatch(showResponse({
      title: texts.validationPending,
      messageAlignLeft: true,
      message: (
        <Text>
          <Text className="font-medium">{texts.updated}</Text>
          {`\n\n${texts.validateFieldsViaEmail}\n\n`}
          {news.map((entry) => (
            <Text key={entry.field}>
              <Text className="font-bold">{labelOf(entry.field)} </Text>
              {`${texts.newValue(newValue(entry))}\n`}
            </Text>
          ))}
          {`\n${texts.resendLong}`}
        </Text>
      ),
      options: [<ButtonBackground key="ok" label={btn.ok} onPress={() => dispatch(hideResponse())} />],
      cancelBtnLabel: texts.resend,
      onClick: () => void resend(),
    }));
  };
}
