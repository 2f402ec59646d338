export interface ResponseEnvelope<Data = unknown> {
  Boolean?: boolean;
  Data?: Data;
  Token?: string;
  Status?: string;
  message?: string;
  Total?: number;
  InvalidZorvel?: string[];
}

export type AcceptedAnswer<Data> = ResponseEnvelope<Data> & { Data: Data };

/** What a failed request rejects with. Members may read only `message`. */
export interface RequestError {
  message?: string;
  code?: string;
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
