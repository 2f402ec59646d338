import { keysOf, readAt, type Tree } from './tree';

/** A query as the client library writes it down. */
export interface Query {
  /** What to order by: ".key", ".value" or the path of a child. */
  i?: string;
  /** How many, and from which end. */
  l?: number;
  vf?: 'l' | 'r';
  /** Start and end, with their keys among equals; `sin` and `ein` say whether they belong to the result. */
  sp?: Tree;
  sn?: string;
  sin?: boolean;
  ep?: Tree;
  en?: string;
  ein?: boolean;
}

type Entry = [string, Tree];

const compare = (one: Tree, other: Tree) => {
  if (one === other) return 0;
  if (typeof one === 'number' && typeof other === 'number') return one - other;
  return String(one ?? '') < String(other ?? '') ? -1 : 1;
};

export function select(node: Tree, query?: Query): Tree {
  if (!query || typeof node !== 'object' || node === null) return node;
  const { i: index = '.key', l: limit = Infinity, vf: end } = query;
  const valueOf = ([key, child]: Entry): Tree =>
    index === '.key' ? key : index === '.value' ? child : readAt(child, keysOf(index));
  const place = (entry: Entry, value: Tree, key?: string) =>
    compare(valueOf(entry), value) || (key === undefined ? 0 : compare(entry[0], key));

  const entries = Object.entries(node)
    .sort((one, other) => place(one, valueOf(other), other[0]))
    .filter((entry) => query.sp === undefined || place(entry, query.sp, query.sn) >= (query.sin === false ? 1 : 0))
    .filter((entry) => query.ep === undefined || place(entry, query.ep, query.en) <= (query.ein === false ? -1 : 0));
  const chosen = end === 'r' ? entries.slice(-limit) : entries.slice(0, limit);
  return chosen.length ? Object.fromEntries(chosen) : null;
}
