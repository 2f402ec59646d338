import { lacksSettings } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { EventForm } from './EventForm';

/** Creates an event, or changes the one that it was told of. */
export function CreateEvent() {
  const { event, currentDate } = useRouteParams<'Calendar', 'NewEvent'>() ?? {};
  const { screenTitles } = useLanguage();
  const user = useAppSelector(selectUser);
  const isReady = !useAppSelector(lacksSettings); // else a new event would be for everybody
  if (user && isReady) return <EventForm event={event} day={currentDate} user={user} />;
  return <Layout headerComponent={<BackButton title={screenTitles.newEventTitle} />}><Loader isLoading /></Layout>;
}
