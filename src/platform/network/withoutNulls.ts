/** Only a null asks a member to accept the terms of use; a record without the field belongs to somebody who is never asked. */
const saysSomething = new Set(['acknowledgeAgb']);

/** A text or a record where a list belongs. A number is left alone, it may be a count, and so is a page, which has its list in `data`. */
const isNoList = (value: unknown) => typeof value === 'string' || (typeof value === 'object' && value !== null && !Array.isArray(value) && !('data' in value));

/**
 * What a server answers, as the types describe it: a null, as for a member who has left, counts as missing, and in a list it is
 * no entry. So does whatever else stands in the place of one of the given `lists`. The calls to the back end do it by themselves;
 * from the realtime database read `withoutNulls(snapshot.val())`. Answers can be long, so it clears the given value itself.
 */
export function withoutNulls(value: unknown, lists?: ReadonlySet<string>): unknown {
  if (typeof value !== 'object' || value === null) return value ?? undefined;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    if (record[key] === null ? !saysSomething.has(key) : lists?.has(key) && isNoList(record[key])) delete record[key];
    else if (record[key] !== null) record[key] = withoutNulls(record[key], lists);
  }
  return Array.isArray(value) ? value.filter(() => true) : value;
}
