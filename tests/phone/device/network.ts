import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { WebSocket } from 'ws';
import type { Platform } from './bundle';
import type { Values } from './inert';

/** Phone builds for tests know the demo association by this name. */
const appHost = 'app.test';

type Emit = (event: string, body: unknown) => void;
type Headers = Record<string, string> | [string, string][];
interface Part {
  fieldName: string;
  uri: string;
  name: string;
  type: string;
}
interface Body {
  string?: string;
  formData?: Part[];
}

/** The phone reads a form's files when it sends them. */
async function bodyOf({ string, formData }: Body) {
  if (!formData) return string;
  const form = new FormData();
  for (const { fieldName, uri, name, type } of formData) form.append(fieldName, new File([await readFile(fileURLToPath(uri))], name, { type }));
  return form;
}

/** The phone's requests and web sockets. `address` is where the demo association really is. */
export class Network {
  private readonly sockets = new Map<number, WebSocket>();
  private readonly running = new Map<number, AbortController>();
  /** Answers that the app hasn't read yet. */
  private readonly blobs = new Map<string, Buffer>();
  /** What comes too late for the system, as part of an address. */
  private givenUp?: string;
  private requests = 0;
  private readonly off = new AbortController();

  constructor(private readonly address: string, private readonly emit: Emit) {}

  giveUp = (address: string) => {
    this.givenUp = address;
  };

  private real = (url: string) => url.replace(appHost, new URL(this.address).host);

  /** Nobody else can be reached, such as the stores: there are networks like that. */
  private fetch = (url: string, init: RequestInit) => {
    if (this.off.signal.aborted) return new Promise<Response>(() => {});
    const real = this.real(url);
    return real.startsWith(this.address) ? fetch(real, { signal: this.off.signal, ...init }) : new Promise<Response>(() => {});
  };

  private async request(id: number, method: string, url: string, headers: Headers, body: Body, responseType: string) {
    const aborting = new AbortController();
    this.running.set(id, aborting);
    try {
      const sent = await bodyOf(body ?? {});
      if (this.givenUp && url.includes(this.givenUp)) return this.emit('didCompleteNetworkResponse', [id, 'The request timed out.', true]);
      const answer = await this.fetch(url, { method, headers, body: sent, signal: aborting.signal });
      const content = Buffer.from(await answer.arrayBuffer());
      this.emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
      if (responseType === 'blob') this.blobs.set(String(id), content);
      const data = responseType === 'blob' ? { blobId: String(id), offset: 0, size: content.length } : content.toString(responseType === 'text' ? 'utf8' : 'base64');
      this.emit('didReceiveNetworkData', [id, data]);
      this.emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (error) {
      if (!aborting.signal.aborted) this.emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  }

  private connect(url: string, id: number) {
    if (this.off.signal.aborted) return;
    // The realtime database insists on TLS with any host but localhost.
    const socket = new WebSocket(this.real(url).replace(/^wss:/, 'ws:'));
    this.sockets.set(id, socket);
    socket.on('open', () => this.emit('websocketOpen', { id, protocol: '' }));
    socket.on('message', (data) => this.emit('websocketMessage', { id, type: 'text', data: data.toString() }));
    socket.on('close', (code) => this.emit('websocketClosed', { id, code, reason: '' }));
    socket.on('error', (error) => this.emit('websocketFailed', { id, message: error.message }));
  }

  /** Android and iOS name the parts of a request in ways of their own. */
  modules = (platform: Platform): Record<string, Values> => ({
    Networking: {
      sendRequest: platform === 'ios'
        ? (query: { method: string; url: string; headers: Headers; data: Body; responseType: string }, tell: (id: number) => void) => {
            const id = ++this.requests;
            tell(id);
            void this.request(id, query.method, query.url, query.headers, query.data, query.responseType);
          }
        : (method: string, url: string, id: number, headers: Headers, body: Body, responseType: string) =>
            void this.request(id, method, url, headers, body, responseType),
      abortRequest: (id: number) => this.running.get(id)?.abort(),
    },
    WebSocketModule: {
      connect: (url: string, _protocols: unknown, _options: unknown, id: number) => this.connect(url, id),
      send: (text: string, id: number) => this.sockets.get(id)?.send(text),
      close: (_code: number, _reason: string, id: number) => this.sockets.get(id)?.close(),
    },
    FileReaderModule: {
      readAsText: async ({ blobId }: { blobId: string }) => this.blobs.get(blobId)?.toString('utf8'),
    },
    RNCNetInfo: {
      getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
  });

  /** What the app still has in hand asks for nothing more: the next test's requests are its own. */
  close() {
    this.off.abort();
    for (const socket of this.sockets.values()) socket.terminate();
    for (const request of this.running.values()) request.abort();
  }
}
