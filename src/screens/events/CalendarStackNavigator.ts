import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';

/** The calendar, and what its events lead to. */
export const CalendarStackNavigator = stackOf<'Calendar'>({
  CalendarScreen: {
    screen: lazyScreen(async () => (await import('./CalendarScreen')).CalendarScreen),
    title: ({ screenTitles }) => screenTitles.eventTitle,
  },
  Event: {
    screen: lazyScreen(async () => (await import('./EventScreen')).EventScreen),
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
