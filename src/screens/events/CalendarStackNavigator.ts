import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';

const EventScreen = lazyScreen(async () => (await import('./EventScreen')).EventScreen);

export const CalendarStackNavigator = stackOf<'Calendar'>({
  CalendarScreen: {
    screen: lazyScreen(async () => {
      const { CalendarScreen } = await import('./CalendarScreen');
      void EventScreen.prepare(); // most cards lead there, those of the feed too
      return CalendarScreen;
    }),
    title: ({ screenTitles }) => screenTitles.eventTitle,
  },
  Event: {
    screen: EventScreen,
    title: ({ screenTitles }) => screenTitles.eventDetailsTitle,
    hasArrow: true,
  },
  EventParticipants: {
    screen: lazyScreen(async () => (await import('./EventParticipants')).EventParticipants),
    title: ({ screenTitles }) => screenTitles.eventParticipants,
    hasArrow: true,
  },
  PartParticipants: {
    screen: lazyScreen(async () => (await import('./PartParticipants')).PartParticipants),
    title: ({ eventLabels }) => eventLabels.participantLabel,
    hasArrow: true,
  },
  NewEvent: {
    screen: lazyScreen(async () => (await import('./editor/CreateEvent')).CreateEvent),
    title: ({ screenTitles }) => screenTitles.newEventTitle,
    hasArrow: true,
  },
});
