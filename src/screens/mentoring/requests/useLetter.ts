import { isUploading, mediaActions, trimMedia, type Media } from '@/state/media/media';
import { selectMentoringState, sendLetter } from '@/state/mentoring/mentoring';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { clearDraft, write } from '@/state/writing';
import { useDraftFiles } from '@/ui/writing/useDraftFiles';

/** What a member writes to another one, with files. It begins with some usual words, and stays with `owner` until it is sent. */
export function useLetter(owner: string, usual: string) {
  const dispatch = useAppDispatch();
  const text = useAppSelector(({ writing }) => writing[owner]?.text) ?? usual;
  const { media } = useDraftFiles(owner, usual);
  const isSending = useAppSelector((state) => selectMentoringState(state).sending[owner]) ?? false;
  return {
    isReady: !isSending && !isUploading(media),
    field: { owner, value: text, disabled: isSending, onChangeHandler: (typed: string) => void dispatch(write({ owner, text: typed })) },
    send: (how: (text: string, media: Media) => Promise<void>) => {
      const send = async () => {
        await how(text, trimMedia(media));
        dispatch(clearDraft(owner));
        dispatch(mediaActions.deleteAllAttachments(owner));
      };
      return dispatch(sendLetter({ owner, send })).unwrap();
    },
  };
}
