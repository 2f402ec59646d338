import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { theme } from '@/platform/config';
import { keepsFocus } from '@/platform/fields/fieldFocus';
import { cn } from '@/ui/cn';

/** A bare text field. Other fields add the caption and the error. */
export const EntryField = ({ className, ...field }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    placeholderTextColor={theme.TEXT_SECONDARY}
    {...keepsFocus}
    {...field}
    className={cn(
      'min-h-field w-full rounded-field border border-border bg-background-primary px-4 py-2.5 font-regular text-[1rem] text-text focus:border-active',
      (field.readOnly || field.editable === false) && 'text-muted',
      className,
    )}
  />
);
