import { fullName } from '@/ui/people/fullName';
import { searchFor } from '@/ui/words/searchFor';

/** An entry of a picker that is no plain text. */
export interface PickerRecord {
  _id?: string;
  id?: string | number;
  name?: unknown;
  /** Of members: two of them may share the first name. */
  lastname?: string;
  /** Of members whose `name` is the whole one. */
  firstname?: string;
}

export type PickerEntry = string | PickerRecord;

export const entryId = (entry: PickerEntry) => String(typeof entry === 'string' ? entry : entry._id || entry.id || '');

/** Empty when the entry has no name that is a text. */
export function entryLabel(entry: PickerEntry) {
  if (typeof entry === 'string') return entry;
  const { name, ...rest } = entry;
  return typeof name === 'string' ? fullName({ name, ...rest }) : '';
}

/** A chosen record is told by its id, a chosen text may be the entry's id or its label. */
export function isChosen(entry: PickerEntry, chosen: readonly PickerEntry[]) {
  const id = entryId(entry);
  const label = entryLabel(entry);
  return chosen.some((value) => {
    const chosenId = entryId(value);
    if (chosenId && chosenId === id) return true;
    return (typeof value === 'string' || !chosenId) && label !== '' && entryLabel(value) === label;
  });
}

/** Whether the entry for everything is ticked: it's one of the data itself. */
export const allAreChosen = (data: readonly unknown[], chosen: readonly unknown[]) => chosen.length === data.length - 1;

export function searchEntries<Entry extends PickerEntry>(entries: readonly Entry[], search: string) {
  const isWanted = searchFor(search);
  return entries.filter((entry) => entryLabel(entry) !== '' && isWanted(entryLabel(entry)));
}
