import { createContext, useContext } from 'react';

export interface SelectContextValue {
  open: boolean;
  onOpen: () => void;
  onClose: () => void;
  value: unknown;
  onValueChange?(value: unknown): void;
}

export const SelectContext = createContext<SelectContextValue | null>(null);

export function useSelectContext() {
  const context = useContext(SelectContext);
  if (!context) throw new Error('The pieces of a select stand inside a SelectWrapper.');
  return context;
}
