const known = new Map<string, number>();
const asked = new Map<string, Promise<number>>();

async function ask(address: string) {
  const size = await fetch(address, { method: 'HEAD' }).then(
    ({ ok, headers }) => (ok ? Number(headers.get('Content-Length')) || 0 : 0),
    () => 0,
  );
  if (size > 0) known.set(address, size);
  else asked.delete(address);
  return size;
}

/** In bytes, as far as it is known already. */
export const knownFileSize = (address: string) => known.get(address);

/** In bytes, or 0. The file host is asked once, however often a list draws the file. */
export function fileSize(address: string) {
  const answer = asked.get(address) ?? ask(address);
  asked.set(address, answer);
  return answer;
}
