import type { ReactNode } from 'react';
import { ArrowKeys } from '@/platform/press/ArrowKeys';

interface Props {
  /** What is asked. A screen reader says it. */
  label?: string;
  /** A choice is sent, or closes the list: the arrow keys pass it by. */
  actsAtOnce?: boolean;
  className?: string;
  /** RadioButtons, or other rows with the role "radio". Fields may stand between them. */
  children: ReactNode;
}

/** Rows to choose one of. */
export const RadioGroup = ({ label, actsAtOnce = false, ...rest }: Props) => (
  <ArrowKeys role="radiogroup" aria-label={label} choose={!actsAtOnce} {...rest} />
);
