import type { PostRecord } from '@/api/PostRecord';
import { readHtml } from '@/platform/html/readHtml';
import { linkInHtml } from '@/ui/words/openLink';

/** The first web page that a tap on an HTML text can open. */
function firstLink(html: string) {
  let first: string | undefined;
  readHtml(html, {
    open(element, { href }) {
      const link = element === 'a' ? linkInHtml(href ?? '') : undefined;
      if (link && /^http/i.test(link)) first ??= link;
    },
    text() {},
    close() {},
  });
  return first;
}

const found = new WeakMap<PostRecord, { link?: string }>();

/** What a post that came by e-mail shows a preview of. */
export function previewedLink(post: PostRecord) {
  const { isEmailPost = false, isDisabledLinkPreview = false, content = '' } = post;
  if (!isEmailPost || isDisabledLinkPreview) return undefined;
  const known = found.get(post) ?? { link: firstLink(content) };
  found.set(post, known);
  return known.link;
}
