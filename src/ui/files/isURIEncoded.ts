const loneHalf = /[\ud800-\udfff]/gu;

/** Encodes the address of a stored file, unless it is encoded already. */
export const isURIEncoded = (address: string) =>
  address
    .replace(loneHalf, '\ufffd')
    .split(/(%[\da-f]{2})/i)
    .map((piece, place) => (place % 2 === 1 ? piece : encodeURI(piece)))
    .join('');
