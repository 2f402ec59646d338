import { isRecord } from '@/api/ResponseEnvelope';
import { trimValues } from '@/api/trimValues';

// Several people, and one member's devices, change the same records. Whoever saves lays his own change over the newest record.

type Fields = Record<string, unknown>;

export const same = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The fields that differ from the record. */
export const changedIn = <Values extends object>(record: object, values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([name, value]) => !same(value, (record as Fields)[name]))) as Partial<Values>;

/** What tells the entries of a list apart: the address of a file or a link, the name of a unit, an id, or all that they hold. */
const keyOf = (entry: unknown) => (isRecord(entry) ? entry.url ?? entry.value ?? entry.zorvelname ?? entry._id : entry) ?? JSON.stringify(entry);

/** A file is what stands at its address: the rest of its record goes with it. */
function isUnchanged(typed: unknown, opened: unknown): boolean {
  if (Array.isArray(typed) && Array.isArray(opened)) return typed.length === opened.length && typed.every((entry, place) => isUnchanged(entry, opened[place]));
  return same(typed, opened) || (isRecord(typed) && isRecord(opened) && typed.url !== undefined && typed.url === opened.url);
}

const textOf = (value: unknown = '') => String(value);

/** Whether a new entry is already there, from a try whose answer got lost. The association has given it an id of its own. */
const hasArrived = (entry: unknown, stored: unknown) =>
  same(valueOver(stored, trimValues(isRecord(entry) && isRecord(stored) ? { ...entry, _id: stored._id } : entry)), stored);

function listOver(latest: unknown[] = [], typed: unknown[], opened: unknown[] = []) {
  const find = (list: unknown[], entry: unknown) => list.find((each) => keyOf(each) === keyOf(entry));
  const added = latest.filter((entry) => !find(opened, entry));
  const own = typed.flatMap((entry) => {
    const [now, before] = [find(latest, entry), find(opened, entry)];
    if (now) return [before ? valueOver(now, entry, before) : now];
    // Others have removed it, or put another one in its place.
    if (before && isUnchanged(entry, before)) return added.filter((each) => each === latest[opened.indexOf(before)]);
    return [added.find((each) => hasArrived(entry, each)) ?? entry];
  });
  return [...own, ...added.filter((entry) => !own.includes(entry))];
}

const recordOver = (latest: Fields = {}, typed: Fields, opened: Fields = {}) =>
  Object.fromEntries(Object.keys({ ...latest, ...typed }).map((name) => [name, valueOver(latest[name], typed[name], opened[name])]));

function valueOver(latest: unknown, typed: unknown, opened?: unknown): unknown {
  if (isUnchanged(typed, opened)) return latest;
  if (Array.isArray(typed)) return listOver(latest as unknown[], typed, opened as unknown[]);
  if (isRecord(typed) && !(typed instanceof Date)) return recordOver(latest as Fields, typed, opened as Fields);
  return textOf(typed) === textOf(latest) ? latest : typed;
}

/**
 * The latest record with what was changed since it was `opened`: what others have changed stays. Lists are laid over each other entry by
 * entry; of a text, the last one counts. It's the same as `latest` if that holds all changes: the association leaves out what is empty, and
 * writes numbers its own way.
 */
export const over = valueOver as <Value>(latest: Value, typed: NoInfer<Value>, opened?: Partial<NoInfer<Value>>) => Value;
