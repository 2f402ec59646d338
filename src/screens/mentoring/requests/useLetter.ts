import { useState } from 'react';
import { isUploading, mediaActions } from '@/state/media/media';
import { useMedia } from '@/state/media/useMedia';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { clearDraft, selectDraft, write } from '@/state/writing';

/**
 * What a member writes to another one, with files. It begins with some usual words, and stays with `owner` until it is
 * sent and `clear` is called.
 */
export function useLetter(owner: string, usual: string) {
  const dispatch = useAppDispatch();
  const written = useAppSelector((state) => selectDraft(state, owner)).text;
  const media = useMedia(owner);
  const [isChanged, setIsChanged] = useState(written !== '');
  return {
    owner,
    text: isChanged ? written : usual,
    media,
    isUploading: isUploading(media),
    setText: (text: string) => {
      setIsChanged(true);
      dispatch(write({ owner, text }));
    },
    clear: () => {
      dispatch(clearDraft(owner));
      dispatch(mediaActions.deleteAllAttachments(owner));
    },
  };
}
