/** Phones load nothing by http, where some linked pages and older records have their pictures. Browsers ask for them by https too. */
export const secured = (address: string) => (__DEV__ ? address : address.replace(/^http:/i, 'https:'));
