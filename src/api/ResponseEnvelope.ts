/** The JSON object that every back-end answer carries. */
export interface ResponseEnvelope<Data = unknown> {
  Boolean?: boolean;
  Data?: Data;
  Token?: string;
  Status?: string;
  message?: string;
  Total?: number;
  InvalidZorvel?: string[];
}

/** An accepted answer always brings what was asked for. */
export type AcceptedAnswer<Data> = ResponseEnvelope<Data> & { Data: Data };

/** What a failed request rejects with. Only `message` is meant for the member. */
export interface RequestError {
  message?: string;
  /** What kind of failure it was, where that matters to the app. */
  code?: string;
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
