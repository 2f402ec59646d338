import { useEffect, useState } from 'react';
import { extractUrls } from './extractUrls';

const mailAddresses = /(^|\s)[^\s/]+@\S+/g;

/** The web addresses in a text, once it hasn't changed for `pause` milliseconds. */
export function useLinks(text: string, pause = 0) {
  const [found, setFound] = useState<{ text: string; links: string[] }>({ text: '', links: [] });
  const searched = text.includes('.') ? text.replace(mailAddresses, '$1').trim() : '';
  useEffect(() => {
    if (!searched) return;
    const timer = setTimeout(() => {
      extractUrls(searched).then(
        (links) => setFound({ text: searched, links }),
        (error: unknown) => console.warn('Error fetching URLs:', error),
      );
    }, pause);
    return () => clearTimeout(timer);
  }, [searched, pause]);
  return searched && found.text === searched ? found.links : [];
}
