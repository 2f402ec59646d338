import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { oncePainted } from '@/platform/device/painted';
import { eventKey } from '@/state/events/eventCopies';
import { shownEvent } from '@/state/events/events';
import { clearCurrentEvent, getEventByIdRequest } from '@/state/events/eventsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { mayEdit } from '@/ui/events/attendance';
import { EditButton } from '@/ui/events/EditButton';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { TryAgain } from '@/ui/lists/TryAgain';
import { EventDiscussion } from './EventDiscussion';

/** The route may bring the whole event, or nothing but its id. */
export function EventScreen() {
  const { event: told } = useRouteParams<'Calendar', 'Event'>();
  const { screenTitles } = useLanguage();
  const dispatch = useAppDispatch();
  const { record, failed, reason } = shownEvent.read(useAppSelector(({ events }) => events), eventKey(told));
  const known = told.title ? told : undefined;
  const event = record ?? known;

  const load = () => {
    const { _id, isRecurring, startDate, endDate } = told;
    dispatch(getEventByIdRequest(_id, isRecurring, startDate, endDate, known));
  };
  const begin = useEffectEvent(load);
  useEffect(() => oncePainted(() => begin()), [told]);
  useLayoutEffect(() => () => void dispatch(clearCurrentEvent()), [dispatch]);

  const edit = event && mayEdit(event) ? <EditButton event={event} /> : undefined;
  return (
    <Layout headerComponent={<BackButton title={screenTitles.eventDetailsTitle} rightBlock={edit} />}>
      {failed && <TryAgain alone={!event} reason={reason} onPress={load} />}
      {event ? <EventDiscussion event={event} /> : !failed && <Loader isLoading />}
    </Layout>
  );
}
