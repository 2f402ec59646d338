import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { KreisRecord } from '@/api/kreise';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { getKreise, getKreiseById, getUserKreise, otherKreise, ownKreise, selectKreisLists, sendKreiseRequest } from '@/state/kreise/kreise';
import { oneAfterOther } from '@/state/lists/oneAfterOther';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useOwnRecord } from '@/state/users/useOwnRecord';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { EmptyList } from '@/ui/lists/EmptyList';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { KreiseItem } from './KreiseItem';
import { OpenKreis } from './OpenKreis';

type Row = KreisRecord | { id: string; heading?: string };

/** A heading over its circles, once it is known whether there are any. */
function section(name: string, title: string, circles: readonly KreisRecord[], count: number | null): Row[] {
  if (count === null) return [];
  return [{ id: name, heading: title }, ...(circles.length > 0 ? circles : [{ id: `no ${name}`, heading: undefined }])];
}

/** The own circles, then the others. */
export function KreiseList() {
  const { circles: texts, screenTitles, global } = useLanguage();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const state = useAppSelector(selectKreisLists, shallowEqual);
  const [query, setQuery] = useState('');
  const [asked, setAsked] = useState<KreisRecord>();
  const own = { ...ownKreise.read(state), loadMore: () => void dispatch(getUserKreise({ page: ownKreise.nextPage(state), query })) };
  const others = { ...otherKreise.read(state), loadMore: () => void dispatch(getKreise({ page: otherKreise.nextPage(state), query })) };
  useOwnRecord(); // others add members, and remove circles
  useEffect(() => void OpenKreis.prepare(), []);

  const search = (text: string) => {
    setQuery(text);
    void dispatch(getUserKreise({ page: 1, query: text }));
  };
  const list = {
    ...oneAfterOther(own, others),
    items: [
      ...section('own', texts.circlesTitle, own.items, state.ownerKreiseCount),
      ...section('others', texts.noCirclesTitle, others.items, state.kreiseCount),
    ],
    about: own.about,
    refresh: () => search(query),
  };

  const enter = ({ id: kreiseId }: KreisRecord) =>
    navigationService.navigate('KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId, backRoute: ['KreiseStack', { screen: 'Kreise' }] } });
  const open = async (kreis: KreisRecord) => {
    if (kreis.is_subscribed) {
      void dispatch(getKreiseById({ id: kreis.id, known: kreis }));
      return enter(kreis);
    }
    const { privacyStatus, is_subscribed, request } = await dispatch(getKreiseById({ id: kreis.id })).unwrap();
    if (!navigation.isFocused()) return;
    if (privacyStatus !== 'request' || is_subscribed) enter(kreis);
    else if (request) dispatch(showResponse({ message: global.requestAlreadySent }));
    else setAsked(kreis);
  };

  const renderRow = (row: Row) => {
    if (!('heading' in row)) return <KreiseItem kreis={row} onPress={() => open(row)} />;
    return row.heading ? <SectionTitle title={row.heading} /> : <EmptyList />;
  };

  return (
    <Layout
      headerComponent={<HeaderBar title={screenTitles.circlesTitle} addIcon addEventHandler={() => navigationService.navigate('KreiseStack', { screen: 'CreateKreise' })} />}
    >
      <SearchList list={list} keyOf={({ id }) => id} renderItem={renderRow} onSearch={search} pause={500} />
      {asked && <MembershipQuestion kreis={asked} onClose={() => setAsked((now) => (now === asked ? undefined : now))} />}
    </Layout>
  );
}

function MembershipQuestion({ kreis, onClose }: { kreis: KreisRecord; onClose: () => void }) {
  const { global, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const sendRequest = async () => {
    // Without an answer it may have arrived. Whoever asks again is told by the circle itself.
    await dispatch(sendKreiseRequest({ kreiseId: kreis.id })).unwrap().finally(onClose);
    dispatch(showResponse({ message: global.requestedMemebership(kreis.name ?? '') }));
  };
  return (
    <AlertModal showModal modalTitle={global.memebership} message={global.applyMemebership} modalHandler={onClose}>
      <ButtonBackground label={global.yes} onPress={sendRequest} />
      <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={onClose} />
    </AlertModal>
  );
}
