import type { ReactNode } from 'react';
import { View } from 'react-native';
import { RadioGroup } from '@/ui/fields/RadioGroup';

interface Props {
  label?: string;
  multi: boolean;
  children: ReactNode;
}

export const PollOptions = ({ label, multi, children }: Props) =>
  multi ? (
    <View role="group" aria-label={label} className="gap-3">
      {children}
    </View>
  ) : (
    <RadioGroup actsAtOnce label={label} className="gap-3">
      {children}
    </RadioGroup>
  );
