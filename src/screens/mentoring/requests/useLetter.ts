import { sendOnce } from '@/state/drafts/sending';
import { write } from '@/state/drafts/writing';
import { isUploading, trimMedia, type Media } from '@/state/media/media';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useDraftFiles } from '@/ui/writing/useDraftFiles';

/** A text with files from one member to another. It begins with `usual`, and is kept for `owner` until it is sent. */
export function useLetter(owner: string, usual: string) {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(({ writing }) => writing[owner]);
  const { text = usual, isSending = false } = draft ?? {};
  const { media } = useDraftFiles(owner, usual);
  return {
    isReady: !isSending && !isUploading(media),
    field: { owner, value: text, disabled: isSending, onChangeHandler: (typed: string) => void dispatch(write({ owner, text: typed })) },
    send: <Made>(how: (text: string, media: Media) => Promise<Made>, find?: () => Promise<Made | undefined>) => {
      if (!draft) dispatch(write({ owner, text }));
      return dispatch(sendOnce(owner, undefined, () => how(text, trimMedia(media)), find));
    },
  };
}
