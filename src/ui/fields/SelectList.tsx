import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Fade } from '@/ui/dialogs/Fade';
import { useSelectContext } from './SelectContext';

/** A list that moves down what stands below it. */
export const SelectList = ({ children }: { children: ReactNode }) => (
  <Fade shown={useSelectContext().open} className="z-50 mt-1 overflow-hidden rounded-card border border-active bg-white">
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" className="max-h-72" contentContainerClassName="px-2 py-1">
      {children}
    </ScrollView>
  </Fade>
);
