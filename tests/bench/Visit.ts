import { gzipSync } from 'node:zlib';
import type { Browser, Locator, Page } from 'playwright-core';
import type { DemoAssociation } from '../DemoAssociation';

/** An old phone in a train. */
const slowerBy = 4;
const bytesPerSecond = 9_000_000 / 8;
const latency = 100;

declare global {
  interface Window {
    /** Described in inPage.js. */
    bench: {
      painted: (text: string) => Promise<number>;
      taps: () => number[];
      forgetTaps: () => void;
      watchScrolling: (rowSelector: string) => Promise<{ seconds: number; blank: number; rows: number }>;
      idle: () => Promise<{ changes: number; longTasks: number }>;
    };
  }
}

/** One visit with an empty cache. */
export class Visit {
  private scriptBytes = 0;
  private databaseBytes = 0;

  private constructor(readonly page: Page, readonly demo: DemoAssociation) {}

  static async begin(browser: Browser, demo: DemoAssociation) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true, locale: 'de-DE' });
    const page = await context.newPage();
    const visit = new Visit(page, demo);
    page.on('response', async (response) => {
      if (!new URL(response.url()).pathname.endsWith('.js')) return;
      const script = await response.body().catch(() => ''); // the visit may end before it's there
      visit.scriptBytes += gzipSync(script).length;
    });
    page.on('websocket', (socket) => socket.on('framereceived', ({ payload }) => (visit.databaseBytes += payload.length)));
    await page.addInitScript({ path: 'tests/bench/inPage.js' });
    const phone = await context.newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: slowerBy });
    await phone.send('Network.enable');
    const connection = { offline: false, latency, downloadThroughput: bytesPerSecond, uploadThroughput: bytesPerSecond };
    await phone.send('Network.emulateNetworkConditions', connection);
    return visit;
  }

  open = () => this.page.goto(this.demo.address, { waitUntil: 'commit' });

  /** Kilobytes of script that the page has taken so far, gzipped. */
  scripts = () => this.scriptBytes / 1024;

  /** Kilobytes that the realtime database has sent so far. */
  fromDatabase = () => this.databaseBytes / 1024;

  painted = (text: string) => this.page.evaluate((wanted) => window.bench.painted(wanted), text);

  /** How long three of four taps waited at most. */
  async tapsAnswered(taps: number) {
    await this.page.waitForTimeout(500);
    const slow = await this.page.evaluate(() => window.bench.taps());
    const all = [...slow, ...Array<number>(Math.max(0, taps - slow.length)).fill(16)].sort((one, other) => one - other);
    return all[Math.ceil(all.length * 0.75) - 1] ?? 0;
  }

  /** After the start the app reads all messages that the member ever had. */
  private async comesToRest() {
    let before: number;
    do {
      before = this.databaseBytes;
      await this.page.waitForTimeout(2000);
    } while (before === 0 || this.databaseBytes > before);
  }

  /** How long a single tap waited, on an app that has come to rest. */
  async tapAnswered(button: Locator) {
    await button.waitFor();
    await this.comesToRest();
    await this.page.evaluate(() => window.bench.forgetTaps());
    await button.tap({ force: true }); // else the test tool looks at the page during the tap, which takes 10 to 20 ms
    return this.tapsAnswered(1);
  }

  /** The row of the menu that begins so. */
  async inMenu(name: string) {
    await this.page.getByRole('button', { name: 'Menü', exact: true }).tap();
    return this.page.locator('#menu').getByRole('button', { name: new RegExp(`^${name}`) }).last();
  }

  /** As fast as a thumb does it, but by the wheel: the browser's made-up thumb moves nothing. */
  async scroll(rowSelector: string, direction: 'down' | 'up' = 'down') {
    const phone = await this.page.context().newCDPSession(this.page);
    let frames = 0;
    phone.on('Page.screencastFrame', ({ sessionId }) => {
      frames++;
      void phone.send('Page.screencastFrameAck', { sessionId });
    });
    await phone.send('Page.startScreencast', { format: 'jpeg', quality: 1, maxWidth: 39, maxHeight: 84 });
    const watched = this.page.evaluate((selector) => window.bench.watchScrolling(selector), rowSelector);
    await phone.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance: direction === 'down' ? -15_000 : 15_000, speed: 3000, gestureSourceType: 'mouse' });
    const { seconds, ...rows } = await watched;
    await phone.send('Page.stopScreencast');
    return { ...rows, frames: frames / seconds };
  }

  idle = () => this.page.evaluate(() => window.bench.idle());

  end = () => this.page.context().close();
}
