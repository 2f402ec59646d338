import { gzipSync } from 'node:zlib';
import type { Browser, Locator, Page } from 'playwright-core';
import type { DemoAssociation } from '../DemoAssociation';

/** An old phone in a train. */
const slowerBy = 4;
const connection = { offline: false, latency: 100, downloadThroughput: 9_000_000 / 8, uploadThroughput: 9_000_000 / 8 };

const scrolledFor = 2500;

declare global {
  interface Window {
    /** Described in inPage.js. */
    bench: {
      painted: (text: string) => Promise<number>;
      answers: () => number[];
      watchScrolling: (rowSelector: string, milliseconds: number) => Promise<{ seconds: number; blank: number; rows: number }>;
      idle: (milliseconds: number) => Promise<number[]>;
    };
  }
}

/** Somebody who comes to a page, the app's or the empty one. */
export class Visit {
  page!: Page;
  private scriptBytes = 0;
  private databaseBytes = 0;
  private isMember = false;
  private isCalm = false;

  constructor(private readonly browser: Browser, readonly demo: DemoAssociation) {}

  private async begin() {
    await this.end();
    const context = await this.browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true, locale: 'de-DE' });
    this.page = await context.newPage();
    [this.scriptBytes, this.databaseBytes, this.isMember, this.isCalm] = [0, 0, false, false];
    this.page.on('response', async (response) => {
      if (!new URL(response.url()).pathname.endsWith('.js')) return;
      const script = await response.body().catch(() => ''); // the visit may end before it's there
      this.scriptBytes += gzipSync(script).length;
    });
    this.page.on('websocket', (socket) => socket.on('framereceived', ({ payload }) => (this.databaseBytes += payload.length)));
    await this.page.addInitScript({ path: 'tests/bench/inPage.js' });
    const phone = await context.newCDPSession(this.page);
    await phone.send('Emulation.setCPUThrottlingRate', { rate: slowerBy });
    await phone.send('Network.enable');
    await phone.send('Network.emulateNetworkConditions', connection);
  }

  async end() {
    await this.page?.context().close();
  }

  /** For the first time: nothing is in the cache. */
  async open(path = '') {
    await this.begin();
    await this.page.goto(`${this.demo.address}/${path}`, { waitUntil: 'commit' });
  }

  /** Kilobytes of script that the page has taken so far, gzipped. */
  scripts = () => this.scriptBytes / 1024;

  /** Kilobytes that the realtime database has sent so far. */
  fromDatabase = () => this.databaseBytes / 1024;

  painted = (text: string) => this.page.evaluate((wanted) => window.bench.painted(wanted), text);

  /** When a member who comes for the first time saw the first post. */
  async signIn() {
    await this.begin();
    await this.demo.signIn(this.page, 'anna');
    this.isMember = true;
    return this.painted('Jahrestagung');
  }

  /** Signed in, and nothing more to come: after the start the app reads all messages that the member ever had. */
  async atRest() {
    if (!this.isMember) await this.signIn();
    await this.calm();
  }

  private async calm() {
    while (!this.isCalm) {
      const before = this.fromDatabase();
      await this.page.waitForTimeout(1500);
      this.isCalm = before > 100 && this.fromDatabase() === before; // the first few kilobytes are the sign-in
    }
  }

  /** A member follows a link. */
  async follow(path: string, text: string) {
    if (!this.isMember) await this.signIn();
    [this.databaseBytes, this.isCalm] = [0, false];
    await this.page.goto(`${this.demo.address}/${path}`);
    await this.painted(text);
    await this.calm();
  }

  button = (name: string) => this.page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

  firstRow = () => this.page.locator('[data-row]:visible').getByRole('button').first();

  /** The row of the menu that begins so. */
  async inMenu(name: string) {
    await this.button('Menü').tap();
    return this.page.locator('#menu').getByRole('button', { name: new RegExp(`^${name}`) }).last();
  }

  /** How long three of four taps and keys waited at most. */
  async answered(act: () => Promise<unknown>) {
    await this.page.evaluate(() => window.bench.answers());
    await act();
    await this.page.waitForTimeout(300);
    const all = (await this.page.evaluate(() => window.bench.answers())).sort((one, other) => one - other);
    return all[Math.ceil(all.length * 0.75) - 1] ?? 0;
  }

  /** How long a single tap waited, a moment after whatever came before it. */
  async tapAnswered(button: Locator) {
    await button.scrollIntoViewIfNeeded();
    await this.page.waitForTimeout(700);
    return this.answered(() => button.tap({ force: true })); // else the test tool looks at the page during the tap, which takes 10 to 20 ms
  }

  /** Frames a second, blank ones, and the most rows at once. As fast as a thumb does it, but by the wheel: the browser's made-up thumb moves nothing. */
  async scroll(rowSelector = '[data-row]', direction: 'down' | 'up' = 'down') {
    const phone = await this.page.context().newCDPSession(this.page);
    let frames = 0;
    phone.on('Page.screencastFrame', ({ sessionId }) => {
      frames++;
      void phone.send('Page.screencastFrameAck', { sessionId });
    });
    await phone.send('Page.startScreencast', { format: 'jpeg', quality: 1, maxWidth: 39, maxHeight: 84 });
    const watched = this.page.evaluate(([selector, time]) => window.bench.watchScrolling(selector, time), [rowSelector, scrolledFor] as const);
    const yDistance = direction === 'down' ? -3 * scrolledFor : 3 * scrolledFor;
    await phone.send('Input.synthesizeScrollGesture', { x: 195, y: 600, yDistance, speed: 3000, gestureSourceType: 'mouse' });
    const { seconds, blank, rows } = await watched;
    await phone.send('Page.stopScreencast');
    await phone.detach();
    return [frames / seconds, blank, rows];
  }

  idle = (milliseconds: number) => this.page.evaluate((time) => window.bench.idle(time), milliseconds);
}
