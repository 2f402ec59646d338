import { useNavigation, useRoute } from '@react-navigation/native';
import type { EventRecord } from '@/api/EventRecord';
import { navigationService } from '@/navigation/navigationService';
import type { BackRoute, Destination } from '@/navigation/Routes';
import { useIsThere } from '@/ui/frame/useIsThere';
import { useWayBack } from '@/ui/frame/useWayBack';

const isPageOf = (place: BackRoute | undefined, { _id }: EventRecord): place is Extract<Destination, ['Calendar', ...unknown[]]> =>
  Array.isArray(place) && place[0] === 'Calendar' && place[1].screen === 'Event' && place[1].params.event._id === _id;

/** Where the editor leads after a save or a removal, unless the member has left it meanwhile. */
export function useLeaving() {
  const navigation = useNavigation();
  const told = useRoute().params as { backRoute?: BackRoute } | undefined;
  const goBack = useWayBack({ isTaken: true });
  const isThere = useIsThere(); // another event may be open in the same screen

  const leave = () => {
    if (isThere()) goBack();
  };

  /** Skips the page of the removed event. */
  const leaveRemoved = (event: EventRecord) => {
    if (!isThere() || !navigation.isFocused()) return;
    const page = told?.backRoute;
    if (!isPageOf(page, event)) return leave();
    navigationService.navigate('Calendar', { screen: 'CalendarScreen' });
    const { backRoute } = page[1].params as { backRoute?: BackRoute };
    if (backRoute) navigationService.navigate(...(typeof backRoute === 'string' ? ([backRoute] as const) : backRoute));
  };

  return { leave, leaveRemoved };
}
