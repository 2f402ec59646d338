/** Any part may be missing. Where a record has a `firstname`, its `name` is the whole name. */
export const fullName = ({ firstname, name, lastname }: { firstname?: string; name?: string; lastname?: string }) =>
  [firstname || name, lastname].filter(Boolean).join(' ');

/** For a line that begins with a name: an Arabic or Hebrew name would turn the whole line around. */
export const leftToRight = { writingDirection: 'ltr' } as const;
