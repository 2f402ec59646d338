import { Editor, Extension, Mark, Node } from '@tiptap/core';
import { StarterKit } from '@tiptap/starter-kit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getConfig } from '@/platform/config';
import type { RichTextProps, TextFormat } from './RichText';

const { theme } = getConfig();

/** Without whatever could run. */
function harmless(html: string) {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const element of Array.from(body.querySelectorAll('*'))) {
    if (element.matches('script, style, iframe, object, embed, form, link, meta, svg')) element.remove();
    for (const { name, value } of Array.from(element.attributes)) if (/^on|^srcdoc$/i.test(name) || /^\s*javascript:/i.test(value)) element.removeAttribute(name);
  }
  return body.firstElementChild;
}

/** Pictures and tables, which have no button here, stay as they were written elsewhere. */
const kept = (name: string, tag: string, inline: boolean) =>
  Node.create({
    name,
    inline,
    group: inline ? 'inline' : 'block',
    atom: true,
    addAttributes: () => ({ html: { rendered: false, parseHTML: (element) => element.outerHTML } }),
    parseHTML: () => [{ tag }],
    renderHTML: ({ node }) => harmless(String(node.attrs.html)) ?? ['span'],
  });

const style = { default: null, parseHTML: (element: HTMLElement) => element.getAttribute('style') };
const look = (name: string, tag: string) =>
  Mark.create({
    name,
    excludes: '',
    addAttributes: () => ({ style }),
    parseHTML: () => [{ tag: name === 'colour' ? `${tag}[style]` : tag }],
    renderHTML: ({ HTMLAttributes }) => [tag, HTMLAttributes, 0],
  });
const placed = Extension.create({ name: 'placed', addGlobalAttributes: () => [{ types: ['paragraph', 'heading'], attributes: { style } }] });
const fromElsewhere = [kept('picture', 'img', true), kept('table', 'table', false), look('colour', 'span'), look('below', 'sub'), look('above', 'sup'), placed];

const formats: TextFormat[] = ['bold', 'italic', 'underline', 'bulletList', 'orderedList'];

/** The app's own styles take the bullets and the distances from whatever isn't said to have them. */
const rules = `
.tiptap { min-height: 120px; padding: 12px; outline: none; font-family: ${theme.FONT_PRIMARY_REGULAR}; color: ${theme.TEXT_PRIMARY}; overflow-wrap: break-word }
.tiptap > * + * { margin-top: 8px }
.tiptap ul, .tiptap ol { padding-left: 24px; list-style: disc }
.tiptap ol { list-style: decimal }
.tiptap a { text-decoration: underline }
.tiptap :is(h1, h2, h3) { font-weight: bold; font-size: 1.2em }
`;

export function RichText({ html, label, onChange, onBlur, Tools }: RichTextProps) {
  const place = useRef<HTMLDivElement>(null);
  const editor = useRef<Editor>(null);
  const [active, setActive] = useState<TextFormat[]>([]);
  const tell = useEffectEvent((changed: Editor) => onChange(changed.isEmpty ? '' : changed.getHTML()));
  const leave = useEffectEvent(() => onBlur());

  const begin = useEffectEvent(() =>
    new Editor({
      element: place.current,
      content: html,
      // An empty line below a list at the end would be a change that nobody made.
      extensions: [StarterKit.configure({ trailingNode: false, link: { openOnClick: false } }), ...fromElsewhere],
      editorProps: { attributes: { role: 'textbox', 'aria-multiline': 'true', 'aria-label': label } },
      onUpdate: (event) => tell(event.editor),
      onTransaction: (event) => setActive(formats.filter((format) => event.editor.isActive(format))),
      onBlur: () => leave(),
    }));
  useEffect(() => {
    editor.current = begin();
    return () => editor.current?.destroy();
  }, []);

  const toggle = (format: TextFormat) => {
    const { view, commands } = editor.current ?? {};
    view?.focus();
    if (format === 'bold') commands?.toggleBold();
    if (format === 'italic') commands?.toggleItalic();
    if (format === 'underline') commands?.toggleUnderline();
    if (format === 'bulletList') commands?.toggleBulletList();
    if (format === 'orderedList') commands?.toggleOrderedList();
  };

  return (
    <>
      <style href="rich-text" precedence="default">{rules}</style>
      {/* The text keeps the focus: else the first letters after a press would be lost. */}
      <div onMouseDown={(event) => event.preventDefault()}><Tools active={active} onToggle={toggle} /></div>
      <div ref={place} />
    </>
  );
}
