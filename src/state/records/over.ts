import { isRecord } from '@/api/ResponseEnvelope';
import { same } from '@/state/drafts/writing';
import { idOf } from '@/state/session/me';

type Fields = Record<string, unknown>;
type Entry = string | { _id?: string; url?: string };

/** What tells the entries of a list apart. */
const keyOf = (entry: unknown) => idOf(entry as Entry) ?? (isRecord(entry) && entry.url) ?? JSON.stringify(entry);

const textOf = (value: unknown = '') => String(value);

function listOver(latest: unknown[] = [], typed: unknown[], opened: unknown[] = []) {
  const find = (list: unknown[], entry: unknown) => list.find((each) => keyOf(each) === keyOf(entry));
  const added = latest.filter((entry) => !find(opened, entry));
  const own = typed.flatMap((entry) => {
    const [now, before] = [find(latest, entry), find(opened, entry)];
    if (now) return [before ? over(now, entry, before) : now];
    if (before && same(entry, before)) return []; // others have removed it
    return [added.find((each) => same(over(each, entry), each)) ?? entry]; // an earlier try may have arrived
  });
  return [...own, ...added.filter((entry) => !own.includes(entry))];
}

/** The fields of a record that a form has, laid over the latest ones. */
export const fieldsOver = <Typed extends object>(latest: object = {}, typed: Typed, opened: object = {}) =>
  Object.fromEntries(Object.entries(typed).map(([name, value]) => [name, over((latest as Fields)[name], value, (opened as Fields)[name])])) as Typed;

/**
 * The latest value with what was changed since it was `opened`: what others have changed stays. The same as `latest` if that holds all
 * changes: the association leaves out what is empty, and writes numbers its own way.
 */
export function over(latest: unknown, typed: unknown, opened?: unknown): unknown {
  if (same(typed, opened)) return latest;
  if (Array.isArray(typed)) return listOver(latest as unknown[], typed, opened as unknown[]);
  if (isRecord(typed) && !(typed instanceof Date)) return { ...(latest as Fields), ...fieldsOver(latest as Fields, typed, opened as Fields) };
  return textOf(typed) === textOf(latest) ? latest : typed;
}
