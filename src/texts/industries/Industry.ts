import { GER } from './GER';

/** The label of an industry in the edition's list of them, which is German in every language. */
export type Industry = keyof typeof GER;

export const isIndustry = (text: string): text is Industry => Object.hasOwn(GER, text);
