/** The mentor's value to show in a row: the wanted one, if he offers it, and the number of others. */
export function criterionValue(values: readonly string[], [wanted]: readonly string[], all: string) {
  const isOffered = wanted !== undefined && (values.includes(wanted) || values.includes(all));
  return `${isOffered ? wanted : values[0]}${values.length > 1 ? ` + ${values.length - 1}` : ''}`;
}
