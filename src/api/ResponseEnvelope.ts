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

/** What a failed request rejects with. Only `message` is meant for the member. */
export interface RequestError {
  message?: string;
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
