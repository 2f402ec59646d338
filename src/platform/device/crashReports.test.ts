import { NativeModules } from 'react-native';
import { captureException, leaveBreadcrumb, startCrashReports } from './crash';

const reports: string[] = [];
const noted = { category: 'http', type: 'http', data: { url: 'https://example.org/api/v4/checkpasstoken/secret-key' } };
NativeModules.RNSentry = new Proxy({
  fetchNativeDeviceContexts: async () => ({ breadcrumbs: [noted, { ...noted, category: 'navigation' }] }),
  captureEnvelope: async (bytes: string) => reports.push(Buffer.from(bytes, 'base64').toString()),
}, { get: (known, name) => Reflect.get(known, name) ?? (async () => true) });

test('a report tells nothing of the requests that the phone itself has noted: one may be the key to an account', async () => {
  await startCrashReports('https://key@crash.example.org/1', 'marovintel@3.0.0');
  leaveBreadcrumb('auth', 'signed in');
  captureException(new Error('Broken'));
  while (reports.length === 0) await jest.advanceTimersByTimeAsync(100);
  expect(reports.join()).toMatch(/Broken.*signed in|signed in.*Broken/s);
  expect(reports.join()).not.toContain('secret-key');
});
