import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import type { MentoringRequest } from '@/api/mentoring';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { changeRequest, getMentoringRequests } from '@/state/mentoring/mentoring';
import { isOver } from '@/state/mentoring/requests';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { fullName } from '@/ui/people/fullName';
import { UserListItem } from '@/ui/people/UserListItem';
import { ActionButton } from '@/ui/press/ActionButton';

/** A request or mentorship, shown by the name of the other side. */
export function MenteeSearchItem({ request, isMentor }: { request: MentoringRequest; isMentor: boolean }) {
  const { mentoring, mentoringScreen: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [isOpening, setIsOpening] = useState(false);
  const user = isMentor ? request.sender : request.receiver;
  const isMentorship = request.status === 'accepted';

  /** Reads the request again. Without an answer, the row's own record has to do. */
  const readAnew = async () => {
    const answer = await dispatch(getMentoringRequests());
    if (!getMentoringRequests.fulfilled.match(answer)) return request;
    return Object.values(answer.payload).flat().find(({ _id }) => _id === request._id);
  };
  const open = async () => {
    setIsOpening(true);
    const fresh = await readAnew();
    setIsOpening(false);
    if (!fresh || isOver(fresh) || !navigation.isFocused()) return;
    if (fresh.status === 'accepted' && !isMentor) {
      const params = { user: fresh.receiver, backRoute: navigationService.here() };
      navigationService.navigate('MentoringScreen', { screen: 'SearchTab', params: { screen: 'MentoringProfileDetailsScreen', params } });
    } else {
      navigationService.navigate('MentoringScreen', { screen: 'MentorTab', params: { screen: 'MentoringRequestDetailsScreen', params: { user, request: fresh } } });
    }
  };

  const end = async () => {
    const { name = '', lastname = '' } = user;
    const title = isMentor ? texts.stopMentoringMessageMentor(name, lastname) : texts.stopMentoringMessageMentee(name, lastname);
    if (await confirm({ title })) await dispatch(changeRequest({ request, status: 'finished' })).unwrap();
  };

  return (
    <View className="mx-4 mb-2 rounded-card border border-surface bg-background-primary">
      <UserListItem
        name={fullName(user)}
        photo={user.photo}
        status={user.status}
        sign={isOpening && <ActivityIndicator color={theme.BUTTON_SECONDARY} />}
        onPress={open}
      />
      {isMentorship && (
        <View className="items-end px-4 pb-3">
          <ActionButton text={mentoring.requests.cancelMentoring} variant="text" textColor={theme.ERROR_PRIMARY} styleButton={{ borderWidth: 1, borderColor: theme.ERROR_PRIMARY }} onPress={end} />
        </View>
      )}
      {request.status === 'sent' && <Text className="px-4 pb-3 text-right font-regular text-sm text-muted">{texts.decisionOpen}</Text>}
      {!isMentorship && !isMentor && <Text className="px-4 pb-2 text-center font-regular text-xs text-muted">{texts.clickMentor}</Text>}
    </View>
  );
}
