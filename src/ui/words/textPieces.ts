import LinkifyIt from 'linkify-it';

interface TextPiece {
  text: string;
  bold?: boolean;
  address?: string;
}

/** Matches *text*, as members write it, but not the star in "Kolleg*innen". */
export const asterisks = /[\p{L}\p{N}]\*|\*(\S.{0,1000}?\S)\*(?![\p{L}\p{N}])/gu;

/** Given at once: a later rule would have all of them built again. */
const createFinder = () => new LinkifyIt({ 'ftp:': null, '//': null })
  .tlds('app berlin bayern cloud club dev events hamburg koeln news online ruhr saarland team wien'.split(' '), true);
let finder: LinkifyIt | undefined;

/** Loads the search for links ahead, which takes a moment on an old phone. */
export const prepareLinks = () => void findLinks('https://a.de a@a.de');

/** "Schön war's.Am Montag" lacks a blank, but is no address. */
const isSentence = (text: string) => /^[^/?#]*\.\p{Lu}\p{Ll}*$/u.test(text);

/** Most texts have no links, and the search is slow. */
const mayHaveLinks = /[@/]|\.\p{L}/u;

/** Signs that may stand beside an address without a blank. Chinese and Japanese have no blanks at all. */
const beside = /[«»“-…、。〈-】（-；]|[\u3040-\u9fff](?=http)/g;

/** Splits a long text at blanks: the search could take half a minute otherwise. */
const parts = /[^]{1,2000}(?!\S)|[^]{1,2000}/g;

/** An address may end a bold passage. */
const withoutMark = (address: string) => address.replace(/\*+$/, '');

function findLinks(text: string): Span[] {
  if (!mayHaveLinks.test(text)) return [];
  const links = (finder ??= createFinder());
  return [...text.matchAll(parts)].flatMap(({ 0: part, index: before }) =>
    (links.match(part.replace(beside, ' ')) ?? [])
      .filter((link) => link.schema || !isSentence(link.text))
      .map(({ index, text: written, url }) => {
        const start = before + index;
        return { start, end: start + withoutMark(written).length, style: { address: withoutMark(url) } };
      }));
}

interface Span {
  start: number;
  end: number;
  /** Missing for the signs of a mark, which aren't shown. */
  style?: Omit<TextPiece, 'text'>;
}

/** The signs of a mark, and the text between them, which is bold up to its first link. */
function spansOfMark(match: RegExpExecArray, links: readonly Span[]): Span[] {
  const inner = match[1];
  if (!inner) return [];
  const start = match.index + match[0].indexOf(inner);
  const end = start + inner.length;
  const link = links.find((each) => each.start >= start && each.start < end);
  return [
    { start: match.index, end: start },
    { start, end: link?.start ?? end, style: { bold: true } },
    { start: end, end: match.index + match[0].length },
  ];
}

/** More links or marks than any real text has: they would take seconds to draw. */
const most = 500;

/** Splits a text into links, matches of `bold`, and the rest. */
export function textPieces(text: string, bold?: RegExp): TextPiece[] {
  const links = findLinks(text).slice(0, most);
  // An asterisk within an address belongs to the address.
  let read = 0;
  const words = links.map(({ start, end }) => text.slice(read, start) + '_'.repeat((read = end) - start)).join('') + text.slice(read);
  const marks = bold ? [...words.matchAll(bold)].slice(0, most).flatMap((match) => spansOfMark(match, links)) : [];

  const pieces: TextPiece[] = [];
  let at = 0;
  for (const { start, end, style } of [...marks, ...links].sort((one, other) => one.start - other.start)) {
    pieces.push({ text: text.slice(at, start) });
    if (style) pieces.push({ text: text.slice(start, end), ...style });
    at = end;
  }
  return [...pieces, { text: text.slice(at) }].filter((piece) => piece.text);
}
