import { clsx, type ClassValue } from 'clsx';

/** The property that a class sets, where its first word alone doesn't say it. */
const kinds: [kind: string, names: RegExp][] = [
  ['position', /^(absolute|relative|fixed)$/],
  ['display', /^(flex|block|table|hidden)$/],
  ['direction', /^flex-(row|col)/],
  ['wrapping', /^flex-wrap$/],
  ['alignment', /^text-(left|center|right)$/],
  ['size', /^text-(xs|sm|base|lg|\d?xl|\[\d.*)$/],
  ['border-width', /^border(-\d|-\[\d.*)?$/],
  ['border-style', /^border-solid$/],
];
const firstWord = /^((min|max)-[wh]|(gap|inset)-[xy]|(border|rounded)-[trbl]{1,2}(?![a-z])|[a-z]+)/;

/** `p-4` also takes the place of an earlier `px-2`: these are the parts of each property. */
const parts: Record<string, string[]> = {
  p: ['px', 'py', 'pt', 'pr', 'pb', 'pl'],
  px: ['pr', 'pl'],
  py: ['pt', 'pb'],
  m: ['mx', 'my', 'mt', 'mr', 'mb', 'ml'],
  mx: ['mr', 'ml'],
  my: ['mt', 'mb'],
  inset: ['inset-x', 'inset-y', 'top', 'right', 'bottom', 'left'],
  'inset-x': ['right', 'left'],
  'inset-y': ['top', 'bottom'],
  gap: ['gap-x', 'gap-y'],
  flex: ['grow', 'shrink'],
  size: ['leading'],
  'border-width': ['border-t', 'border-r', 'border-b', 'border-l'],
  rounded: ['rounded-t', 'rounded-r', 'rounded-b', 'rounded-l', 'rounded-bl', 'rounded-br'],
  'rounded-b': ['rounded-bl', 'rounded-br'],
  'rounded-l': ['rounded-bl'],
  'rounded-r': ['rounded-br'],
};

const kindOf = (name: string) => kinds.find(([, names]) => names.test(name))?.[0] ?? firstWord.exec(name)?.[0] ?? name;

function merge(classes: string) {
  const taken = new Set<string>();
  const isLast = (name: string) => {
    const [, when = '', plain = name] = /^((?:[a-z]+:)*)-?(.*)$/.exec(name) ?? [];
    const kind = kindOf(plain);
    if (taken.has(when + kind)) return false;
    for (const each of [kind, ...(parts[kind] ?? [])]) taken.add(when + each);
    return true;
  };
  return classes.split(' ').reverse().filter(isLast).reverse().join(' ');
}

const merged = new Map<string, string>();

/** Joins class names; of two that set the same property the later one wins. */
export function cn(...items: ClassValue[]) {
  const classes = clsx(items);
  const known = merged.get(classes) ?? merge(classes);
  merged.set(classes, known);
  return known;
}
