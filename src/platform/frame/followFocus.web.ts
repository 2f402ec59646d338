const stops = ':is(a, button, input, textarea, [tabindex="0"]):not([tabindex="-1"], :disabled)';
const firstStop = (place: Element | null) =>
  place?.isConnected ? (place.matches(stops) ? (place as HTMLElement) : place.querySelector<HTMLElement>(stops)) : undefined;

/** The last element with the focus, its parents, and the neighbours of each. */
let places: (Element | null)[] = [];

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof Element) || target.closest('dialog')) return;
  places = [];
  for (let each: Element | null = target; each; each = each.parentElement) places.push(each, each.nextElementSibling, each.previousElementSibling);
});
// A click on the page begins anew.
document.addEventListener('pointerdown', () => (places = []));

// Whoever goes by keyboard goes on there when that is gone, such as a row that was just removed. After the dialog that has asked about
// it, browsers would begin at the top of the page.
document.addEventListener('keydown', (event) => {
  const isLost = document.activeElement === document.body && places[0]?.isConnected === false && !document.querySelector('dialog[open]');
  const next = isLost && event.key === 'Tab' && places.map(firstStop).find(Boolean);
  if (!next) return;
  event.preventDefault();
  next.focus();
});
