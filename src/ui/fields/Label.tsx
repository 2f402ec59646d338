import type { ReactNode } from 'react';
import { cn } from '@/ui/cn';
import { UITextView } from '@/ui/words/UITextView';

interface Props {
  children?: ReactNode;
  classname?: string;
}

export const Label = ({ children, classname }: Props) => (
  <UITextView selectable className={cn('mb-1 ml-3 font-regular text-sm tracking-[0.5px] text-muted', classname)}>
    {children}
  </UITextView>
);
