import { forEdition } from './forEdition';

/** The fewest characters of a password. */
export const passwordLength = forEdition(8, [{ editions: ['mervo', 'iyq'], use: 12 }]);
