/** Gives an address without a web scheme one. */
export const normalizeUrl = (address: string) => (/^(https?|htt):\/\//i.test(address) ? address : `http://${address}`);
