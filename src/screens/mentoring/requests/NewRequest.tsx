import { Text, View } from 'react-native';
import { mentoringSendRequest, type MentoringMember } from '@/api/mentoring';
import { config, theme } from '@/platform/config';
import { getMentoringRequests, selectMentoringRequests } from '@/state/mentoring/mentoring';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextField } from '@/ui/writing/TextField';
import { Advice } from '../Advice';
import { useClose } from './useClose';
import { useLetter } from './useLetter';

export function NewRequest({ mentor, mentoringRegions }: { mentor: MentoringMember; mentoringRegions?: string[] }) {
  const { mentoring: { requests: texts }, mentoringScreen, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const close = useClose();
  const { name = '', lastname = '', isMentor } = useAppSelector(selectUser) ?? {};
  const { outgoingRequests } = useAppSelector(selectMentoringRequests);
  const letter = useLetter(`mentoring/request/${mentor._id}`, mentoringScreen.withReguards(name, lastname));
  const mayAsk = !config.VUD_MENTORING || outgoingRequests.length === 0;

  const find = async () => (await dispatch(getMentoringRequests()).unwrap()).outgoingRequests.find(({ receiver, status }) => receiver._id === mentor._id && status === 'sent');
  const send = async () => {
    await letter.send<unknown>((text, media) => mentoringSendRequest(mentor._id, text, media, mentoringRegions), find);
    await dispatch(getMentoringRequests());
    dispatch(showResponse({ title: mentoringScreen.requestTitle, message: texts.requestSuccess }));
    close();
  };

  return (
    <>
      {!isMentor && (
        <Advice>
          <Text className="underline">{mentoringScreen.startRequest}</Text>
          {'\n'}
          <Text className="font-medium">{mentoringScreen.startDesc}</Text>
          {'\n\n'}
          <Text className="underline">{mentoringScreen.notice}</Text> {mentoringScreen.noticeDesc.replace(/\s+/g, ' ')}
        </Advice>
      )}
      <Text className="font-heading-bold text-base text-text">{texts.invitaionText}</Text>
      <TextField label={texts.invitaionText} {...letter.field} />
      <View>
        {mayAsk && <ButtonBackground label={texts.sendRequest} disabled={!letter.isReady} onPress={send} />}
        <ButtonBackground label={btn.declineReqBtn} background={theme.BUTTON_SECONDARY} onPress={close} />
      </View>
    </>
  );
}
