/** As long as the second half of a double tap or of a double press of a key may take. */
export const twice = 300;

export function ignoreNextTap(area: HTMLElement = document.body) {
  const shield = document.createElement('div');
  Object.assign(shield.style, { position: 'fixed', inset: 0, zIndex: 10000 });
  area.append(shield);
  setTimeout(() => shield.remove(), twice);
}
