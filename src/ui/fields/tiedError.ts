/** Lets a screen reader say a field's error together with the field. */
export const tiedError = (id: string, error?: string) => (error ? { 'aria-describedby': id, accessibilityHint: error } : undefined);
