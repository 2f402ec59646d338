import type { ReactNode } from 'react';
import { ArrowKeys } from '@/platform/press/ArrowKeys';

interface Props {
  /** The question, for screen readers. */
  label: string;
  /** A choice acts at once, such as by closing the list: the arrow keys don't choose then. */
  actsAtOnce?: boolean;
  className?: string;
  /** RadioButtons, or other rows with the role "radio". Fields may stand between them. */
  children: ReactNode;
}

export const RadioGroup = ({ label, actsAtOnce = false, ...rest }: Props) => (
  <ArrowKeys role="radiogroup" aria-label={label} choose={!actsAtOnce} {...rest} />
);
