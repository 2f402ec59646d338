import type { Server } from 'node:http';
import type { Page } from '@playwright/test';
import { startDemo } from '../demo/startDemo';
import type { Member } from '../demo/data/members';
import type { LoggedRequest } from '../demo/server/requestLog';
import type { Rule } from '../demo/server/rules';
import { startSession } from '../demo/server/session';

/** The browser's key-value store puts this before its keys. */
const store = 'mmkv.default\\';

export type Account = 'anna' | 'bert' | 'cem' | 'gabi' | 'luna' | 'maximiliane';

/** A demo association of a test's own. demo/README.md describes what is asked of it here. */
export class DemoAssociation {
  private constructor(readonly address: string, readonly server: Server, readonly stop: () => Promise<void>) {}

  static async start(folder: string, size?: string) {
    const { address, server, stop } = await startDemo({ port: 0, page: { folder }, size });
    return new DemoAssociation(address, server, stop);
  }

  private async ask<Answer>(method: string, path: string, body?: unknown): Promise<Answer> {
    const headers = { 'content-type': 'application/json' };
    const response = await fetch(`${this.address}/demo/${path}`, { method, headers, body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`${method} /demo/${path}: ${await response.text()}`);
    return (await response.json()) as Answer;
  }

  /** Puts the seed data back. `settings` override those of `GET /config`. */
  reset = (given: { settings?: Record<string, unknown> } = {}) => this.ask('POST', 'reset', given);

  /** What the app has sent since the last reset, where given only to this path. */
  requests = async (path?: string) => {
    const all = await this.ask<LoggedRequest[]>('GET', 'requests');
    return path ? all.filter((request) => request.path === path) : all;
  };

  /** Delays, refuses or never answers the next requests of a path. */
  rule = (rule: Rule) => this.ask('POST', 'rules', rule);
  removeRules = () => this.ask('DELETE', 'rules');

  /** The records of a collection, changed behind the app's back. */
  data = <Item = Record<string, unknown>>(collection: string) => ({
    all: () => this.ask<Item[]>('GET', `data/${collection}`),
    get: (id: string) => this.ask<Item>('GET', `data/${collection}/${id}`),
    add: (fields: Partial<Item>) => this.ask<Item>('POST', `data/${collection}`, fields),
    change: (id: string, fields: Partial<Item>) => this.ask<Item>('PATCH', `data/${collection}/${id}`, fields),
    remove: (id: string) => this.ask('DELETE', `data/${collection}/${id}`),
  });

  /** What would have gone out by mail. */
  mails = () => this.ask<{ to: string; link?: string }[]>('GET', 'mails');

  realtime = {
    read: <Value>(path: string) => this.ask<Value>('GET', `realtime/${path}`),
    write: (path: string, value: unknown) => this.ask('PUT', `realtime/${path}`, value),
    /** Ends all connections. The clients may come back at once. */
    cut: () => this.ask('DELETE', 'connections'),
  };

  /** What the device of a member holds who has signed in at an earlier launch. */
  session = async (account: Account): Promise<Record<string, string>> => {
    const member = await this.data<Member>('members').get(account);
    return { token: startSession(member), userID: member._id, firebaseID: member.firebaseID };
  };

  /** Opens the app as a member who has signed in at an earlier launch. */
  signIn = async (page: Page, account: Account) => {
    const session = Object.entries(await this.session(account));
    const localStorage = session.map(([key, value]) => ({ name: store + key, value }));
    await page.context().setStorageState({ cookies: [], origins: [{ origin: this.address, localStorage }] });
    await page.goto(this.address);
  };
}
