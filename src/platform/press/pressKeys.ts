/** Phones have none. */
export const pressKeys = {};
