import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import PagerView from 'react-native-pager-view';
import { Provider } from 'react-redux';
import { navigationRef, navigationService } from '@/navigation/navigationService';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { stackOf } from './stackOf';
import { TopTabs } from './TopTabs';
import { useRouteParams } from './useRouteParams';

const Posts = () => <Text>All posts</Text>;
const Requests = () => <Text>All requests</Text>;
const Events = () => <Text>All events</Text>;
const Event = () => <Text>{useRouteParams<'Calendar', 'Event'>().event._id}</Text>;
const tabs = {
  Posts: { title: () => 'News', screen: Posts },
  Calendar: {
    title: () => 'Calendar',
    badge: () => 7,
    screen: stackOf<'Calendar'>({ CalendarScreen: { screen: Events }, Event: { screen: Event } }),
  },
  Requests: { title: () => 'Requests', screen: Requests },
  MapScreen: { title: () => 'Map', offered: () => false, screen: Posts },
};

beforeEach(() => {
  render(
    <Provider store={store}>
      <LanguageContextProvider settings={{}}>
        <NavigationContainer ref={navigationRef}>
          <TopTabs tabs={tabs} />
        </NavigationContainer>
      </LanguageContextProvider>
    </Provider>,
  );
  act(() => navigationService.navigate('Calendar', { screen: 'Event', params: { event: { _id: 'Party' } } }));
});

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const pressTab = (name: RegExp) => fireEvent.press(screen.getByRole('tab', { name }));
const swipeTo = (position: number) => {
  const pager = screen.UNSAFE_getByType(PagerView);
  fireEvent(pager, 'pageScrollStateChanged', { nativeEvent: { pageScrollState: 'dragging' } });
  fireEvent(pager, 'pageSelected', { nativeEvent: { position } });
};

test('each tab is built when it is first shown, and one that is not offered is missing', () => {
  expect(screen.queryByText('All requests') === null).toBe(true);
  expect(screen.getAllByRole('tab')).toHaveLength(3);
  press('Nächster Tab');
  expect(screen.getByText('All requests')).toBeVisible();
});

test.each([
  ['the arrows lead back to what was open', () => press('Vorheriger Tab'), () => press('Nächster Tab'), 'Party'],
  ['a tap on the label leads to the first screen', () => press('Vorheriger Tab'), () => pressTab(/Calendar/), 'All events'],
  ['a swipe leaves the first screen behind', () => swipeTo(0), () => press('Nächster Tab'), 'All events'],
])('%s', (_rule, leave, comeBack, shown) => {
  leave();
  comeBack();
  expect(screen.getByText(shown)).toBeVisible();
});
