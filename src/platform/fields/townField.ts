/** The device's name for the town of an address. */
export const townField = 'postal-address-locality';
