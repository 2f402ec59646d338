import { createContext, useContext } from 'react';

export interface BottomSheetContextValue {
  /** The id of the post, folder or message that the menu belongs to. */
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
