import { isRecord } from '@/api/ResponseEnvelope';
import { trimValues } from '@/api/trimValues';

// Several people, and one member's devices, change the same records. Whoever saves lays his own change over the newest record.

type Fields = Record<string, unknown>;

export const same = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The fields that differ from the record, or from what was `sent` without an answer. */
export const changedIn = <Values extends object>(record: object, values: Values, ...sent: object[]) =>
  Object.fromEntries(Object.entries(values).filter(([name, value]) => [record, ...sent].some((each) => !same(value, (each as Fields)[name])))) as Partial<Values>;

/**
 * What tells the entries of these lists apart. Those of other lists have an `_id`: here, each save may give them another one. Further positions
 * have nothing but all that they hold.
 */
const keys: Record<string, string> = { images: 'url', videos: 'url', documents: 'url', links: 'value', zorv: 'zorvelname', further: '' };

/** A file is what stands at its address: the rest of its record goes with it. */
function isUnchanged(typed: unknown, opened: unknown): boolean {
  if (Array.isArray(typed) && Array.isArray(opened)) return typed.length === opened.length && typed.every((entry, place) => isUnchanged(entry, opened[place]));
  return same(typed, opened) || (isRecord(typed) && isRecord(opened) && typed.url !== undefined && typed.url === opened.url);
}

const textOf = (value: unknown = '') => String(value);

/** Whether a new entry is already there, from a try whose answer got lost. The association has given it an id of its own. */
const hasArrived = (entry: unknown, stored: unknown) =>
  same(valueOver(stored, trimValues(isRecord(entry) && isRecord(stored) ? { ...entry, _id: stored._id } : entry)), stored);

/** Takes an entry out of the list. Two may hold the same: each is taken once. */
export function take<Entry>(list: Entry[], fits: (entry: Entry) => boolean) {
  const place = list.findIndex(fits);
  return place < 0 ? undefined : list.splice(place, 1)[0];
}

function listOver(latest: unknown[], typed: unknown[], opened: unknown[], key = '_id') {
  const idOf = (entry: unknown) => trimValues(isRecord(entry) ? key && (entry[key] ?? entry._id) : entry); // the association trims what is typed
  /** An entry without an id is known by all that it holds. */
  const keyOf = (entry: unknown) => idOf(entry) || JSON.stringify(entry);
  const rest = [...latest];
  const takeSame = (entry: unknown) => take(rest, (each) => keyOf(each) === keyOf(entry));
  const takeArrived = (entry: unknown) => take(rest, (each) => hasArrived(entry, each));
  const known = opened.map((before) => ({ before, now: takeSame(before) }));
  // What was new when it was opened has got its id since.
  for (const each of known) if (!idOf(each.before)) each.now ??= takeArrived(each.before);
  const own = typed.flatMap((entry) => {
    const found = take(known, ({ before }) => keyOf(before) === keyOf(entry));
    if (!found) return [takeSame(entry) ?? takeArrived(entry) ?? entry];
    if (found.now !== undefined) return [valueOver(found.now, entry, found.before)];
    return isUnchanged(entry, found.before) ? [] : [entry]; // others have removed it
  });
  return [...own, ...rest];
}

const recordOver = (latest: Fields = {}, typed: Fields, opened: Fields = {}) =>
  Object.fromEntries(Object.keys({ ...latest, ...typed }).map((name) => [name, valueOver(latest[name], typed[name], opened[name], keys[name])]));

/** `key`: for a list. */
function valueOver(latest: unknown, typed: unknown, opened?: unknown, key?: string): unknown {
  if (isUnchanged(typed, opened)) return latest;
  // Older records hold a text where there may be several now.
  if (Array.isArray(typed)) return listOver([latest ?? []].flat(), typed, [opened ?? []].flat(), key);
  if (isRecord(typed) && !(typed instanceof Date)) return recordOver(latest as Fields, typed, opened as Fields);
  return textOf(typed) === textOf(latest) ? latest : typed;
}

/**
 * The latest record with what was changed since it was `opened`: what others have changed stays. Lists are laid over each other entry by
 * entry; of a text, the last one counts. It's the same as `latest` if that holds all changes: the association leaves out what is empty, and
 * writes numbers its own way.
 *
 * What was `sent` since without an answer may be stored: whoever takes it back changes it, too.
 */
export const over = <Value>(latest: Value, typed: NoInfer<Value>, opened?: Partial<NoInfer<Value>>, ...sent: Partial<NoInfer<Value>>[]) =>
  [opened, ...sent].reduce<unknown>((value, before) => valueOver(value, typed, before), latest) as Value;
