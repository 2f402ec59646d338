/** Cuts a text to a length. Half an emoji at the cut is left out. */
export function formatString<Text extends string | null | undefined>(maxLength: number, text: Text): Text | string {
  if (!text || text.length <= maxLength) return text;
  return `${text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '')}...`;
}
