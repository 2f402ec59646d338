export const townField = 'address-level2';
