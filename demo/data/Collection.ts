import { refuse } from '../server/answers';

export interface Stored {
  _id: string;
}

/** The records of one kind. `create` fills in whatever a new record doesn't bring. */
export class Collection<Item extends Stored> {
  private readonly items = new Map<string, Item>();

  constructor(private readonly create: (fields: Partial<Item>) => Item, seed: Item[] = []) {
    for (const item of seed) this.items.set(item._id, item);
  }

  get all() {
    return [...this.items.values()];
  }

  get(id: string | undefined) {
    return id === undefined ? undefined : this.items.get(id);
  }

  /** The record, or a 404 for the sender. */
  find(id: string) {
    return this.get(id) ?? refuse(404, 'Dieser Eintrag ist nicht mehr vorhanden.');
  }

  where(fits: (item: Item) => boolean) {
    return this.all.filter(fits);
  }

  add(fields: Partial<Item>) {
    const item = this.create(fields);
    this.items.set(item._id, item);
    return item;
  }

  change(id: string, fields: Partial<Item>) {
    return Object.assign(this.find(id), fields, { _id: id });
  }

  remove(id: string) {
    return this.items.delete(id);
  }

  clear() {
    this.items.clear();
  }
}
