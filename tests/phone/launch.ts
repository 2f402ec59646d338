import { expect } from '@playwright/test';
import { demoTest } from '../demoTest';
import type { Platform } from './device/bundle';
import { Phone, type Launch } from './Phone';

export { expect };

interface Fixtures {
  /** Starts the app. Each of its errors and warnings fails the test. */
  launch: (kept?: Pick<Launch, 'stored' | 'link' | 'push'>) => Phone;
}

export const test = demoTest.extend<Fixtures, { platform: Platform }>({
  platform: ['android', { scope: 'worker', option: true }],
  launch: async ({ demo, platform }, provide) => {
    const phones: Phone[] = [];
    await provide((kept) => {
      const phone = new Phone({ platform, address: demo.address, ...kept });
      phones.push(phone);
      return phone;
    });
    phones.forEach((phone) => phone.switchOff());
    expect(phones.flatMap(({ faults }) => faults), 'errors and warnings of the app').toEqual([]);
  },
});
