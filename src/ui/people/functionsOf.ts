/** Such as "Vorsitz, Kasse (+3)". */
export function truncateArrayWithCount(list: readonly string[], limit = 6) {
  const shown = list.slice(0, limit).join(', ');
  return list.length > limit ? `${shown} (+${list.length - limit})` : shown;
}

/** Functions of a member in a unit. Older records hold one text, in which "keine" stands for none. */
export const functionsOf = (charge: string[] | string | undefined, limit?: number) =>
  Array.isArray(charge) ? truncateArrayWithCount(charge, limit) : charge === 'keine' ? '' : charge;
