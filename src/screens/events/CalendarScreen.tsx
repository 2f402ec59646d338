import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { queryClient } from '@/api/queryClient';
import { navigationService } from '@/navigation/navigationService';
import { oncePainted } from '@/platform/device/painted';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import { selectCommonState } from '@/state/common';
import { setEventParams } from '@/state/events/eventsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { Icon } from '@/ui/icons/Icon';
import { useToday } from '@/ui/words/useToday';
import { Agenda } from './Agenda';
import { Choice } from './Choice';
import { MonthView } from './MonthView';

const filters = ['all', 'invited', 'confirmed'] as const;
const views = ['month', 'agenda'] as const;

export function CalendarScreen() {
  const { screenTitles, calendar, datePickerComponent } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const canOpen = useCanOpen();
  const isOpen = useIsFocused();
  const { event_default_tab, show_noninvited_events } = useAppSelector(selectCommonState);
  const today = useToday();
  const { qView = 'month', qStatus = event_default_tab, year, month, day } = useAppSelector(({ events }) => events.eventParams);
  const chosen = new Date(year ?? today.getFullYear(), (month ?? today.getMonth() + 1) - 1, day ?? today.getDate());
  const [places, setPlaces] = useState<Partial<Record<string, number>>>({});

  /** The tapped tab is marked at once, its list is drawn afterwards. */
  const [view, status] = [useDeferredValue(qView), useDeferredValue(qStatus)];

  const refresh = () => {
    const queryKey = [qView === 'month' ? 'events' : 'eventList'];
    void queryClient.refetchQueries({ queryKey, type: 'active' }, { cancelRefetch: false });
  };
  const beUpToDate = useEffectEvent(refresh);
  /** The next visit begins with the association's filter. */
  const leave = useEffectEvent(() => dispatch(setEventParams({ qStatus: undefined })));
  useEffect(() => {
    if (!isOpen) return;
    beUpToDate();
    return () => void oncePainted(() => leave());
  }, [isOpen]);

  const createEvent = () => {
    const now = new Date();
    const currentDate = new Date(new Date(chosen).setHours(now.getHours(), now.getMinutes())).toISOString();
    navigationService.navigate('Calendar', { screen: 'NewEvent', params: { currentDate, backRoute: navigationService.here() } });
  };

  const viewChoice = (
    <Choice
      values={views}
      chosen={qView}
      onChoose={(chosenView) => dispatch(setEventParams({ qView: chosenView }))}
      nameOf={(each) => (each === 'month' ? datePickerComponent.month : spoken('agenda'))}
      draw={(each, isChosen) => <Icon name={each === 'month' ? 'calendar-month-outline' : 'format-list-bulleted'} size={16} color={isChosen ? '#fff' : '#000'} />}
      className="w-24 self-center"
    />
  );
  return (
    <Layout headerComponent={<HeaderBar title={screenTitles.eventTitle} addIcon={canOpen('Calendar', 'NewEvent')} addEventHandler={createEvent} />}>
      <Choice
        values={show_noninvited_events ? filters : filters.slice(1)}
        chosen={qStatus}
        onChoose={(filter) => (filter === qStatus ? refresh() : dispatch(setEventParams({ qStatus: filter })))}
        nameOf={(filter) => calendar.filter[filter]}
        className="mx-3"
      />
      <AboveKeyboard bar={viewChoice}>
        {view === 'month' ? (
          <MonthView chosen={chosen} today={today} status={status} />
        ) : (
          <Agenda key={status} status={status} today={today} startAt={places[status]} onLeave={(place) => setPlaces({ ...places, [status]: place })} />
        )}
      </AboveKeyboard>
    </Layout>
  );
}
