import type { ResponseEnvelope } from '../../src/api/ResponseEnvelope';

/** What the server sends back: REST answers, files and pages alike. */
export interface Answer {
  status: number;
  headers?: Record<string, string>;
  body?: string | Buffer;
}

export const json = (status: number, value: unknown, write?: typeof orNull): Answer => ({
  status,
  headers: { 'content-type': 'application/json; charset=utf-8' },
  body: JSON.stringify(value, write) ?? '',
});

/** Thrown by a route: the member gets this sentence. */
class Refusal extends Error {
  constructor(readonly status: number, sentence: string) {
    super(sentence);
  }
}

export const refuse = (status: number, sentence: string): never => {
  throw new Refusal(status, sentence);
};

/** Returned by a route whose answer is more than its payload. */
class Bare {
  constructor(readonly body: unknown) {}
}

/** An answer that stands in no envelope. */
export const bare = (body: unknown) => new Bare(body);

/** An envelope with a token, a total or a text beside its payload. */
export const envelope = (fields: ResponseEnvelope) => new Bare({ Boolean: true, ...fields });

/** A file that is made for whoever asks. */
class MadeFile {
  constructor(readonly type: string, readonly content: string | Buffer) {}
}

export const file = (type: string, content: string | Buffer) => new MadeFile(type, content);

/** As real back ends do it, what a record lacks comes as null, also in lists. */
const orNull = (_key: string, value: unknown) => value ?? null;

export function accepted(result: unknown): Answer {
  if (result instanceof MadeFile) return { status: 200, headers: { 'content-type': result.type }, body: result.content };
  return json(200, result instanceof Bare ? result.body : ({ Boolean: true, Data: result } satisfies ResponseEnvelope), orNull);
}

export function refused(error: unknown): Answer {
  if (!(error instanceof Refusal)) console.error(error);
  const status = error instanceof Refusal ? error.status : 500;
  const sentence = error instanceof Error ? error.message : String(error);
  return json(status, { Boolean: false, Status: sentence, message: sentence } satisfies ResponseEnvelope);
}
