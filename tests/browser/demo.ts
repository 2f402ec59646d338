import { expect, type BrowserContext } from '@playwright/test';
import { demoTest } from '../demoTest';

export { expect };

/** A refused request is the browser's own news; the test sees what the app makes of it. */
const isRefusal = (text: string, address: string) => text.startsWith('Failed to load resource') && /\/(api|admin|files|identitytoolkit)\b/.test(address);

/** So is a lost connection to the realtime database. */
const isCutOff = (text: string) => text.startsWith('WebSocket connection');

/** Errors of some packages have no stack, or one that doesn't say what went wrong. */
const describe = ({ name, message, stack }: Error) => (stack?.includes(message) ? stack : `${name}: ${message}\n${stack}`);

function collectFaults(context: BrowserContext) {
  const faults: string[] = [];
  context.on('weberror', (fault) => faults.push(describe(fault.error())));
  context.on('console', (message) => {
    const { url } = message.location();
    if (message.type() === 'error' && !isRefusal(message.text(), url) && !isCutOff(message.text())) faults.push(`${message.text()} (${url})`);
  });
  return faults;
}

/** For tests of the exported page. Each error of the app fails them. */
export const test = demoTest.extend({
  baseURL: ({ association }, provide) => provide(association.address),
  context: async ({ context, demo: _fresh }, provide) => {
    const faults = collectFaults(context);
    await provide(context);
    expect(faults, 'errors of the app').toEqual([]);
  },
});
