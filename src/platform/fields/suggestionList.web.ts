export const suggestionList = { role: 'listbox', onMouseDown: (event: MouseEvent) => event.preventDefault() };

export function afterTap(act: () => void) {
  const isTap = document.querySelector(':active');
  if (isTap) window.addEventListener('mouseup', () => setTimeout(act), { once: true });
  else act();
}

export const bringIntoView = (id: string) => document.getElementById(id)?.scrollIntoView({ block: 'nearest' });
