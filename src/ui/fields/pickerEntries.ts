import { fullName } from '@/ui/people/fullName';
import { searchFor } from '@/ui/words/searchFor';

interface PickerRecord {
  _id?: string;
  id?: string | number;
  name?: unknown;
  /** Members have one: several may share the first name. */
  lastname?: string;
  /** Given when `name` is the whole name. */
  firstname?: string;
}

export type PickerEntry = string | PickerRecord;

export const entryId = (entry: PickerEntry) => String(typeof entry === 'string' ? entry : entry._id || entry.id || '');

/** Empty for an entry without a name. */
export function entryLabel(entry: PickerEntry) {
  if (typeof entry === 'string') return entry;
  const { name, ...rest } = entry;
  return typeof name === 'string' ? fullName({ name, ...rest }) : '';
}

/** `chosen` holds records, ids or labels. */
export function isChosen(entry: PickerEntry, chosen: readonly PickerEntry[]) {
  const names = [entryId(entry), entryLabel(entry)];
  return chosen.map((value) => entryId(value) || entryLabel(value)).some((name) => name !== '' && names.includes(name));
}

/** Whether the entry "all" is ticked. It is one of the data itself. */
export const allAreChosen = (data: readonly unknown[], chosen: readonly unknown[]) => chosen.length === data.length - 1;

export function searchEntries<Entry extends PickerEntry>(entries: readonly Entry[], search: string) {
  const isWanted = searchFor(search);
  return entries.filter((entry) => entryLabel(entry) !== '' && isWanted(entryLabel(entry)));
}
