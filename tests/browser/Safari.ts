import { expect } from '@playwright/test';
import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { createServer, type AddressInfo } from 'node:net';

/** What can be tapped, by a part of its name. */
const find = `
  const [name, kind] = arguments;
  const found = [...document.querySelectorAll(kind)].find((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const words = element.ariaLabel || element.placeholder || element.textContent;
    return words.includes(name) && element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  if (!found) throw new Error('Nothing to tap: ' + name);
  return found;`;

const bring = `
  const rows = [...document.querySelectorAll('[data-row]')];
  const row = rows.find((each) => each.textContent.includes(arguments[0]));
  (row ?? rows.at(-1)).scrollIntoView({ block: 'center' });
  if (!row) throw new Error('Not in the list: ' + arguments[0]);
  return row.dataset.row;`;

const give = `
  const [address] = arguments;
  return fetch(address).then((answer) => answer.blob()).then((content) => {
    const chosen = new DataTransfer();
    chosen.items.add(new File([content], address.split('/').pop(), { type: content.type }));
    HTMLInputElement.prototype.click = function () {
      this.files = chosen.files;
      this.dispatchEvent(new Event('change'));
    };
  });`;

/** The key, in the words of the protocol. */
const enter = '\ue007';

/** Builds run beside the tests. */
export const patience = 60_000;

async function retry<Value>(attempt: () => Promise<Value>) {
  let value: Value | undefined;
  await expect(async () => void (value = await attempt())).toPass({ timeout: patience, intervals: [100] });
  return value as Value;
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await new Promise((resolve) => server.close(resolve));
  return port;
}

/** Safari's engine on a screen of its own, driven by the WebDriver protocol. */
export class Safari {
  private readonly programs: ChildProcess[] = [];
  private session = '';

  async start() {
    const screen = this.run('Xvfb', ['-displayfd', '1', '-screen', '0', '800x900x24']);
    const [display] = (await once(screen.stdout!, 'data')) as [Buffer];
    const port = await freePort();
    this.run('WebKitWebDriver', [`--port=${port}`], { DISPLAY: `:${String(display).trim()}` });
    const sessions = `http://127.0.0.1:${port}/session`;
    this.session = sessions;
    const { sessionId } = await retry(() => this.ask<{ sessionId: string }>('POST', '', { capabilities: {} }));
    this.session = `${sessions}/${sessionId}`;
    await this.ask('POST', '/window/rect', { width: 420, height: 860 });
  }

  async end() {
    await this.ask('DELETE', '').catch(() => {}); // it may not have started
    this.programs.forEach((program) => program.kill());
  }

  private run(program: string, args: string[], environment = {}) {
    const started = spawn(program, args, { stdio: ['ignore', 'pipe', 'ignore'], env: { ...process.env, ...environment } });
    this.programs.push(started);
    return started;
  }

  private async ask<Value>(method: string, path: string, body?: object) {
    const response = await fetch(this.session + path, { method, body: JSON.stringify(body) });
    const { value } = (await response.json()) as { value: Value & { message?: string } };
    if (!response.ok) throw new Error(value.message);
    return value;
  }

  open = (url: string) => this.ask('POST', '/url', { url });
  back = () => this.ask('POST', '/back', {});
  evaluate = <Value>(script: string, ...args: unknown[]) => this.ask<Value>('POST', '/execute/sync', { script, args });

  private act = (name: string, kind: string, action: 'click' | 'value', body = {}) =>
    retry(async () => {
      const [element] = Object.values(await this.evaluate<Record<string, string>>(find, name, kind));
      await this.ask('POST', `/element/${element}/${action}`, body);
    });

  press = (name: string, within = '') => this.act(name, `${within} :is(button, a, [role="tab"])`, 'click');
  type = (name: string, text: string) => this.act(name, 'input, textarea', 'value', { text: text.replaceAll('\n', enter) });
  see = (name: string) => retry(() => this.evaluate(find, name, 'button, textarea, [role="tab"]'));

  /** In place of the system's own dialog, which nobody can operate, each choice of a file ends with this one. */
  give = (address: string) => this.evaluate(give, address);

  /** Scrolls down the list to the row with this text. */
  scrollTo = (text: string) => retry(() => this.evaluate<string>(bring, text));
}
