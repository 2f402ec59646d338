import LinkifyIt from 'linkify-it';

export interface TextPiece {
  text: string;
  bold?: boolean;
  /** Of a link. */
  address?: string;
}

/** Marks of the form *text*, as members write them. The star of "Kolleg*innen" belongs to its word: it neither begins nor ends one. */
export const asterisks = /[\p{L}\p{N}]\*|\*(\S.{0,1000}?\S)\*(?![\p{L}\p{N}])/gu;

/** Each rule that is added later would build all of them anew. */
const createFinder = () => new LinkifyIt({ 'ftp:': null, '//': null })
  .tlds('app berlin bayern cloud club dev events hamburg koeln news online ruhr saarland team wien'.split(' '), true);
let finder: LinkifyIt | undefined;

/** Takes a moment on an old phone, and another one when it searches for the first time. */
export const prepareLinks = () => void findLinks('https://a.de a@a.de');

/** "Schön war's.Am Montag" lacks a blank, it names no page. */
const isSentence = (text: string) => /^[^/?#]*\.\p{Lu}\p{Ll}*$/u.test(text);

/** Most texts have none, and the search is slow. */
const mayHaveLinks = /[@/]|\.\p{L}/u;

/** What stands beside an address without a blank, and is no part of it. Chinese and Japanese have no blanks, nor before "http". */
const beside = /[«»“-…、。〈-】（-；]|[\u3040-\u9fff](?=http)/g;

/** Up to a blank if there is one: in a long text, the search could take half a minute. */
const parts = /[^]{1,2000}(?!\S)|[^]{1,2000}/g;

/** An address may stand at the end of a bold mark. */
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
  /** Nothing for the signs of a mark, which aren't shown. */
  style?: Omit<TextPiece, 'text'>;
}

/** A mark's signs and what stands between them, which is the pattern's group. It is bold up to the first link. */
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

/** Thousands of links or marks are nobody's text, and would take seconds to draw. */
const most = 500;

/** A text in runs: its links, what `bold` finds, and the rest. */
export function textPieces(text: string, bold?: RegExp): TextPiece[] {
  const links = findLinks(text).slice(0, most);
  // An asterisk inside an address belongs to the address.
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
