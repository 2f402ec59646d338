import { useEffect, useEffectEvent, useState } from 'react';
import type { EventRecord } from '@/api/EventRecord';
import { getAppValues, lacksSettings } from '@/state/common';
import { answerTo } from '@/state/drafts/sending';
import { eventKey } from '@/state/events/eventCopies';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { TryAgain } from '@/ui/lists/TryAgain';
import { EventForm } from './EventForm';
import { useLeaving } from './useLeaving';
import { changedEvent } from './useSaving';

function Editor({ event, day }: { event?: EventRecord; day?: string }) {
  const { screenTitles } = useLanguage();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const isReady = !useAppSelector(lacksSettings); // without the settings, a new event would be visible to everybody
  const areAsked = useAppSelector(({ common }) => common.loading);
  const [areRefused, setAreRefused] = useState(false);
  if (!isReady && !areAsked && !areRefused) setAreRefused(true);
  /** The event is still being saved by an editor that was left. Once it is accepted, this one closes too. */
  const [save, setSave] = useState(() => event && answerTo(store.getState(), changedEvent(event)));
  const { leave } = useLeaving();
  const follow = useEffectEvent(leave);
  const showForm = () => setSave(undefined); // also for whoever has been led away again
  useEffect(() => void save?.then(() => follow()).then(showForm, showForm), [save]);
  if (user && isReady && !save) return <EventForm event={event} day={day} user={user} />;
  return (
    <Layout headerComponent={<BackButton title={screenTitles.newEventTitle} />}>
      {!isReady && areRefused ? <TryAgain alone onPress={() => dispatch(getAppValues()).unwrap()} /> : <Loader isLoading />}
    </Layout>
  );
}

/** The `key` opens a new form when the route names another event. */
export function CreateEvent() {
  const { event, currentDate } = useRouteParams<'Calendar', 'NewEvent'>() ?? {};
  return <Editor key={event && eventKey(event)} event={event} day={currentDate} />;
}
