/** The database is one tree: a node is a value or a record of nodes, and an empty record is none at all. */
export type Tree = string | number | boolean | null | { [key: string]: Tree };
export type Change = { keys: string[]; value: unknown };

export const keysOf = (path: string) => path.split('/').filter(Boolean).map(decodeURIComponent);

const childrenOf = (node: Tree): { [key: string]: Tree } => (typeof node === 'object' && node !== null ? node : {});

export const readAt = (root: Tree, keys: string[]): Tree =>
  keys.reduce<Tree>((node, key) => childrenOf(node)[key] ?? null, root);

/** Values that the server works out: its clock, and a number raised from what stands there. */
function workedOut(instruction: unknown, old: Tree, now: number): Tree {
  if (instruction === 'timestamp') return now;
  const { increment = 0 } = instruction as { increment?: number };
  return (typeof old === 'number' ? old : 0) + increment;
}

function stored(value: unknown, old: Tree, now: number): Tree {
  if (value === null) return null;
  if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean') return value;
  if (typeof value !== 'object') return null;
  if ('.sv' in value) return workedOut(value['.sv'], old, now);
  if ('.value' in value) return stored(value['.value'], old, now);
  const children = Object.entries(value)
    .map(([key, child]): [string, Tree] => [key, stored(child, childrenOf(old)[key] ?? null, now)])
    .filter(([key, child]) => key !== '.priority' && child !== null);
  return children.length ? Object.fromEntries(children) : null;
}

/** The tree with the change in it, as of `now`; the old one stays as it was. */
export function writeAt(node: Tree, { keys: [key, ...rest], value }: Change, now: number): Tree {
  if (key === undefined) return stored(value, node, now);
  const { [key]: old = null, ...others } = childrenOf(node);
  const child = writeAt(old, { keys: rest, value }, now);
  if (child !== null) return { ...childrenOf(node), [key]: child };
  return Object.keys(others).length ? others : null;
}
