import { isIndustry, type Industry } from './Industry';

/** Industries of only a few editions have their German label in every language. */
export const industryLabel = (industry: string, labels: Record<Industry, string>) => (isIndustry(industry) ? labels[industry] : industry);
