/** As long as the second half of a double tap or of a double press of a key may take. */
export const twice = 300;

/** A dialog lies over everything else on the page. */
const onTop = () => Array.from(document.querySelectorAll<HTMLElement>('dialog[open]')).at(-1) ?? document.body;

export function ignoreNextTap(area = onTop()) {
  const shield = document.createElement('div');
  Object.assign(shield.style, { position: 'fixed', inset: 0, zIndex: 10000 });
  shield.addEventListener('mousedown', (event) => event.preventDefault()); // whoever types in what has opened goes on
  area.append(shield);
  setTimeout(() => shield.remove(), twice);
}
