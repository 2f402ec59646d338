import { useEffect, useEffectEvent } from 'react';
import { selectDraft, write } from '@/state/drafts/writing';
import { useMedia } from '@/state/media/useMedia';
import { showResponse } from '@/state/response';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { currentDictionary } from '@/texts/textCatalogue';

const lossText = async () => (await import('@/texts/sentences/lostFiles')).lostFiles[currentDictionary().key];

/** The files of a draft. `usual` is the text that a draft begins with, so that files alone make one, too: without it, they last as long as the app. */
export function useDraftFiles(owner: string, usual?: string) {
  const dispatch = useAppDispatch();
  const media = useMedia(owner);
  const hasFiles = Object.values(media).flat().length > 0;
  const { lacksFiles } = useAppSelector((state) => selectDraft(state, owner));

  const begin = useEffectEvent(() => {
    if (usual !== undefined && !store.getState().writing[owner]) dispatch(write({ owner, text: usual }));
  });
  useEffect(() => {
    if (hasFiles) begin();
  }, [hasFiles, owner]);

  const tellLoss = useEffectEvent(async () => {
    dispatch(write({ owner, lacksFiles: undefined }));
    dispatch(showResponse({ message: await lossText() }));
  });
  useEffect(() => {
    if (lacksFiles) void tellLoss();
  }, [lacksFiles]);

  return { media, hasFiles };
}
