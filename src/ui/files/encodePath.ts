import { isURIEncoded } from './isURIEncoded';

/** A stored path or file name as part of an address: "/" alone keeps its meaning, and what is encoded already isn't encoded twice. */
export const encodePath = (path: string) => isURIEncoded(path).replace(/[;?:@&=+$,#]/g, encodeURIComponent);
