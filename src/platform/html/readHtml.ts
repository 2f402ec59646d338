import { Parser } from 'htmlparser2';

export interface HtmlReader {
  open: (element: string, attributes: Record<string, string>) => void;
  text: (text: string) => void;
  /** Called for every element, also where the end is missing. */
  close: (element: string) => void;
}

/** Reads HTML piece by piece, as broken as it may be. Nothing of it is loaded or run. */
export const readHtml = (html: string, { open, text, close }: HtmlReader) =>
  new Parser({ onopentag: open, ontext: text, onclosetag: close }).end(html);
