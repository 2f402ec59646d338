import { useNavigation, useRoute, type EventArg } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { EventRecord } from '@/api/EventRecord';
import { navigationService } from '@/navigation/navigationService';
import type { BackRoute, Destination } from '@/navigation/Routes';
import { useWayBack } from '@/ui/frame/useWayBack';

const isPageOf = (place: BackRoute | undefined, { _id }: EventRecord): place is Extract<Destination, ['Calendar', ...unknown[]]> =>
  Array.isArray(place) && place[0] === 'Calendar' && place[1].screen === 'Event' && place[1].params.event._id === _id;

/**
 * The ways out of the editor. Each does nothing for whoever has left it meanwhile. `onLeave`: the organiser goes back, and what
 * isn't saved is given up; any other way out leaves it there.
 */
export function useLeaving(onLeave: () => void) {
  const navigation = useNavigation();
  const told = useRoute().params as { backRoute?: BackRoute } | undefined;
  const goBack = useWayBack({});

  const follow = useEffectEvent(({ data }: EventArg<'beforeRemove', true, { action: { type: string } }>) => {
    if (['GO_BACK', 'POP'].includes(data.action.type)) onLeave();
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => follow(event)), [navigation]);

  /** The page of an event that is gone lies on the way: past it. */
  const leaveRemoved = (event: EventRecord) => {
    if (!navigation.isFocused()) return;
    const page = told?.backRoute;
    if (!isPageOf(page, event)) return goBack();
    onLeave();
    navigationService.navigate('Calendar', { screen: 'CalendarScreen' });
    const { backRoute } = page[1].params as { backRoute?: BackRoute };
    if (backRoute) navigationService.navigate(...(typeof backRoute === 'string' ? ([backRoute] as const) : backRoute));
  };

  return { leave: goBack, leaveRemoved };
}
