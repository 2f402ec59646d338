import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import type { Association } from './data/association';
import { json, refused, type Answer } from './server/answers';
import { answerApi } from './server/api';
import { DemoState } from './server/DemoState';
import { answerFile } from './server/files';
import { addressOf, readRequest, type Incoming } from './server/incoming';
import { createPage, type PageSource } from './server/page';
import { connect } from './server/realtime/connect';
import { partsOf } from './server/router';
import { send } from './server/send';
import { answerSignIn } from './server/signIn';
import { answerTestSide } from './server/testSide';

interface DemoOptions {
  /** 0 takes a free one; a taken one rejects with `EADDRINUSE`. */
  port: number;
  host?: string;
  page: PageSource;
  /** "large" has 5,000 members and 5,000 posts. */
  size?: string;
}

type Service = (incoming: Incoming, data: Association) => Answer | Promise<Answer>;

/** Each first word of a path and who answers it. All else belongs to the page. */
const services: Record<string, Service> = {
  api: answerApi,
  files: answerFile,
  admin: () => json(200, { alive: true }),
  /** The operator's cookie service. */
  cookies: () => json(200, {}),
  'identitytoolkit.googleapis.com': answerSignIn,
  'securetoken.googleapis.com': answerSignIn,
};

/** The answer to one request of the app, with whatever a test asked for. Nothing: it stays without one. */
async function answer(incoming: Incoming, demo: DemoState, service: Service): Promise<Answer | undefined> {
  const { data } = demo; // what is delayed beyond a reset changes nothing of the new data
  const logged = demo.requests.add(incoming);
  const rule = demo.rules.take(incoming);
  if (rule?.silent) return undefined;
  if (rule?.delay) await wait(rule.delay);
  const isRuled = rule?.status !== undefined || rule?.body !== undefined;
  const result = isRuled ? json(rule?.status ?? 200, rule?.body ?? { Boolean: false }) : await service(incoming, data);
  logged.status = result.status;
  return result;
}

export async function startDemo({ port, host = '127.0.0.1', page: source, size }: DemoOptions) {
  const demo = new DemoState(size === 'large');
  const page = createPage(source);

  const server = http.createServer(async (request, response) => {
    try {
      const [first = ''] = partsOf(addressOf(request).pathname);
      const service = services[first];
      if (!service && first !== 'demo') return await page.serve(request, response);
      if (request.method === 'OPTIONS') return send(response, { status: 204 });
      const incoming = await readRequest(request);
      const result = service ? await answer(incoming, demo, service) : answerTestSide(incoming, demo);
      if (result) send(response, result, incoming.origin);
    } catch (error) {
      send(response, refused(error));
    }
  });

  // A connection that closes just as the next request goes out would look like a lost network.
  server.keepAliveTimeout = 10 * 60_000;

  server.on('upgrade', (request, socket, head) => {
    if (!URL.canParse(request.url ?? '/', `http://${request.headers.host}`)) return socket.destroy();
    const address = addressOf(request);
    if (address.pathname !== '/.ws') return page.upgrade(request, socket, head);
    demo.sockets.handleUpgrade(request, socket, head, (client) => connect(client, demo.realtime, address, demo.rules));
  });

  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  const taken = (server.address() as AddressInfo).port;
  return {
    server,
    port: taken,
    address: `http://${host === '0.0.0.0' ? '127.0.0.1' : host}:${taken}`,
    stop: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
        demo.cutConnections();
      }),
  };
}
