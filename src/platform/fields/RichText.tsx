import { useRef, useState, type ComponentType } from 'react';
import { EnrichedTextInput, type EnrichedTextInputInstance } from 'react-native-enriched-html';
import { theme } from '@/platform/config';
import { readHtml } from '@/platform/html/readHtml';

export type TextFormat = 'bold' | 'italic' | 'underline' | 'bulletList' | 'orderedList';

export interface TextTools {
  /** The formats at the cursor. */
  active: readonly TextFormat[];
  onToggle: (format: TextFormat) => void;
}

export interface RichTextProps {
  /** The text at the start. */
  html: string;
  label: string;
  /** Not called for changes by the editor itself. */
  onChange: (html: string) => void;
  onBlur: () => void;
  Tools: ComponentType<TextTools>;
}

const toggles = {
  bold: 'toggleBold',
  italic: 'toggleItalic',
  underline: 'toggleUnderline',
  bulletList: 'toggleUnorderedList',
  orderedList: 'toggleOrderedList',
} as const satisfies Record<TextFormat, string>;

const plain = /^(p|div|h[1-6]|ul|ol|li|br|b|strong|i|em|u|ins|s|strike|del|span|a)$/;
const list = /^[uo]l$/;
const aligned = /^\s*text-align\s*:\s*(left|center|right)\s*;?\s*$/;
const coloured = /^(\s*((background-)?color\s*:[^;"'(]+(\([\d\s,.%]+\))?|font-size\s*:\s*[\d.]+px)\s*(;|$))*$/;

function keepsAttribute(element: string, name: string, value: string) {
  if (name === 'style') return element === 'span' ? coloured.test(value) : /^(p|h\d)$/.test(element) && aligned.test(value);
  return (name === 'href' && element === 'a') || /^(target|rel|data-.*)$/.test(name); // the editor loses these, but nobody sees them
}

/** Whether the editor keeps this HTML as it is. */
export function canHold(html: string) {
  const around: string[] = [];
  let isHeld = true;
  readHtml(html, {
    open(element, attributes) {
      // The editor makes one list of lists in lists, and a paragraph of each line.
      const becomesOther = list.test(element) ? around.some((each) => list.test(each)) : element === 'br' && around.includes('p');
      isHeld &&= plain.test(element) && !becomesOther && Object.entries(attributes).every(([name, value]) => keepsAttribute(element, name, value));
      around.push(element);
    },
    text() {},
    close: () => void around.pop(),
  });
  return isHeld;
}

/** Edits a text with bold words and lists, as HTML. */
export function RichText({ html, label, onChange, onBlur, Tools }: RichTextProps) {
  const editor = useRef<EnrichedTextInputInstance>(null);
  const isFocused = useRef(false);
  const [active, setActive] = useState<TextFormat[]>([]);
  const toggle = (format: TextFormat) => {
    if (!isFocused.current) editor.current?.focus(); // changes without the focus count as the editor's own
    editor.current?.[toggles[format]]();
  };

  return (
    <>
      <Tools active={active} onToggle={toggle} />
      <EnrichedTextInput
        ref={editor}
        accessibilityLabel={label}
        defaultValue={html && `<div class="text">${html}</div>`} // on iOS, a text of less than 13 characters would show its tags
        scrollEnabled={false}
        style={{ minHeight: 120, padding: 12, fontSize: 16, fontFamily: theme.FONT_PRIMARY_REGULAR, color: theme.TEXT_PRIMARY }}
        onFocus={() => {
          isFocused.current = true;
        }}
        onBlur={() => {
          isFocused.current = false;
          onBlur();
        }}
        onChangeHtml={({ nativeEvent }) => {
          const text = nativeEvent.value.replace(/^<html>\s*|\s*<\/html>$/g, '');
          if (isFocused.current) onChange(text === '<p></p>' ? '' : text);
        }}
        onChangeState={({ nativeEvent: { bold, italic, underline, unorderedList, orderedList } }) => {
          const formats = { bold, italic, underline, bulletList: unorderedList, orderedList };
          setActive((Object.keys(formats) as TextFormat[]).filter((format) => formats[format].isActive));
        }}
      />
    </>
  );
}
