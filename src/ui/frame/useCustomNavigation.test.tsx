import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { navigationService } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/Routes';
import { store } from '@/state/store';
import { getOwnerProfileSuccess } from '@/state/users/usersActions';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { currentDictionary } from '@/texts/textCatalogue';
import { AppScreens } from './useCanOpen';
import { useCustomNavigation } from './useCustomNavigation';

jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useNavigation: () => ({}) }));

const screens = { DialogPanel: { screen: () => null } };
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <LanguageContextProvider settings={{}}>
      <AppScreens value={{ all: screens, own: screens }}>{children}</AppScreens>
    </LanguageContextProvider>
  </Provider>
);
const { restrictions } = currentDictionary().privacy;
const memberPage: Destination = ['Details', { screen: 'Details', params: { userId: 'bert' } }];

function go(destination: Destination, isGuest: boolean) {
  const navigate = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {});
  navigate.mockClear();
  act(() => void store.dispatch(getOwnerProfileSuccess({ _id: 'gabi', isGuest })));
  const { result } = renderHook(useCustomNavigation, { wrapper });
  act(() => result.current.customNavigate(...destination));
  return navigate;
}

test.each<[Destination, string]>([
  [memberPage, restrictions.profile],
  [['Comments', { postId: 'p' }], restrictions.comments],
  [['KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId: 'k' } }], restrictions.groupchat],
])('%j opens for a member and tells a guest why not', (destination, text) => {
  expect(go(destination, false).mock.calls).toEqual([destination]);
  expect(go(destination, true)).not.toHaveBeenCalled();
  expect(store.getState().response.response?.message).toBe(text);
});

test('a guest may write to a member instead', () => {
  const navigate = go(memberPage, true);
  const [write] = store.getState().response.response?.options ?? [];
  act(() => (write as ReactElement<{ onPress: () => void }>).props.onPress());
  expect(navigate).toHaveBeenCalledWith('DialogPanel', { userId: 'bert' });
  expect(store.getState().response.showResponse).toBe(false);
});
