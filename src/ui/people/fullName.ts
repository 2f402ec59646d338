/** Any of the names may be missing. Where `name` holds the whole name, `firstname` stands beside it. */
export const fullName = ({ firstname, name, lastname }: { firstname?: string; name?: string; lastname?: string }) =>
  [firstname || name, lastname].filter(Boolean).join(' ');
