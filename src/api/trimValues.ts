const isPlain = (value: unknown): value is object => typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function trimDeep(value: unknown): unknown {
  if (typeof value === 'string') return value.trim();
  if (Array.isArray(value)) return value.map(trimDeep);
  return isPlain(value) ? Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, trimDeep(inner)])) : value;
}

/** Trims all texts in a record. In a list, it trims only the texts that are its own entries. */
export const trimValues = <Value>(value: Value): Value =>
  (Array.isArray(value) ? value.map((item: unknown) => (typeof item === 'string' ? item.trim() : item)) : trimDeep(value)) as Value;
