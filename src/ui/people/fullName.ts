/** Any of the names may be missing. Where `name` holds the whole name, `firstname` stands beside it. */
export const fullName = ({ firstname, name, lastname }: { firstname?: string; name?: string; lastname?: string }) =>
  [firstname || name, lastname].filter(Boolean).join(' ');

/** For a line that begins with a name: an Arabic or Hebrew one would turn all of it around, brackets and other words included. */
export const leftToRight = { writingDirection: 'ltr' } as const;
