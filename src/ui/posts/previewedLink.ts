import type { PostRecord } from '@/api/PostRecord';
import { readHtml } from '@/platform/readHtml';
import { linkAddress } from '@/ui/words/openLink';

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

const found = new WeakMap<PostRecord, { link?: string }>();

/** What a post that came by e-mail shows a preview of. */
export function previewedLink(post: PostRecord) {
  const { isEmailPost = false, isDisabledLinkPreview = false, content = '' } = post;
  if (!isEmailPost || isDisabledLinkPreview) return undefined;
  const known = found.get(post) ?? { link: firstLink(content) };
  found.set(post, known);
  return known.link;
}
