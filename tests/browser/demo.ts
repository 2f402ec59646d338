import { expect, test as base, type BrowserContext, type Page } from '@playwright/test';
import { DemoAssociation, type Account } from '../DemoAssociation';

export { expect };

/** The page's key-value store prefixes its keys with this. */
const store = 'mmkv.default\\';

/** Lets the app start as the device of a member who is signed in. The first screen is the member's. */
async function signIn(demo: DemoAssociation, page: Page, account: Account) {
  const session = Object.entries(await demo.session(account));
  const localStorage = session.map(([key, value]) => ({ name: store + key, value }));
  await page.context().setStorageState({ cookies: [], origins: [{ origin: demo.address, localStorage }] });
  await page.goto(demo.address);
}

/** A refused request is the browser's own news; the test sees what the app makes of it. */
const isRefusal = (text: string, address: string) => text.startsWith('Failed to load resource') && /\/(api|admin)\//.test(address);

function collectFaults(context: BrowserContext) {
  const faults: string[] = [];
  context.on('weberror', (fault) => faults.push(String(fault.error().stack)));
  context.on('console', (message) => {
    const { url } = message.location();
    if (message.type() === 'error' && !isRefusal(message.text(), url)) faults.push(`${message.text()} (${url})`);
  });
  return faults;
}

type Demo = DemoAssociation & { signIn: (page: Page, account: Account) => Promise<void> };

/** Tests of the exported page. Each worker has a demo association of its own, each test its fresh data. */
export const test = base.extend<{ demo: Demo }, { folder: string; association: DemoAssociation }>({
  folder: ['dist/web', { scope: 'worker', option: true }],
  association: [
    async ({ folder }, use) => {
      const association = await DemoAssociation.start(folder);
      await use(association);
      await association.stop();
    },
    { scope: 'worker' },
  ],
  demo: async ({ association }, use) => {
    await association.reset();
    await use(Object.assign(association, { signIn: signIn.bind(undefined, association) }));
  },
  baseURL: ({ association }, use) => use(association.address),
  context: async ({ context, demo: _fresh }, use) => {
    const faults = collectFaults(context);
    await use(context);
    expect(faults, 'errors of the app').toEqual([]);
  },
});
