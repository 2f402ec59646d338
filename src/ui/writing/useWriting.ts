import { useEffect } from 'react';
import { isSending, sendDraft, refillBar, waitingText, type SentDraft } from '@/state/drafts/sending';
import { isEmpty, selectDraft, write, type Draft } from '@/state/drafts/writing';
import { isUploading } from '@/state/media/media';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { beginningOf } from '@/ui/words/beginningOf';
import { useDraftFiles } from './useDraftFiles';

const longest = 20_000;

/**
 * The draft of an `owner`, with its files. See WritingBar.
 *
 * `Along` belongs to the text, such as a poll or the answered comment. The text ends at `limit`.
 */
export function useWriting<Along = undefined>(owner: string, limit = longest) {
  const dispatch = useAppDispatch();
  const draft = useAppSelector((state) => selectDraft(state, owner)) as Draft<Along>;
  const { media, hasFiles } = useDraftFiles(owner, '');
  const waiting = useAppSelector((state) => waitingText(state, owner));
  const isFree = isEmpty(draft, media);
  useEffect(() => {
    if (isFree && waiting !== undefined) dispatch(refillBar(owner));
  }, [isFree, waiting, owner, dispatch]);
  return {
    owner,
    ...draft,
    isLong: draft.text.length >= longest - 1,
    hasFiles,
    isUploading: isUploading(media),
    isSending: useAppSelector((state) => isSending(state, owner)),
    waiting,
    setText: (text: string) => void dispatch(write({ owner, text: beginningOf(text, limit) })),
    setAlong: (along: Along | undefined) => void dispatch(write({ owner, along })),
    /** Tells whether it was accepted. A refused draft is back in its bar by then, and the member knows why. */
    send: (how: (sent: SentDraft<Along>) => Promise<unknown>) => dispatch(sendDraft(owner, how)),
  };
}

export type Writing = Omit<ReturnType<typeof useWriting<never>>, 'along' | 'setAlong' | 'send'>;
