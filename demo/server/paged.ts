/** A page of a list; pages count from 1. */
export const pageOf = <Item>(list: Item[], page: string | number = 1, limit: string | number = 10) =>
  list.slice((Number(page) - 1) * Number(limit), Number(page) * Number(limit));
