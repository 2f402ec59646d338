import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { theme } from '@/platform/config';
import { cn } from '@/ui/cn';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import { fieldBox } from './fieldBox';
import { Label } from './Label';
import { useSelectContext } from './SelectContext';

interface Props {
  children: ReactNode;
  /** The caption above the field. A single blank keeps its room free. */
  placeholder?: string;
}

export function SelectTrigger({ children, placeholder }: Props) {
  const { open, onOpen, onClose } = useSelectContext();
  const named = placeholder?.trim() && typeof children === 'string';
  return (
    <>
      {placeholder ? <Label>{placeholder}</Label> : null}
      <Touchable
        {...(named ? { label: `${placeholder}: ${children}` } : { hasText: true })}
        aria-expanded={open}
        onPress={open ? onClose : onOpen}
        className={cn(fieldBox, open && 'border-active')}
      >
        <Text className="shrink font-regular text-base text-text">{children}</Text>
        <Icon name="chevron-down" color={theme.ICON_BORDER} />
      </Touchable>
    </>
  );
}
