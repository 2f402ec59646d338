export type Values = Record<string, unknown>;

/** A native object that has what is given, and for all else takes any call without doing a thing. */
export const inert = (own: Values = {}, answer: () => unknown = () => undefined): Values =>
  new Proxy(own, {
    get: (values, key) => {
      if (typeof key === 'symbol' || key in values) return Reflect.get(values, key);
      return key === 'then' || key === 'toJSON' ? undefined : answer;
    },
    has: () => true,
  });
