/** Only a null asks a member to accept the terms of use; a record without the field belongs to somebody who is never asked. */
const saysSomething = new Set(['acknowledgeAgb']);

/**
 * What a server answers, as the types describe it: a null, as for a member who has left, counts as missing, and in a list it is
 * no entry. The calls to the back end do it by themselves; from the realtime database read `withoutNulls(snapshot.val())`.
 * Answers can be long, so it clears the given value itself.
 */
export function withoutNulls(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    if (record[key] !== null) record[key] = withoutNulls(record[key]);
    else if (!saysSomething.has(key)) delete record[key];
  }
  return Array.isArray(value) ? value.filter(() => true) : value;
}
