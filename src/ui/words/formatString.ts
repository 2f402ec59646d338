/** Leaves out half an emoji at the cut. */
export function formatString<Text extends string | null | undefined>(maxLength: number, text: Text): Text | string {
  if (!text || text.length <= maxLength) return text;
  return `${text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '')}...`;
}
