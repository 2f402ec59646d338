/** Which of a mentor's values a row names: what was looked for, if he offers it, and how many there are besides. */
export function criterionValue(values: readonly string[], [wanted]: readonly string[], all: string) {
  const isOffered = wanted !== undefined && (values.includes(wanted) || values.includes(all));
  return `${isOffered ? wanted : values[0]}${values.length > 1 ? ` + ${values.length - 1}` : ''}`;
}
