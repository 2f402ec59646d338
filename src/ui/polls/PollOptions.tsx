import type { ReactNode } from 'react';
import { ArrowKeys } from '@/platform/press/ArrowKeys';

interface Props {
  label?: string;
  multi: boolean;
  children: ReactNode;
}

export const PollOptions = ({ label, multi, children }: Props) => (
  <ArrowKeys role={multi ? 'group' : 'radiogroup'} aria-label={label} choose={false} className="gap-3">{children}</ArrowKeys>
);
