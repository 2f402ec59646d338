import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { cn } from '@/ui/cn';
import { Touchable } from '@/ui/press/Touchable';
import { useSelectContext } from './SelectContext';

interface Props {
  children: ReactNode;
  value: unknown;
  withSeparator?: boolean;
}

export function SelectItem({ children, value, withSeparator = true }: Props) {
  const { onValueChange, onClose } = useSelectContext();
  const choose = () => {
    onValueChange?.(value);
    onClose();
  };
  return (
    <Touchable hasText onPress={choose} className={cn('w-full p-2', withSeparator && 'border-b border-[#ddd]')}>
      <Text className="font-regular text-base text-text">{children}</Text>
    </Touchable>
  );
}
