import type { Association } from '../data/association';
import type { Member } from '../data/members';
import { refuse } from './answers';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

type ParamsOf<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamsOf<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

/** One request as a route sees it. */
export interface Call<Param extends string = string, Me = Member | undefined> {
  /** The variable parts of the path, decoded. */
  params: Record<Param, string>;
  query: Partial<Record<string, string>>;
  /** The request's body. The route names its form, the sender may have left out any of it. */
  sent: <Form>() => Partial<Form>;
  /** Whoever is signed in. */
  me: Me;
  data: Association;
  /** The address under which the sender reached this server. */
  origin: string;
}

export interface Route {
  method: Method;
  parts: string[];
  handle: (call: Call) => unknown;
}

type Define<Me> = <Path extends string>(path: Path, handle: (call: Call<ParamsOf<Path>, Me>) => unknown) => Route;

const isVariable = (part: string) => part.startsWith(':');
export const partsOf = (path: string) => path.split('/').filter(Boolean);

const define = <Me>(method: Method, identify: (me: Member | undefined) => Me): Define<Me> => (path, handle) => ({
  method,
  parts: partsOf(path),
  // The path was matched by its own parts, so each of its names is there.
  handle: (call) => handle({ ...call, params: call.params as Call<ParamsOf<typeof path>>['params'], me: identify(call.me) }),
});

const signedIn = (me: Member | undefined) => me ?? refuse(401, 'Deine Anmeldung ist abgelaufen.');
const anybody = (me: Member | undefined) => me;

/** Routes for those who are signed in; a dead token gets 401. */
export const get = define('GET', signedIn);
export const post = define('POST', signedIn);
export const put = define('PUT', signedIn);
export const patch = define('PATCH', signedIn);
export const remove = define('DELETE', signedIn);

/** Routes that need no session. */
export const open = {
  get: define('GET', anybody),
  post: define('POST', anybody),
  put: define('PUT', anybody),
};

/** Fixed words go before variable parts, wherever the routes stand in their lists. */
const order = ({ parts }: Route) => parts.map((part) => (isVariable(part) ? 'b' : 'a')).join('');

export function createRouter(routes: Route[]) {
  const sorted = [...routes].sort((one, other) => order(one).localeCompare(order(other)));
  return (method: string, parts: string[]) => {
    const route = sorted.find((candidate) =>
      candidate.method === method
      && candidate.parts.length === parts.length
      && candidate.parts.every((part, index) => isVariable(part) || part === parts[index]));
    if (!route) return undefined;
    const variable = route.parts.flatMap((part, index) => (isVariable(part) ? [[part.slice(1), parts[index] ?? '']] : []));
    return { route, params: Object.fromEntries(variable) as Record<string, string> };
  };
}
