import { useState } from 'react';
import { View } from 'react-native';
import { theme } from '@/platform/config';
import { KeyboardScrollView } from '@/platform/fields/KeyboardScrollView';
import { sendRequestRequest } from '@/state/requests/requestsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { answered } from '@/state/actions/watch';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { useWayBack } from '@/ui/frame/useWayBack';
import { Input } from '@/ui/fields/Input';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

export function OutRequestScreen() {
  const { outRequestScreen: texts, profileDetails, btn } = useLanguage();
  const { user: receiver } = useRouteParams<'OutRequest'>();
  const dispatch = useAppDispatch();
  const own = useAppSelector(selectUser);
  const [typed, setTyped] = useState<string>();
  const goBack = useWayBack({ isTaken: true });
  const message = typed ?? texts.requestMessage(own?.name ?? '', own?.lastname ?? '');

  const send = async () => {
    await dispatch(answered(sendRequestRequest(receiver._id, message, profileDetails.sendRequestSuccessLabel)));
    goBack();
  };
  return (
    <Layout headerComponent={<BackButton title={texts.backButton} />}>
      <MemberHeader sender={receiver} route="Requests" />
      <KeyboardScrollView contentContainerClassName="gap-4 p-4">
        <Input multiline radius={16} label={texts.backButton} placeholder="" value={message} onChangeText={setTyped} className="max-h-none min-h-[100px] align-top" />
        <View>
          <ButtonBackground label={btn.sendBtn} onPress={send} />
          <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={goBack} />
        </View>
      </KeyboardScrollView>
    </Layout>
  );
}
