import { useEffect, useRef } from 'react';
import { ScrollView, Text, View, type TextInput } from 'react-native';
import { focusAtEnd } from '@/platform/fields/fieldFocus';
import { EntryField } from '@/ui/fields/EntryField';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';

interface Props {
  /** The text without `uneditableValue`. */
  value: string;
  onChangeHandler: (text: string) => void;
  label: string;
  disabled?: boolean;
  /** With an owner, files can be attached: see `@/state/media/media`. */
  owner?: string;
  /** Stands before the text. */
  uneditableValue?: string;
}

/** A field of several lines. It takes the focus once it is enabled. */
export function TextField({ value, onChangeHandler, label, disabled = false, owner, uneditableValue }: Props) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (!disabled) focusAtEnd(field.current);
  }, [disabled]);

  return (
    <View className="w-full">
      <View className="rounded-card border border-border bg-background-primary p-2">
        <View className="flex-row items-start justify-between">
          {uneditableValue ? <Text className="shrink px-2 pt-2 font-medium text-base text-muted">{uneditableValue}</Text> : null}
          {owner && !disabled && <View className="ml-auto"><UploadMedia owner={owner} /></View>}
        </View>
        <EntryField
          ref={field}
          multiline
          readOnly={disabled}
          value={value}
          onChangeText={onChangeHandler}
          aria-label={label}
          className="max-h-[220px] min-h-[90px] align-top rounded-tile border-0 px-2"
        />
      </View>
      {owner && !disabled && <ScrollView keyboardShouldPersistTaps="handled" className="max-h-[200px]"><RenderAttachments owner={owner} viewType="row" /></ScrollView>}
    </View>
  );
}
