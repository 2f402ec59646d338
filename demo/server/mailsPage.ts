import type { Mail } from '../data/mails';
import type { Answer } from './answers';

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const entry = ({ to, subject, text, link, at }: Mail) => `
  <article><small>${escaped(at)} · ${escaped(to)}</small><h2>${escaped(subject)}</h2><p>${escaped(text)}</p>
  ${link ? `<a href="${escaped(link)}">${escaped(link)}</a>` : ''}</article>`;

/** The association's outgoing mail, for people. */
export const mailsPage = (mails: Mail[]): Answer => ({
  status: 200,
  headers: { 'content-type': 'text/html; charset=utf-8' },
  body: `<!doctype html><meta name="viewport" content="width=device-width"><title>Mails</title>
    <style>body { font: 16px/1.5 sans-serif; max-width: 40rem; margin: 2rem auto; padding: 0 1rem } a { overflow-wrap: anywhere }</style>
    ${mails.toReversed().map(entry).join('<hr>') || 'Noch keine Post.'}`,
});
