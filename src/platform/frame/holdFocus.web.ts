import { oncePainted } from '@/platform/device/painted';

/** Moves the focus into a panel, and keeps the Tab key there. The returned function gives the focus back. */
export function holdFocus(id: string) {
  const opener = document.activeElement;
  const turn = (by: number) => {
    const stops = Array.from(document.getElementById(id)?.querySelectorAll<HTMLElement>('[tabindex="0"]') ?? []);
    const place = stops.findIndex((stop) => stop === document.activeElement);
    stops.at((place + by) % stops.length)?.focus({ preventScroll: place < 0 });
  };
  const press = (event: KeyboardEvent) => {
    if (event.key !== 'Tab' || document.querySelector('dialog[open]')) return;
    event.preventDefault();
    turn(event.shiftKey ? -1 : 1);
  };

  turn(1);
  document.addEventListener('keydown', press);
  return () => {
    document.removeEventListener('keydown', press);
    // A newly opened screen may have the focus by then.
    oncePainted(() => {
      const { activeElement, body } = document;
      const isFree = activeElement === body || document.getElementById(id)?.contains(activeElement);
      if (isFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    });
  };
}
