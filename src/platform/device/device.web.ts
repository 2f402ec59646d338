export const device = { system: 'web', version: '', clockOffset: 0 };
