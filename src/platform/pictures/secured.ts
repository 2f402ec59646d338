/** Phones load nothing by http, as some pages and older records name their pictures. Browsers ask for https themselves. */
export const secured = (address: string) => (__DEV__ ? address : address.replace(/^http:/i, 'https:'));
