import type { HtmlReader } from './readHtml';

function readNode(node: Node, reader: HtmlReader) {
  if (node instanceof Text) reader.text(node.data);
  if (!(node instanceof Element)) return;
  reader.open(node.localName, Object.fromEntries(Array.from(node.attributes, ({ name, value }) => [name, value])));
  node.childNodes.forEach((child) => readNode(child, reader));
  reader.close(node.localName);
}

/** Nothing in such a document is loaded or run. */
export const readHtml = (html: string, reader: HtmlReader) => readNode(new DOMParser().parseFromString(html, 'text/html').documentElement, reader);
