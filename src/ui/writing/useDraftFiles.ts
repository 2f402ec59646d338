import { useEffect, useEffectEvent } from 'react';
import { useMedia } from '@/state/media/useMedia';
import { showResponse } from '@/state/response';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { selectDraft, write } from '@/state/writing';
import { currentDictionary } from '@/texts/textCatalogue';

/** The files of a draft. `usual` is the text that a draft begins with, so that files alone make one, too. */
export function useDraftFiles(owner: string, usual = '') {
  const dispatch = useAppDispatch();
  const media = useMedia(owner);
  const hasFiles = Object.values(media).flat().length > 0;
  const { lacksFiles } = useAppSelector((state) => selectDraft(state, owner));

  const begin = useEffectEvent(() => {
    if (!store.getState().writing[owner]) dispatch(write({ owner, text: usual }));
  });
  useEffect(() => {
    if (hasFiles) begin();
  }, [hasFiles, owner]);

  const tellLoss = useEffectEvent(async () => {
    dispatch(write({ owner, lacksFiles: undefined }));
    const { lostFiles } = await import('@/texts/sentences/lostFiles');
    dispatch(showResponse({ message: lostFiles[currentDictionary().key] }));
  });
  useEffect(() => {
    if (lacksFiles) void tellLoss();
  }, [lacksFiles]);

  return { media, hasFiles };
}
