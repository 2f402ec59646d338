import { forEdition } from './forEdition';

export const passwordLength = forEdition(8, [{ editions: ['mervo', 'iyq'], use: 12 }]);
