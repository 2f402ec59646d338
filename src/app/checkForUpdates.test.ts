/*
 * Runs the update check against faked answers and compares the returned flag, the opened address
 * and, if an update is needed, the request and the stored message.
 */
import { Linking } from 'react-native';
import { store } from '@/state/store';
import { backEnd } from '../../tests/backEnd';
import { checkForUpdates } from './checkForUpdates';

// The installed version 3.0.0 must turn up as current in the request, next to 3.1.0 from the
// lookup.
jest.mock('expo-application', () => ({ applicationId: 'org.example.app', nativeApplicationVersion: '3.0.0', nativeBuildVersion: '1' }));

const storeUrl = 'https://apps.example.org/app';
const lookUp = () => ({ body: { results: [{ version: '3.1.0', trackViewUrl: storeUrl }] } });

// An update takes both a store entry and a yes: the fourth row has the yes but no entry, and gives
// false.
test.each([
  ['an answer that says so, whatever its status', lookUp, { status: 500, body: { isNeeded: true } }, true],
  ['an answer that says no', lookUp, { body: { isNeeded: false } }, false],
  ['an empty answer', lookUp, { body: {} }, false],
  ['an app that is in no store', () => ({ body: { results: [] } }), { body: { isNeeded: true } }, false],
  ['an answer that is none', lookUp, { body: null }, false],
])('%s', async (_name, lookup, answer, isNeeded) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // spyOn returns the existing spy if there is one, along with the calls of earlier rows.
  open.mockClear();
  backEnd.reset({ 'GET /lookup': lookup, 'POST /v4/check-for-updates': () => answer });
  expect(await checkForUpdates()).toBe(isNeeded);
  expect(open.mock.calls).toEqual(isNeeded ? [[storeUrl]] : []);
  if (isNeeded) {
    expect(backEnd.calls('POST /v4/check-for-updates')).toMatchObject([{ body: { current: '3.0.0', available: '3.1.0' }, headers: { 'Content-Type': 'application/json' } }]);
    expect(store.getState().response.response).toMatchObject({ storeUrl });
  }
});
