interface Request {
  /** "POST /login", without the address of the back end. */
  call: string;
  headers: Record<string, unknown>;
  body?: unknown;
}
interface Answer {
  status?: number;
  body?: unknown;
}
type Answering = (request: Request) => Answer | Promise<Answer>;

/** In place of the back end, for both styles of request. Import it before anything that sends one. */
export const backEnd = {
  asked: [] as Request[],
  answers: {} as Record<string, Answering>,
  /** What arrived as this call. */
  calls: (call: string) => backEnd.asked.filter((request) => request.call === call),
  reset(answers: Record<string, Answering> = {}) {
    backEnd.asked = [];
    backEnd.answers = answers;
  },
};

const ok = { status: 200, body: { Boolean: true, Data: {} } };

async function answer(method = 'GET', address = '', headers: unknown = {}, text: unknown = undefined) {
  const call = `${method.toUpperCase()} ${new URL(address).pathname.replace(/^\/api/, '')}`;
  const request = { call, headers: { ...(headers as object) }, body: typeof text === 'string' ? JSON.parse(text) : text };
  backEnd.asked.push(request);
  return { ...ok, ...(await backEnd.answers[call]?.(request)) };
}

global.fetch = (async (address: string, { method, headers, body }: RequestInit = {}) => {
  const { status, body: answered } = await answer(method, address, headers, body);
  return { status, text: async () => JSON.stringify(answered), json: async () => answered };
}) as unknown as typeof fetch;
