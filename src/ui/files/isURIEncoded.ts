const loneHalf = /[\ud800-\udfff]/gu;

/** An address of a stored file, ready to be requested. What is encoded in it already stays as it is. */
export const isURIEncoded = (address: string) =>
  address
    .replace(loneHalf, '\ufffd')
    .split(/(%[\da-f]{2})/i)
    .map((piece, place) => (place % 2 === 1 ? piece : encodeURI(piece)))
    .join('');
