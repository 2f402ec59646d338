export const normalizeUrl = (address: string) => (/^(https?|htt):\/\//i.test(address) ? address : `http://${address}`);
