import { createContext, useContext } from 'react';

export interface BottomSheetContextValue {
  /** Whose menu it is: the id of a post, a folder, a message. */
  entry: string | undefined;
  open: boolean;
  onOpen: () => void;
  onClose: () => void;
}

export const BottomSheetContext = createContext<BottomSheetContextValue | undefined>(undefined);

export function useBottomSheetContext(): BottomSheetContextValue {
  const value = useContext(BottomSheetContext);
  if (!value) throw new Error('No Bottom Sheet context found! ');
  return value;
}
