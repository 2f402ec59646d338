import type { Question } from './askToConfirm';
import { openOnTop } from './openOnTop';

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, className: string, ...content: (Node | string)[]) {
  const made = document.createElement(name);
  made.className = className;
  made.append(...content);
  return made;
}

function button(label: string, colour: string, onPress: () => void) {
  const made = element('button', `relative mt-2.5 min-h-[51px] w-full rounded-field px-5 py-2 font-bold text-sm tracking-[0.5px] text-white active:opacity-60 ${colour}`, label);
  made.addEventListener('click', onPress);
  return made;
}

/** Drawn by the app, since the browser's own question looks foreign. */
export const askToConfirm = ({ title, message, confirm, dismiss }: Question) =>
  new Promise<boolean>((resolve) => {
    const answer = (agreed: boolean) => {
      leave();
      dialog.remove();
      resolve(agreed);
    };
    const dialog = element(
      'dialog',
      'm-auto w-[90vw] max-w-[387px] overflow-hidden rounded-card bg-background p-0 text-text [overflow-wrap:anywhere] backdrop:bg-veil',
      element('h2', 'bg-surface px-5 py-3 text-center font-heading-bold text-base', title),
      element(
        'div',
        'px-5 pb-5 pt-2.5',
        ...(message ? [element('p', 'my-2.5 whitespace-pre-line text-center font-regular text-sm', message)] : []),
        button(confirm, 'bg-button', () => answer(true)),
        button(dismiss, 'bg-button-secondary', () => answer(false)),
      ),
    );
    dialog.setAttribute('aria-label', title);
    dialog.addEventListener('click', ({ target }) => target === dialog && answer(false)); // a tap beside the card
    document.body.append(dialog);
    const leave = openOnTop(dialog, { close: () => answer(false) });
  });
