/** A birthday is stored as an instant: at noon it's the same day for everyone who looks. */
export const noonOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), 12);
