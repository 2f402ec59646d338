/** Nothing in a template is loaded or run. */
export function piecesOf(html: string) {
  const whole = document.createElement('template');
  whole.innerHTML = html;
  return Array.from(whole.content.childNodes).map((node) => {
    const piece = document.createElement('template');
    piece.content.append(node);
    return piece.innerHTML;
  });
}
