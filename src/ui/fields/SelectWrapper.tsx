import { useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { TapBeside } from '@/platform/press/TapBeside';
import { cn } from '@/ui/cn';
import { SelectContext } from './SelectContext';
import { SelectItem } from './SelectItem';
import { SelectList } from './SelectList';
import { SelectSeparator } from './SelectSeparator';
import { SelectTrigger } from './SelectTrigger';

interface Props<Value> {
  children: ReactNode;
  value?: Value;
  onValueChange?(value: Value): void;
}

/** A field with a short list under it: a wrapper around one Trigger and one List of Items. */
export function SelectWrapper<Value>({ children, value, onValueChange }: Props<Value>) {
  const [open, setOpen] = useState(false);
  const wrapper = useRef<View>(null);
  const onOpen = () => setOpen(true);
  const onClose = () => setOpen(false);

  return (
    <SelectContext value={{ open, onOpen, onClose, value, onValueChange }}>
      <View ref={wrapper} className={cn('w-full', open && 'z-50')}>
        {children}
        {open && <TapBeside of={wrapper} onTap={onClose} />}
      </View>
    </SelectContext>
  );
}

SelectWrapper.Trigger = SelectTrigger;
SelectWrapper.List = SelectList;
SelectWrapper.Item = SelectItem;
SelectWrapper.Separator = SelectSeparator;
