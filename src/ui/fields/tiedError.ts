/** Ties a field to its error, by the error's id in browsers, so that a screen reader says both. Nothing where there is none. */
export const tiedError = (id: string, error?: string | false) => (error ? { 'aria-describedby': id, accessibilityHint: error } : undefined);
