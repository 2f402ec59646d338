export const pressKeys = {};
