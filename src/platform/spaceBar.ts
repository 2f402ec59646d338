/** Phones have none. */
export const spaceBar = {};
