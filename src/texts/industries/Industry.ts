import { GER } from './GER';

/** The German label, which stands for an industry in every language. */
export type Industry = keyof typeof GER;

export const isIndustry = (text: string): text is Industry => Object.hasOwn(GER, text);
