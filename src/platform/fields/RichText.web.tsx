import { Editor, Extension, Mark, Node } from '@tiptap/core';
import { StarterKit } from '@tiptap/starter-kit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { theme } from '@/platform/config';
import type { RichTextProps, TextFormat } from './RichText';

const ofTheButtons = 'p h1 h2 h3 h4 h5 h6 ul ol li blockquote b strong i em u s strike del a br hr'.split(' ');
const furtherBoxes = 'div section article center'.split(' ');
const furtherWords = 'span font sub sup small big mark ins'.split(' ');
const held = new Set([...ofTheButtons, ...furtherBoxes, ...furtherWords, 'img']);

export function canHold(html: string) {
  const template = document.createElement('template');
  template.innerHTML = html;
  const isHeld = (element: Element) => held.has(element.localName) && /^(https?:|data:image)/i.test(element.getAttribute('src') ?? 'https:');
  return Array.from(template.content.querySelectorAll('*')).every(isHeld);
}

/** Elements and styles without a button here. They stay as others have written them. */
const further = {
  addAttributes: () => ({ element: { rendered: false, parseHTML: ({ localName }: HTMLElement) => localName } }),
};
const fromElsewhere = [
  Node.create({
    ...further,
    name: 'furtherBox',
    group: 'block',
    content: 'block+',
    parseHTML: () => furtherBoxes.map((tag) => ({ tag })),
    renderHTML: ({ node, HTMLAttributes }) => [String(node.attrs.element), HTMLAttributes, 0],
  }),
  Mark.create({
    ...further,
    name: 'furtherWords',
    excludes: '',
    parseHTML: () => furtherWords.map((tag) => ({ tag })),
    renderHTML: ({ mark, HTMLAttributes }) => [String(mark.attrs.element), HTMLAttributes, 0],
  }),
  Node.create({
    name: 'picture',
    group: 'inline',
    inline: true,
    parseHTML: () => [{ tag: 'img' }],
    renderHTML: ({ HTMLAttributes }) => ['img', HTMLAttributes],
  }),
  Extension.create({
    name: 'looks',
    addGlobalAttributes: () => [{
      types: '*',
      attributes: Object.fromEntries('align alt class color dir face height id lang size src style title width'.split(' ').map((name) => [name, { default: null }])),
    }],
  }),
];

const toggles = {
  bold: 'toggleBold',
  italic: 'toggleItalic',
  underline: 'toggleUnderline',
  bulletList: 'toggleBulletList',
  orderedList: 'toggleOrderedList',
} as const satisfies Record<TextFormat, string>;
const formats = Object.keys(toggles) as TextFormat[];

/** Removes the paragraphs that the editor puts into list entries and lines. */
const withoutOwnParagraphs = (html: string) => html.replace(/(<(li|div)\b[^>]*>)<p>((?:(?!<\/?p\b)[^])*)<\/p>(?=<\/\2>|<[uo]l)/g, '$1$3');

/** Restores the bullets and distances that the app's own styles remove. */
const rules = `
.tiptap { min-height: 120px; padding: 12px; outline: none; font-family: ${theme.FONT_PRIMARY_REGULAR}; color: ${theme.TEXT_PRIMARY}; overflow-wrap: break-word }
.tiptap > * + * { margin-top: 8px }
.tiptap ul, .tiptap ol { padding-left: 24px; list-style: disc }
.tiptap ol { list-style: decimal }
.tiptap a { text-decoration: underline }
.tiptap img { display: inline; max-width: 100%; height: auto }
.tiptap :is(h1, h2, h3) { font-weight: bold; font-size: 1.2em }
`;

export function RichText({ html, label, onChange, onBlur, Tools }: RichTextProps) {
  const place = useRef<HTMLDivElement>(null);
  const editor = useRef<Editor>(null);
  const [active, setActive] = useState<TextFormat[]>([]);
  const tell = useEffectEvent((changed: Editor) => onChange(changed.isEmpty ? '' : withoutOwnParagraphs(changed.getHTML())));
  const leave = useEffectEvent(() => onBlur());

  const begin = useEffectEvent(() =>
    new Editor({
      element: place.current,
      content: html,
      // Without these, the editor would add an empty line after a last list, and a window to each link.
      extensions: [StarterKit.configure({ trailingNode: false, link: { openOnClick: false, HTMLAttributes: { target: null, rel: null } } }), ...fromElsewhere],
      editorProps: {
        attributes: { role: 'textbox', 'aria-multiline': 'true', 'aria-label': label },
        handleDOMEvents: { keydown: (_view, { key }) => key === 'Tab' }, // left to the browser: the editor would indent a list
      },
      onUpdate: (event) => tell(event.editor),
      onTransaction: (event) => setActive(formats.filter((format) => event.editor.isActive(format))),
      onBlur: () => leave(),
    }));
  useEffect(() => {
    editor.current = begin();
    return () => editor.current?.destroy();
  }, []);

  const toggle = (format: TextFormat) => {
    editor.current?.view.focus();
    editor.current?.commands[toggles[format]]();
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
