import { isIndustry, type Industry } from './Industry';

/** An industry in the member's language. Those that only some editions list have their German label everywhere. */
export const industryLabel = (industry: string, labels: Record<Industry, string>) => (isIndustry(industry) ? labels[industry] : industry);
