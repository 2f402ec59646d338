import { setTimeout as wait } from 'node:timers/promises';
import type { WebSocket } from 'ws';
import { withHost, withoutHost } from '../storedFiles';
import type { Rules } from '../rules';
import { tokenOwner } from '../tokens';
import { mayRead, mayWrite } from './access';
import { select, type Query } from './query';
import type { RealtimeDatabase } from './RealtimeDatabase';
import { keysOf, type Change } from './tree';

/** A request of the client library: path, data, query and its tag, or the token of whoever signs in. */
interface Request {
  p: string;
  d: unknown;
  q?: Query;
  t?: number;
  cred: string;
}

interface Frame {
  t: string;
  d: { r: number; a: string; b: Request };
}

interface Listen extends Pick<Request, 'p' | 'q' | 't'> {
  keys: string[];
}

class Denied extends Error {}

const changesOf = ({ p, d }: Request): Change[] =>
  Object.entries(d ?? {}).map(([key, value]) => ({ keys: [...keysOf(p), ...keysOf(key)], value }));

/** As rules name what a client asks for. */
const methods: Partial<Record<string, string>> = { q: 'GET', g: 'GET', p: 'PUT', m: 'PATCH' };

const touching = ({ keys }: Listen, changes: Change[]) =>
  changes.filter((change) => change.keys.every((key, index) => index >= keys.length || key === keys[index]));

/** Speaks the realtime database's protocol with one client until it leaves. */
export function connect(socket: WebSocket, database: RealtimeDatabase, { origin, host }: URL, rules: Rules) {
  let uid: string | undefined;
  let whenGone: Change[] = [];
  const listens = new Map<string, Listen>();

  const send = (t: string, d: unknown) => socket.send(withHost(JSON.stringify({ t, d }), origin));
  const show = ({ p, q, t, keys }: Listen) => send('d', { a: 'd', b: { p, d: select(database.read(keys), q), t } });
  /** Only what is new, unless all of it is. */
  const tell = (listen: Listen, changes: Change[]) => {
    const { p, q, keys } = listen;
    const news = touching(listen, changes);
    if (news.length === 0) return;
    if (q || news.some((change) => change.keys.length <= keys.length)) return show(listen);
    const values = news.map((change) => [change.keys.slice(keys.length).join('/'), database.read(change.keys)]);
    send('d', { a: 'm', b: { p, d: Object.fromEntries(values) } });
  };
  const checkRead = (keys: string[]) => {
    if (!mayRead(uid, keys)) throw new Denied();
  };
  const checkWrite = (changes: Change[]) => {
    if (!changes.every(({ keys }) => mayWrite(uid, keys))) throw new Denied();
    return changes;
  };
  const signIn = (owner?: string) => {
    uid = owner;
    for (const [name, { p, q, keys }] of listens) {
      if (mayRead(uid, keys)) continue;
      listens.delete(name);
      send('d', { a: 'c', b: { p, q } });
    }
  };

  const acts: Record<string, (request: Request) => unknown> = {
    auth: ({ cred }) => {
      signIn(tokenOwner('identity', cred));
      if (!uid) throw new Denied();
      return { auth: { uid } };
    },
    unauth: () => signIn(),
    q: ({ p, q, t }) => {
      const listen = { p, q, t, keys: keysOf(p) };
      checkRead(listen.keys);
      listens.set(`${p} ${t}`, listen);
      show(listen);
      return {};
    },
    n: ({ p, t }) => void listens.delete(`${p} ${t}`),
    g: ({ p, q }) => {
      checkRead(keysOf(p));
      return select(database.read(keysOf(p)), q) ?? null;
    },
    p: ({ p, d }) => database.write(checkWrite([{ keys: keysOf(p), value: d }])),
    m: (request) => database.write(checkWrite(changesOf(request))),
    o: ({ p, d }) => void whenGone.push(...checkWrite([{ keys: keysOf(p), value: d }])),
    om: (request) => void whenGone.push(...checkWrite(changesOf(request))),
    oc: ({ p }) => {
      whenGone = whenGone.filter(({ keys }) => keys.join('/') !== keysOf(p).join('/'));
    },
    /** The client's statistics. */
    s: () => {},
  };

  const answer = async ({ r, a, b }: Frame['d']) => {
    const method = methods[a];
    const rule = method ? rules.take({ method, path: `/realtime${b.p}` }) : undefined;
    if (rule?.silent) return;
    if (rule?.delay) await wait(rule.delay);
    try {
      if (rule?.status) throw new Denied();
      const given = acts[a]?.(b);
      send('d', { r, b: { s: 'ok', d: given === undefined ? '' : given } });
    } catch (error) {
      if (!(error instanceof Denied)) throw error;
      send('d', { r, b: { s: 'permission_denied', d: 'Permission denied' } });
    }
  };

  /** What arrived isn't the protocol. */
  const leave = () => socket.close(1002);

  // A long message comes in pieces, after a frame that holds their number. A lone "0" only keeps the line open.
  let missing = 0;
  let text = '';
  const read = (data: unknown) => {
    const piece = String(data);
    if (!missing && /^\d{1,6}$/.test(piece)) {
      missing = Number(piece);
      return;
    }
    text += piece;
    if (missing && --missing) return;
    const { t, d } = JSON.parse(withoutHost(text, origin)) as Frame;
    text = '';
    if (t === 'd') answer(d).catch(leave);
  };
  socket.on('message', (data) => {
    try {
      read(data);
    } catch {
      leave();
    }
  });

  socket.on('error', () => socket.terminate());
  const stopListening = database.listen((changes) => {
    for (const listen of listens.values()) tell(listen, changes);
  });
  socket.on('close', () => {
    stopListening();
    if (whenGone.length) database.write(whenGone);
  });
  send('c', { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: 'demo' } });
}
