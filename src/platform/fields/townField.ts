export const townField = 'postal-address-locality';
