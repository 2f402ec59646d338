/** How long the second half of a double tap or double key press may take, in milliseconds. */
export const twice = 300;

const onTop = () => Array.from(document.querySelectorAll<HTMLElement>('dialog[open]')).at(-1) ?? document.body;

export function ignoreNextTap(area = onTop()) {
  const shield = document.createElement('div');
  Object.assign(shield.style, { position: 'fixed', inset: 0, zIndex: 10000 });
  shield.addEventListener('mousedown', (event) => event.preventDefault()); // keeps the focus in a field that has just opened
  area.append(shield);
  setTimeout(() => shield.remove(), twice);
}
