import { useState } from 'react';
import { View } from 'react-native';
import { getConfig } from '@/platform/config';
import { RichText, type TextFormat, type TextTools } from '@/platform/fields/RichText';
import { useLanguage } from '@/texts/LanguageContext';
import { useToolNames } from '@/texts/toolNames';
import { IconButton } from '@/ui/press/IconButton';
import type { IconName } from '@/ui/icons/Icon';

const { theme } = getConfig();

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

export function DescriptionEditor({ html, ...rest }: Props) {
  const { zorvelScreen } = useLanguage();
  const [begun] = useState(html); // the editor would take another one in the middle of a word
  return (
    <View className="overflow-hidden rounded-card border border-border bg-white">
      <RichText {...rest} html={begun} label={zorvelScreen.info.replace(/:$/, '')} Tools={Tools} />
    </View>
  );
}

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
