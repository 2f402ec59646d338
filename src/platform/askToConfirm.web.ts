import { environment } from './environment';
import type { Question } from './askToConfirm';

const look = `
.question { border: 0; border-radius: 16px; padding: 24px; width: min(320px, calc(100vw - 48px)); box-sizing: border-box;
  font: 400 16px/1.4 system-ui, sans-serif; color: ${environment.TEXT_PRIMARY}; background: ${environment.BACKGROUND};
  box-shadow: 0 12px 40px rgb(0 0 0 / 0.25); overflow-wrap: break-word; }
.question::backdrop { background: rgb(34 34 34 / 0.5); }
.question h2 { font-size: 18px; margin: 0 0 8px; }
.question p { margin: 0; white-space: pre-line; }
.question div { display: flex; flex-wrap: wrap; gap: 8px; justify-content: flex-end; margin-top: 20px; }
.question button { min-height: 44px; padding: 0 18px; border: 0; border-radius: 22px; font: inherit; font-weight: 600; cursor: pointer;
  color: ${environment.TEXT_SECONDARY}; background: transparent; }
.question button[value=yes] { color: #fff; background: ${environment.BUTTON_PRIMARY}; }`;

const element = <Name extends keyof HTMLElementTagNameMap>(name: Name, text = '') => {
  const made = document.createElement(name);
  made.textContent = text;
  return made;
};

function button(label: string, value: 'yes' | 'no') {
  const made = element('button', label);
  made.value = value;
  return made;
}

/** A browser has no such dialog of its own that fits the app: the page's top layer draws it above everything. */
export const askToConfirm = ({ title, message, confirm, dismiss }: Question) =>
  new Promise<boolean>((resolve) => {
    const dialog = element('dialog');
    const form = element('form');
    const buttons = element('div');
    form.method = 'dialog';
    dialog.className = 'question';
    dialog.setAttribute('aria-label', title);
    buttons.append(button(dismiss, 'no'), button(confirm, 'yes'));
    form.append(element('style', look), element('h2', title), ...(message ? [element('p', message)] : []), buttons);
    dialog.append(form);
    dialog.addEventListener('close', () => {
      dialog.remove();
      resolve(dialog.returnValue === 'yes');
    });
    document.body.append(dialog);
    dialog.showModal();
  });
