export const device = { system: 'web', version: '' };
