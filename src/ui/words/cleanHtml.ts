import { readHtml } from '@/platform/html/readHtml';
import { linkInHtml } from './openLink';

const words = (text: string) => new Set(text.split(' '));

const allowed = words(
  'a abbr address article aside b big blockquote br caption center cite code col colgroup dd del details dfn div dl dt em figcaption figure font ' +
    'footer h1 h2 h3 h4 h5 h6 header hr i img ins kbd li main mark nav ol p pre q s samp section small span strike strong sub summary sup table ' +
    'tbody td tfoot th thead time tr tt u ul var wbr',
);
/** These elements lose their content, too. Of all other unknown ones it stays. */
const leftOut = words(
  'applet audio base button canvas embed frame frameset iframe input link math meta noembed noframes object option param plaintext script select ' +
    'style svg template textarea title video xmp',
);
const empty = words('br col hr img wbr');
const plainAttributes = words(
  'align alt bgcolor border cellpadding cellspacing class color colspan datetime dir face height id lang rowspan size span start title type valign value width',
);

const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;');

const leadsToPlace = (address = '') => /^#./.test(address);

function pictureOf(address: string) {
  const text = address.replace(/[\u0000-\u001f\u007f]+/g, '').trim().replace(/^\/\//, 'https://');
  return /^(https?:\/\/|data:image\/(png|gif|jpe?g|webp|avif|bmp)[;,])/i.test(text) ? text : undefined;
}

/** Ends at the first quotation mark or bracket that isn't closed. */
const wellFormed = /^(?:[^"'(]|"[^"]*"|'[^']*'|\((?:[^"')]|"[^"]*"|'[^']*')*\))*/;
const declarations = /(?:[^;"'()]|"[^"]*"|'[^']*'|\((?:[^"')]|"[^"]*"|'[^']*')*\))+/g;
const dangerous = /\\|@|expression|javascript|behaviou?r|binding|^\s*position\s*:/i;

function isHarmless(declaration: string) {
  const pictures = [...declaration.matchAll(/url\(\s*["']?([^"')]*)/gi)];
  return !dangerous.test(declaration) && pictures.every(([, address]) => pictureOf(address ?? ''));
}

/** A longer style would take the patterns seconds. */
const longestStyle = 5000;

function styleOf(style: string) {
  const [readable = ''] = wellFormed.exec(style.slice(0, longestStyle).replace(/\/\*[^]*?\*\//g, '')) ?? [];
  return (readable.match(declarations) ?? []).filter((each) => each.trim() && isHarmless(each)).join(';') || undefined;
}

function valueOf(element: string, name: string, value: string) {
  if (name === 'style') return styleOf(value);
  if (name === 'href' && element === 'a') return leadsToPlace(value) ? value : linkInHtml(value);
  if (name === 'name' && element === 'a') return value; // the name of a place in the text
  if (name === 'src' && element === 'img') return pictureOf(value);
  return plainAttributes.has(name) ? value : undefined;
}

function openingTag(element: string, attributes: Record<string, string>) {
  const kept = Object.entries(attributes).flatMap(([name, given]) => {
    const value = valueOf(element, name, given);
    return value === undefined ? [] : [` ${name}="${escape(value)}"`];
  });
  if (element === 'a' && leadsToPlace(attributes.href)) kept.push(' target="_self"');
  return `<${element}${kept.join('')}>`;
}

/**
 * Makes HTML of others safe: only known elements and attributes stay, among them tables, pictures and inline styles. Nothing in it can run,
 * load a page, send a form or cover the app.
 */
export function cleanHtml(html: string) {
  let clean = '';
  let depthLeftOut = 0;
  readHtml(html, {
    open(element, attributes) {
      if (depthLeftOut > 0 || leftOut.has(element)) depthLeftOut += 1;
      else if (allowed.has(element)) clean += openingTag(element, attributes);
    },
    text(text) {
      if (depthLeftOut === 0) clean += escape(text);
    },
    close(element) {
      if (depthLeftOut > 0) depthLeftOut -= 1;
      else if (allowed.has(element) && !empty.has(element)) clean += `</${element}>`;
    },
  });
  return clean;
}

/** On a page as high as its content, this would grow for ever. */
const heightOfWindow = /(\d)[sld]?v(h|b|min|max)\b/gi;

/** The style sheets of a text, for a page of its own that loads nothing but pictures. */
export function stylesOf(html: string) {
  let styles = '';
  let isRule = false;
  readHtml(html, {
    open(element, { media = 'all' }) {
      isRule = element === 'style';
      if (isRule) styles += `<style media="${escape(media)}">`;
    },
    text(text) {
      if (isRule) styles += text.replace(/[<\\]/g, '').replace(heightOfWindow, '$1px');
    },
    close(element) {
      if (element === 'style') styles += '</style>';
      isRule = false;
    },
  });
  return styles;
}
