import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { RequestType } from '@/api/requests';
import type { UserProfile } from '@/api/UserProfile';
import { navigationService } from '@/navigation/navigationService';
import { answered } from '@/state/actions/watch';
import { usePull } from '@/state/lists/usePull';
import { selectIncRequests, selectOutRequests } from '@/state/requests/requests';
import { getUserRequestsRequest } from '@/state/requests/requestsActions';
import { store, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { PagedList } from '@/ui/lists/PagedList';
import { section } from '@/ui/lists/section';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { wholeList } from '@/ui/lists/wholeList';
import { fullName } from '@/ui/people/fullName';
import { UserListItem } from '@/ui/people/UserListItem';

const load = () => void store.dispatch(getUserRequestsRequest());

export function RequestsScreen() {
  const { screenTitles, requestsLabels } = useLanguage();
  const state = useAppSelector(({ requests }) => requests);
  useFocusEffect(load);
  // A new request is loaded even if this screen is open already.
  const unread = useAppSelector(({ notifications }) => notifications.request.length);
  const known = useRef(unread);
  useEffect(() => {
    if (unread > known.current) load();
    known.current = unread;
  }, [unread]);
  const pull = usePull(() => store.dispatch(answered<undefined>(getUserRequestsRequest())));

  const rows = [
    ...section(requestsLabels.receiveLabel, selectIncRequests(state).map((request) => ({ ...request, type: 'pendingrequest' as const }))),
    ...section(requestsLabels.sentLabel, selectOutRequests(state).map((request) => ({ ...request, type: 'sentrequest' as const }))),
  ];
  const list = {
    ...wholeList(rows),
    loading: state.requestsIsLoading && rows.length === 0, // rows that are shown already are renewed without a spinner
    failed: state.requestsFailure !== null,
    reason: state.requestsFailure?.reason,
    loadMore: load,
    ...pull,
  };
  return (
    <Layout headerComponent={<HeaderBar title={screenTitles.contactReqTitle} />}>
      <PagedList list={list} renderItem={(row) => ('title' in row ? <SectionTitle title={row.title} /> : <RequestItem {...row} />)} />
    </Layout>
  );
}

function RequestItem({ type, member }: { type: RequestType; member: UserProfile }) {
  const { photo, wohnort, zorv } = member;
  const open = () => navigationService.navigate('RequestDetails', { type, sender: member });
  return <UserListItem name={fullName(member)} photo={photo} lines={[wohnort, zorv?.[0]?.zorvelname]} onPress={open} />;
}
