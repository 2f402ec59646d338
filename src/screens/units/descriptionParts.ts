import { canHold } from '@/platform/fields/RichText';
import { piecesOf } from '@/platform/html/piecesOf';

export interface DescriptionPart {
  place: number;
  html: string;
  isEditable: boolean;
}

/** A description in what the editor gives back as it was, such as a text with coloured words, and what it doesn't, such as a table. */
export function partsOf(html: string) {
  const parts: DescriptionPart[] = [];
  for (const piece of piecesOf(html.trim())) {
    const last = parts.at(-1);
    const isEditable = canHold(piece);
    if (last && (last.isEditable === isEditable || !piece.trim())) last.html += piece;
    else parts.push({ place: parts.length, html: piece, isEditable });
  }
  // Below a table there is room to write on.
  if (!parts.at(-1)?.isEditable) parts.push({ place: parts.length, html: '', isEditable: true });
  return parts;
}
