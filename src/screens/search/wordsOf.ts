/*
 * Reduces a post to plain text. A text without any tag is returned untouched; otherwise readHtml
 * reports its parts and those outside unread elements are joined.
 */
import { readHtml } from '@/platform/html/readHtml';

const unread = ['head', 'script', 'style'];
const endsLine = /^(p|div|br|li|h\d|t[dhr])$/;

/** The visible words of a post, which may be HTML. */
export function wordsOf(text: string) {
  if (!/<\/?[a-z][^>]*>/i.test(text)) return text;
  const words: string[] = [];
  // Counts the unread elements that are open, so that nested ones hide their text until the
  // outermost is closed.
  let hidden = 0;
  readHtml(text, {
    open: (element) => {
      if (unread.includes(element)) hidden += 1;
    },
    text: (part) => {
      if (hidden === 0) words.push(part);
    },
    close: (element) => {
      if (unread.includes(element)) hidden -= 1;
      // Keeps the last word of one paragraph from running into the first of the next. Surplus
      // spaces are folded at the end.
      if (endsLine.test(element)) words.push(' ');
    },
  });
  return words.join('').replace(/\s+/g, ' ').trim();
}
