import { Collection, type Stored } from '../data/Collection';
import { json, refuse, refused, type Answer } from './answers';
import type { DemoState } from './DemoState';
import type { Incoming } from './incoming';
import { mailsPage } from './mailsPage';
import type { Rule } from './rules';

type Act = (demo: DemoState, incoming: Incoming, rest: string[]) => unknown;

/** A test names the collection when it runs, so all that is known of its records is that they have an id. */
interface AnyCollection {
  all: Stored[];
  find(id: string): Stored;
  add(fields: Partial<Stored>): Stored;
  change(id: string, fields: Partial<Stored>): Stored;
  remove(id: string): boolean;
  clear(): void;
}

function collectionOf({ data }: DemoState, name = ''): AnyCollection {
  const found: unknown = Object.entries(data).find(([key]) => key === name)?.[1];
  return found instanceof Collection ? found : refuse(404, `There is no collection "${name}".`);
}

/** A list that a test has taken away. The routes read it as an empty one; it goes out as null, and so does what they make of it. */
class NoList extends Array<unknown> {
  toJSON() {
    return this.length > 0 ? [...this] : null;
  }
}

function change(collection: AnyCollection, id: string, fields: Record<string, unknown>) {
  const lists = Object.entries(collection.find(id)).filter(([name, value]) => Array.isArray(value) && fields[name] === null);
  return collection.change(id, { ...fields, ...Object.fromEntries(lists.map(([name]) => [name, new NoList()])) });
}

function add(collection: AnyCollection, fields: Record<string, unknown>) {
  const given = Object.entries(fields).filter(([, value]) => value !== null);
  return change(collection, collection.add(Object.fromEntries(given))._id, fields);
}

const acts: Record<string, Act> = {
  'POST reset': (demo, { body }) => demo.reset((body as { settings?: Record<string, unknown> } | undefined)?.settings),
  'GET requests': (demo) => demo.requests.all,
  'DELETE requests': (demo) => demo.requests.clear(),
  'POST rules': (demo, { body }) => demo.rules.add(body as Partial<Rule> | undefined),
  'DELETE rules': (demo) => demo.rules.clear(),
  'GET data': (demo, _incoming, [name, id]) => (id ? collectionOf(demo, name).find(id) : collectionOf(demo, name).all),
  'POST data': (demo, { body }, [name]) => add(collectionOf(demo, name), body as Record<string, unknown>),
  'PATCH data': (demo, { body }, [name, id = '']) => change(collectionOf(demo, name), id, body as Record<string, unknown>),
  'DELETE data': (demo, _incoming, [name, id]) => (id ? collectionOf(demo, name).remove(id) : collectionOf(demo, name).clear()),
  'GET mails': (demo) => demo.data.mails.all,
  'GET realtime': (demo, _incoming, keys) => demo.realtime.read(keys),
  'PUT realtime': (demo, { body }, keys) => demo.realtime.write([{ keys, value: body }]),
  'DELETE connections': (demo) => demo.cutConnections(),
};

/** What tests and developers do behind the app's back, below `/demo`. Described in demo/README.md. */
export function answerTestSide(incoming: Incoming, demo: DemoState): Answer {
  const [, name = '', ...rest] = incoming.parts;
  try {
    const act = acts[`${incoming.method} ${name}`] ?? refuse(404, `No ${incoming.method} ${incoming.path}. See demo/README.md.`);
    if (name === 'mails' && incoming.headers.accept?.includes('text/html')) return mailsPage(demo.data.mails.all);
    const result = act(demo, incoming, rest);
    return json(200, result === undefined ? {} : result);
  } catch (error) {
    return refused(error);
  }
}
