/** What the device calls the town in an address. */
export const townField = 'postal-address-locality';
