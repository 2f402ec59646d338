import { beginningOf } from './beginningOf';

export function formatString<Text extends string | null | undefined>(maxLength: number, text: Text): Text | string {
  if (!text || text.length <= maxLength) return text;
  return `${beginningOf(text, maxLength)}...`;
}
