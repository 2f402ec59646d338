/*
 * Leads a request to its route and wraps the result as an answer. Whatever is thrown on the way,
 * by the lookup, the session or the route, becomes a refused answer.
 */
import { routes } from '../routes';
import type { Association } from '../data/association';
import { accepted, refuse, refused, type Answer } from './answers';
import type { Incoming } from './incoming';
import { createRouter } from './router';
import { whoSent } from './session';

const find = createRouter(routes);

/** The REST back end, below `/api`. */
export async function answerApi(incoming: Incoming, data: Association): Promise<Answer> {
  const { method, parts, query, body, origin } = incoming;
  try {
    const { route, params } = find(method, parts.slice(1)) ?? refuse(404, `${method} ${incoming.path} gibt es hier nicht.`);
    // A missing body becomes an empty object, so routes can destructure it.
    const sent = <Form>() => (body ?? {}) as Partial<Form>;
    return accepted(await route.handle({ params, query, sent, me: whoSent(incoming, data), data, origin }));
  } catch (error) {
    return refused(error);
  }
}
