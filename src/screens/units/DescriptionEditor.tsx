/*
 * Edits a unit's description, which partsOf splits into texts and fixed parts. Each text gets an
 * editor of its own, and each fixed part a button that takes it out. The current html of the parts
 * is kept in a ref, and a change to one of them sends the whole joined description to onChange.
 * The html prop is read at the first render only, so another description needs a new mount.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { theme } from '@/platform/config';
import { RichText, type TextFormat, type TextTools } from '@/platform/fields/RichText';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { useToolNames } from '@/texts/toolNames';
import { confirm } from '@/ui/dialogs/confirm';
import { IconButton } from '@/ui/press/IconButton';
import type { IconName } from '@/ui/icons/Icon';
import { cleanHtml } from '@/ui/words/cleanHtml';
import { HtmlPost } from '@/ui/words/HtmlPost';
import { partsOf, type DescriptionPart } from './descriptionParts';

/**
 * The order of the keys is the order of the buttons, and satisfies demands an icon for each
 * TextFormat.
 */
const tools = {
  bold: 'format-bold',
  italic: 'format-italic',
  underline: 'format-underline',
  bulletList: 'format-list-bulleted',
  orderedList: 'format-list-numbered',
} satisfies Record<TextFormat, IconName>;
const formats = Object.keys(tools) as TextFormat[];

interface Props {
  html: string;
  onChange: (html: string) => void;
  onBlur: () => void;
}

/** The editor makes paragraphs of plain lines, which would stand apart from each other then. */
const hasLines = (html: string) => /^[^<]|<div/i.test(html) && !/<p\b/i.test(html);

/** Tables and the like stand between the texts, as they are until they are taken out. */
export function DescriptionEditor({ html, onChange, onBlur }: Props) {
  const { zorvelScreen, profileBerufScreen, btn } = useLanguage();
  const spoken = useSpokenNames();
  const [parts, setParts] = useState(() => partsOf(html)); // the editor would take another text in the middle of a word
  // Kept outside the state, so that typing doesn't by itself render the editors again. It is
  // filled by index but written by place, so a part's place must be its index in the first list.
  const written = useRef(parts.map((part) => part.html));
  const change = ({ place, html: before }: DescriptionPart, text: string) => {
    // The form follows the part's html from before the editing: a part that was '<div>a</div>'
    // gets '<p>b</p>' back as '<div>b</div>'. One that already had a <p> keeps its paragraphs.
    written.current[place] = hasLines(before) ? text.replace(/<(\/?)p\b/g, '<$1div') : text;
    onChange(written.current.join(''));
  };
  const remove = async (part: DescriptionPart) => {
    if (!(await confirm({ title: profileBerufScreen.deleteConfirm, confirm: btn.ok, dismiss: btn.cancelBtn }))) return;
    // Only the list on the screen gets shorter. In written the part becomes an empty string, so
    // the places of the parts after it stay valid.
    setParts((all) => all.filter((each) => each !== part));
    change(part, '');
    // A removed part has no field that could lose the focus, so the end of the change is reported
    // here.
    onBlur();
  };
  return parts.map((part) =>
    part.isEditable ? (
      <View key={part.place} className="overflow-hidden rounded-card border border-border bg-white">
        <RichText html={cleanHtml(part.html)} label={zorvelScreen.info.replace(/:$/, '')} onChange={(text) => change(part, text)} onBlur={onBlur} Tools={Tools} />
      </View>
    ) : (
      <View key={part.place} className="flex-row items-start gap-1">
        <View className="flex-1"><HtmlPost html={part.html} fontSize={16} /></View>
        <IconButton icon="trash-can-outline" color={theme.ERROR_PRIMARY} label={spoken('remove')} onPress={() => remove(part)} />
      </View>
    ),
  );
}

/**
 * RichText receives this as a component and supplies the active formats and the toggle. Declared
 * outside the editor, it stays the same component from render to render and isn't mounted anew.
 */
function Tools({ active, onToggle }: TextTools) {
  const spoken = useToolNames();
  return (
    <View role="toolbar" className="flex-row border-b border-surface bg-background-primary">
      {formats.map((format) => (
        <IconButton
          key={format}
          icon={tools[format]}
          label={spoken(format)}
          aria-pressed={active.includes(format)}
          color={active.includes(format) ? theme.ACTIVE_INPUT : theme.ICON_BORDER}
          onPress={() => onToggle(format)}
          className={active.includes(format) ? 'bg-surface' : undefined}
        />
      ))}
    </View>
  );
}
