import { fixedZorvel } from '@/editions/fixedZorvel';
import { forEdition } from '@/editions/forEdition';

const except = (editions: string[]) => forEdition(true, [{ editions, use: false }]);

/** These associations also want to know birthday, profession and street. */
export const isQuendalivar = forEdition(false, [{ editions: ['quendalivar', 'fartolenu'], use: true }]);

export const asksFor = {
  zorvel: !fixedZorvel,
  mobile: except(['velunari', 'yiq', 'zqi', 'marovintel']),
  home: except(['velunari', 'yiq', 'zqi', 'oyx']),
  country: except(['velunari']),
};
