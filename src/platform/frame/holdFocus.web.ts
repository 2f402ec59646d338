import { oncePainted } from '@/platform/device/painted';

/** Puts the keyboard into what has just opened beside the page, and keeps the Tab key there. Returns what gives it back. */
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
    // A screen that was chosen may have taken it by then.
    oncePainted(() => {
      const { activeElement, body } = document;
      const isFree = activeElement === body || document.getElementById(id)?.contains(activeElement);
      if (isFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    });
  };
}
