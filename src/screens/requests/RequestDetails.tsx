import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { shownRequest } from '@/state/requests/requests';
import { clearRequest, declineRequestRequest, getRequestRequest, handleRequestRequest } from '@/state/requests/requestsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { MemberHeader } from '@/ui/people/MemberHeader';
import { ButtonBackground } from '@/ui/press/ButtonBackground';

export function RequestDetails() {
  const { outRequestScreen, btn } = useLanguage();
  const { type, sender } = useRouteParams<'RequestDetails'>();
  const dispatch = useAppDispatch();
  const { record, failed } = shownRequest.read(useAppSelector(({ requests }) => requests), sender._id);
  useEffect(() => {
    dispatch(getRequestRequest(type, sender._id));
    return () => void dispatch(clearRequest());
  }, [dispatch, type, sender._id]);
  // The request may have been answered or withdrawn elsewhere.
  useEffect(() => {
    if (failed) navigationService.navigate('Requests');
  }, [failed]);

  /** The list of requests shows what becomes of the answer. */
  const answer = (request: Action) => {
    dispatch(request);
    navigationService.navigate('Requests');
  };
  return (
    <Layout headerComponent={<BackButton title={outRequestScreen.backButton} route="Requests" />}>
      <MemberHeader sender={sender} route="Requests" />
      {record ? (
        <ScrollView contentContainerClassName="gap-6 p-4" keyboardShouldPersistTaps="handled">
          <View className="gap-1">
            <Text role="heading" aria-level={2} className="font-heading-bold text-base text-text">{outRequestScreen.backButton}</Text>
            <Text selectable className="font-regular text-base text-text">{record.message}</Text>
          </View>
          {type === 'pendingrequest' ? (
            <View>
              <ButtonBackground label={btn.acceptReqBtn} onPress={() => answer(handleRequestRequest('add', sender._id))} />
              <ButtonBackground label={btn.declineBtn} background={theme.BUTTON_SECONDARY} onPress={() => answer(handleRequestRequest('decline', sender._id))} />
            </View>
          ) : (
            <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={() => answer(declineRequestRequest(sender._id))} />
          )}
        </ScrollView>
      ) : (
        <View className="flex-1"><Loader isLoading /></View>
      )}
    </Layout>
  );
}
