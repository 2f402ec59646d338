import { learnOnce } from '@/ui/frame/learnOnce';

async function askFileSize(address: string) {
  const { ok, headers } = await fetch(address, { method: 'HEAD' });
  return ok ? Number(headers.get('Content-Length')) || 0 : 0;
}

/** In bytes, or 0 where the file host doesn't tell. */
export const { useFact: useFileSize } = learnOnce(askFileSize);
