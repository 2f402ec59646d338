import { isURIEncoded } from './isURIEncoded';

/** Encodes a stored path for an address. "/" stays, and so does what is encoded already. */
export const encodePath = (path: string) => isURIEncoded(path).replace(/[;?:@&=+$,#]/g, encodeURIComponent);
