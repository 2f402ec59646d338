import { deleteToken, getToken } from '@react-native-firebase/messaging';

jest.mock('@react-native-firebase/messaging', () => ({ getMessaging: () => ({}), deleteToken: jest.fn(), getToken: jest.fn() }));
jest.mock('expo-notifications', () => ({ getPresentedNotificationsAsync: async () => [], setBadgeCountAsync: async () => {} }));

const { forgetNotifications, getDeviceToken } = jest.requireActual<typeof import('./push')>('./push');

test('what is still sent to a member who has left reaches nobody who signs in later, also after a sign-out without a network', async () => {
  let token = 'anna-phone';
  jest.mocked(getToken).mockImplementation(async () => token);
  jest.mocked(deleteToken).mockRejectedValueOnce(new Error('offline')).mockImplementation(async () => void (token = 'bert-phone'));
  forgetNotifications();
  await jest.advanceTimersByTimeAsync(0);
  expect(token).toBe('anna-phone');
  expect(await getDeviceToken()).toBe('bert-phone');
  await getDeviceToken();
  expect(deleteToken).toHaveBeenCalledTimes(2);
});
