import type { Page, Route } from '@playwright/test';

/** Keeps such requests from the association until `letThrough` is called; a `*` stands for a part of the path. `isAsked` ends with the first one. */
export async function holdBack(page: Page, method: string, path: string) {
  let letThrough = () => {};
  let tell = () => {};
  const isOver = new Promise<void>((resolve) => (letThrough = resolve));
  const isAsked = new Promise<void>((resolve) => (tell = resolve));
  await page.route(`**${path}`, async (route) => {
    if (route.request().method() === method) {
      tell();
      await isOver;
    }
    await route.fallback();
  });
  return { isAsked, letThrough };
}

/** The route stays for good: while one is taken away, a request of the page may hang. So no test uses `times` or `unroute`. */
export async function handleFirst(page: Page, path: string, handle: (route: Route) => Promise<void>, method?: string) {
  let isHandled = false;
  await page.route(`**${path}`, async (route) => {
    if (isHandled || (method && route.request().method() !== method)) return route.fallback();
    isHandled = true;
    await handle(route);
  });
}

/** The association takes the next such request, and the page never hears of it. */
export const loseAnswer = (page: Page, path: string, method?: string) =>
  handleFirst(page, path, async (route) => {
    await route.fetch();
    await route.abort();
  }, method);

interface Frame {
  d?: { a?: string; r?: number; b?: { p?: string } };
}

/** A long one comes in pieces: these pass. */
const frameOf = (text: unknown) => {
  try {
    return (JSON.parse(String(text)) as Frame | null)?.d;
  } catch {
    return undefined;
  }
};

/**
 * The same for the chat messages that a page writes into the realtime database, or for the answers to them alone: then the
 * database has them, and the page doesn't know. To be called before the page opens the database.
 */
export async function messagesOf(page: Page) {
  const gates = { writing: Promise.resolve(), answers: Promise.resolve() };
  let connections = 0;
  await page.routeWebSocket('**/.ws*', (client) => {
    const connection = ++connections;
    const database = client.connectToServer();
    const writing = new Set<number | undefined>();
    client.onMessage(async (text) => {
      const frame = frameOf(text);
      if (frame?.a === 'm' && frame.b?.p === '/messages') {
        writing.add(frame.r);
        await gates.writing;
      }
      database.send(text);
    });
    database.onMessage(async (text) => {
      if (writing.has(frameOf(text)?.r)) await gates.answers;
      if (connection === connections) client.send(text); // else it is lost
    });
  });
  return {
    /** Opened so far. */
    connections: () => connections,
    /** Until the returned function is called. */
    holdBack: (part: keyof typeof gates = 'writing') => {
      let letThrough = () => {};
      gates[part] = new Promise((resolve) => (letThrough = resolve));
      return letThrough;
    },
  };
}
