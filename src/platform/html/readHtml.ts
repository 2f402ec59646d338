import { Parser } from 'htmlparser2';

export interface HtmlReader {
  open: (element: string, attributes: Record<string, string>) => void;
  text: (text: string) => void;
  /** Also called for an element without an end. */
  close: (element: string) => void;
}

/** Reads HTML piece by piece, also if it is broken. Nothing in it is loaded or run. */
export const readHtml = (html: string, { open, text, close }: HtmlReader) =>
  new Parser({ onopentag: open, ontext: text, onclosetag: close }).end(html);
