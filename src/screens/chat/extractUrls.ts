import { environment } from '@/platform/environment';
import { storage } from '@/platform/storage/storage';

/** All top-level domains, one a line, after a comment. */
export const TLD_URL = environment.DOMAIN_LIST ?? 'https://data.iana.org/TLD/tlds-alpha-by-domain.txt';
export const CACHE_KEY = 'validTlds';
export const CACHE_EXPIRY_KEY = 'validTldsExpiry';
export const CACHE_TTL = 7 * 24 * 60 * 60 * 1000;

export async function fetchTlds() {
  const answer = await fetch(TLD_URL);
  if (!answer.ok) throw new Error(`The list of domains answered ${answer.status}`);
  const lines = (await answer.text()).split('\n').slice(1);
  return lines.map((line) => line.trim().toLowerCase()).filter((line) => /^[a-z\d-]+$/.test(line));
}

function storedTlds() {
  try {
    const list = storage.getObject<string[]>(CACHE_KEY);
    const isFresh = Date.now() < Number(storage.getString(CACHE_EXPIRY_KEY));
    return isFresh && Array.isArray(list) ? list : undefined;
  } catch {
    return undefined;
  }
}

export async function getTlds() {
  const stored = storedTlds();
  if (stored) return stored;
  const list = await fetchTlds();
  storage.setObject(CACHE_KEY, list);
  storage.set(CACHE_EXPIRY_KEY, String(Date.now() + CACHE_TTL));
  return list;
}

let domains: Set<string> | undefined;

/** Matches "www.müller.de" as a whole: its end alone would be somebody else's address. */
const candidates = /(?:^|[^\wÀ-ɏ-])(https?:\/\/)?([\wÀ-ɏ-]+(?:\.[\wÀ-ɏ-]+)+)((?::\d+)?(?:[/?]\S*)?)/g;

/** The web addresses in a text. Rejects while the list of domains can't be loaded. */
export async function extractUrls(text: string) {
  domains ??= new Set(await getTlds());
  const known = domains;
  return [...text.matchAll(candidates)].flatMap(([, scheme = '', host = '', rest = '']) => {
    const labels = host.split('.');
    const last = labels.findLastIndex((label, place) => place > 0 && known.has(label));
    if (last < 0) return [];
    const isWhole = last === labels.length - 1;
    return [scheme + labels.slice(0, last + 1).join('.') + (isWhole ? rest.replace(/[.,:;!?)]+$/, '') : '')];
  });
}
