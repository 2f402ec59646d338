import { learnOnce } from '@/ui/frame/learnOnce';

async function askFileSize(address: string) {
  const { ok, headers } = await fetch(address, { method: 'HEAD' });
  return ok ? Number(headers.get('Content-Length')) || 0 : 0;
}

/** In bytes, and 0 where the file host doesn't tell. However often a list draws the file, it is asked for once. */
export const { useFact: useFileSize } = learnOnce(askFileSize);
