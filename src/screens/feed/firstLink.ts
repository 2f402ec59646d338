import { readHtml } from '@/platform/readHtml';
import { linkAddress } from '@/ui/openLink';

/** The first web page that an HTML text links to. */
export function firstLink(html: string) {
  let first: string | undefined;
  readHtml(html, {
    open(_element, { href }) {
      const link = linkAddress(href ?? '');
      if (link && /^http/i.test(link)) first ??= link;
    },
    text() {},
    close() {},
  });
  return first;
}
