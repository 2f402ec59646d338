import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage/storage';

/** The notice opens once after the sign-in, or with each start if the member wants it. */
export function useNotice() {
  const [choice, setChoice] = useState(() => storage.getString('showMapAlert'));
  const [isOpen, setOpen] = useState(choice !== 'false');
  useEffect(() => {
    if (choice === undefined) storage.set('showMapAlert', 'false');
  }, [choice]);

  const onSilence = (isSilenced: boolean) => {
    const stored = String(!isSilenced);
    storage.set('showMapAlert', stored);
    setChoice(stored);
  };
  return { isOpen, open: () => setOpen(true), onClose: () => setOpen(false), isSilenced: choice !== 'true', onSilence };
}
