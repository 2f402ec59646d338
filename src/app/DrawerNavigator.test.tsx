import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';
import { TextInput } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { Provider } from 'react-redux';
import type { PushType } from '@/api/notifications';
import { navigationService } from '@/navigation/navigationService';
import { getNotificationsRequests } from '@/state/notifications/notifications';
import { store } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { BackButton } from '@/ui/frame/BackButton';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { DrawerNavigator } from './DrawerNavigator';
import { Navigation } from './Navigation';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));

const mockTaken: (() => void)[] = [];
jest.mock('@/platform/frame/backButton', () => ({
  followBackButton: () => {},
  takeBackButton: (goBack: () => void) => {
    mockTaken.push(goBack);
    return () => mockTaken.splice(mockTaken.indexOf(goBack), 1);
  },
}));

const { navigate, here } = navigationService;

let isBroken = false;
let bringContacts: (screen: ComponentType) => void;

const News = () => <HeaderBar title="News" />;
const Events = () => <HeaderBar title="Events" />;
function Event() {
  const { event } = useRouteParams<'Calendar', 'Event'>();
  const [note, setNote] = useState('');
  if (isBroken) throw new Error('broken');
  return (
    <>
      <BackButton title={event._id} />
      <TextInput aria-label="Note" value={note} onChangeText={setNote} />
    </>
  );
}

function Requests() {
  const canOpen = useCanOpen();
  const places = [canOpen('Calendar'), canOpen('Calendar', 'Event'), canOpen('Calendar', 'EventParticipants'), canOpen('ContactsScreen'), canOpen('MapScreen')];
  return <HeaderBar title={places.join()} />;
}

const Member = () => <BackButton title="Member" />;
const Report = () => <BackButton title="Report" />;

const routes = {
  Posts: { screen: News },
  Calendar: { screen: stackOf<'Calendar'>({ CalendarScreen: { screen: Events }, Event: { screen: Event, title: () => 'Event', hasArrow: true } }) },
  Details: { screen: stackOf<'Details'>({ Details: { screen: Member }, Report: { screen: Report } }) },
  ContactsScreen: { screen: lazyScreen(() => new Promise<ComponentType>((resolve) => (bringContacts = resolve))), title: () => 'Contacts', membersOnly: true },
  Requests: { screen: Requests },
};

beforeEach(() => {
  isBroken = false;
  render(
    <Provider store={store}>
      <LanguageContextProvider settings={{}}>
        <Navigation>
          <DrawerNavigator routes={routes} rows={[]} />
        </Navigation>
      </LanguageContextProvider>
    </Provider>,
  );
});

const title = () => screen.getByRole('heading').props.children;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const openEvent = (_id: string, backRoute = here()) => act(() => navigate('Calendar', { screen: 'Event', params: { event: { _id }, backRoute } }));
const note = () => screen.getByLabelText('Note');

test.each([
  ['the arrow', () => press('Zurück')],
  ["the phone's back button", () => act(() => mockTaken.at(-1)?.())],
])('%s leads to wherever the screen was opened from, and by a link to the first screen of its stack', (_way, goBack) => {
  openEvent('e1');
  expect(title()).toBe('e1');
  goBack();
  expect(title()).toBe('News');

  act(() => navigate('Calendar', { screen: 'Event', params: { event: { _id: 'e1' } } }));
  goBack();
  expect(title()).toBe('Events');
});

test('a screen is left as it was by whoever comes back to it, and starts anew for another record', () => {
  openEvent('e1');
  fireEvent.changeText(note(), 'Bring cake');
  const way = here();
  act(() => navigate('Posts'));
  act(() => navigate(...way!));
  expect(note().props.value).toBe('Bring cake');
  openEvent('e2');
  expect([title(), note().props.value]).toEqual(['e2', '']);
});

test('a screen that was opened alone has none under it, and lies under none later', () => {
  const report = () => act(() => navigate('Details', { screen: 'Report', alone: true, params: { user: { _id: 'bert' }, backRoute: here() } }));
  const openMember = () => act(() => navigate('Details', { screen: 'Details', params: { userId: 'bert' } }));
  report();
  press('Zurück');
  expect(title()).toBe('News');
  openMember();
  press('Zurück');
  expect(title()).toBe('News');

  openMember();
  report();
  press('Zurück');
  expect(title()).toBe('Member');
  press('Zurück');
  expect(title()).toBe('News');
});

test('by its name alone, a stack is opened at its first screen', () => {
  openEvent('e1');
  act(() => navigate('Posts'));
  act(() => navigate('Calendar' as 'Dialogs'));
  expect(title()).toBe('Events');
});

test('a swipe from the edge brings the menu only where it leads to no screen below', () => {
  const bringsMenu = () => screen.UNSAFE_getByType(Drawer).props.swipeEnabled;
  expect(bringsMenu()).toBe(true);
  act(() => navigate('Calendar', { screen: 'Event', params: { event: { _id: 'e1' } } }));
  expect(bringsMenu()).toBe(false);
  press('Zurück');
  expect([title(), bringsMenu()]).toEqual(['Events', true]);
});

test('a screen that fails leaves a way on, and is fresh with the next try and the next visit', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  isBroken = true;
  openEvent('e1');
  expect(title()).toBe('Event');
  isBroken = false;
  press('Aktualisieren');
  expect(title()).toBe('e1');

  isBroken = true;
  openEvent('e2');
  press('Zurück');
  isBroken = false;
  openEvent('e2');
  expect(title()).toBe('e2');
});

test('a screen on its way has its header already', async () => {
  act(() => navigate('ContactsScreen'));
  expect(title()).toBe('Contacts');
  expect(screen.getByRole('button', { name: 'Menü' })).toBeVisible();
  await act(async () => bringContacts(() => <HeaderBar title="45 contacts" />));
  expect(title()).toBe('45 contacts');
});

test.each([
  ['a member', false, 'true,true,false,true,false'],
  ['a guest', true, 'true,true,false,false,false'],
])('%s can open what is there for him', (_who, isGuest, answers) => {
  act(() => void store.dispatch(getOwnerProfileSuccess({ _id: 'gabi', isGuest })));
  act(() => navigate('Requests'));
  expect(title()).toBe(answers);
});

test.each<[PushType, number]>([['contact-request', 1], ['message', 0]])('the red dot at the menu counts what has a row there: %s', (type, dots) => {
  act(() => void store.dispatch(getNotificationsRequests.fulfilled([{ type }], 'poll', undefined)));
  expect(screen.queryAllByTestId('unread')).toHaveLength(dots);
});

test('an own record that can not be drawn leaves the menu and the way out', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  act(() => void store.dispatch(getOwnerProfileSuccess({ _id: 'anna', name: 'Anna', email: { old: 'a@example.org' } as unknown as string })));
  expect(title()).toBe('News');
  expect(screen.getByText('Ausloggen', { includeHiddenElements: true })).toBeTruthy();
});
