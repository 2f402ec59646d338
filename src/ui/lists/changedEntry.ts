/** The same entries, one of them changed. */
export const changedEntry = <Entry extends { _id: string }>(entries: readonly Entry[], id: string, change: Partial<Entry>) =>
  entries.map((entry) => (entry._id === id ? { ...entry, ...change } : entry));
