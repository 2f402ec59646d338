import type { Question } from './askToConfirm';
import { closeByBackButton } from './openLayers';
import { takeKeyUp } from './takeKeyUp';

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, className: string, ...content: (Node | string)[]) {
  const made = document.createElement(name);
  made.className = className;
  made.append(...content);
  return made;
}

function button(label: string, value: 'yes' | 'no', colour: string) {
  const made = element('button', `mt-2.5 min-h-[51px] w-full rounded-field px-5 py-2 font-bold text-sm tracking-[0.5px] text-white active:opacity-60 ${colour}`, label);
  made.value = value;
  return made;
}

/** A browser's own question doesn't fit the app. The page's top layer draws this one above every other dialog. */
export const askToConfirm = ({ title, message, confirm, dismiss }: Question) =>
  new Promise<boolean>((resolve) => {
    const form = element(
      'form',
      'px-5 pb-5 pt-2.5',
      ...(message ? [element('p', 'my-2.5 whitespace-pre-line text-center font-regular text-sm', message)] : []),
      button(confirm, 'yes', 'bg-button'),
      button(dismiss, 'no', 'bg-button-secondary'),
    );
    form.method = 'dialog';
    const dialog = element(
      'dialog',
      'm-auto w-[90vw] max-w-[387px] overflow-hidden rounded-card bg-background p-0 text-text [overflow-wrap:anywhere] backdrop:bg-veil',
      element('h2', 'bg-surface px-5 py-3 text-center font-heading-bold text-base', title),
      form,
    );
    dialog.setAttribute('aria-label', title);
    const forgetLayer = closeByBackButton(() => dialog.close());
    dialog.addEventListener('cancel', takeKeyUp);
    // A held key and the second tap of a double tap belong to what has opened the question.
    dialog.addEventListener('keydown', (event) => {
      if (event.repeat) event.preventDefault();
    });
    dialog.addEventListener('click', (event) => {
      if (event.detail > 1) event.preventDefault();
      else if (event.target === dialog) dialog.close(); // beside the card
    });
    dialog.addEventListener('close', () => {
      forgetLayer();
      dialog.remove();
      resolve(dialog.returnValue === 'yes');
    });
    document.body.append(dialog);
    dialog.showModal();
  });
