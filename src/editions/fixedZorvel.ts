import { forEdition } from './forEdition';

/** For an association with a single unit: everybody who registers belongs to it. */
export const fixedZorvel = forEdition<{ _id: string; zorvelname: string } | undefined>(undefined, [
  { editions: ['qeo'], use: { _id: '5f0c1d7e9b3a4c2d8e6f1a05', zorvelname: 'Oprelit Vaskun Tembrio' } },
]);
