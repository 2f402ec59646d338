import type { EventRecord } from '@/api/EventRecord';
import { selectMediaState, trimMedia, type Media } from '@/state/media/media';
import { useChangedFiles } from '@/state/media/useChangedFiles';
import { store } from '@/state/store';
import { clearDraft } from '@/state/writing';

/** The title image and the document of an event while it's edited; its other pictures and its films stay as they are. */
export function useEventFiles(about: string, event?: EventRecord) {
  const { images = [], videos = [], documents = [] } = event ?? {};
  const [title, ...furtherImages] = images;
  const owners = { title: `${about}/title`, documents: `${about}/documents` };
  const both = [useChangedFiles(owners.title, { images: title && [title] }), useChangedFiles(owners.documents, { documents })];

  /** As they are by now, which may be later than the last drawing. */
  const read = (): Media => {
    const [picture, document] = [owners.title, owners.documents].map((owner) => trimMedia(selectMediaState(store.getState(), owner)));
    return { images: [...(picture?.images ?? []), ...furtherImages], videos, documents: document?.documents ?? [] };
  };
  return {
    owners,
    hasChanged: both.some((files) => files.hasChanged),
    read,
    clear: () => {
      both.forEach((files) => files.clear());
      Object.values(owners).forEach((owner) => store.dispatch(clearDraft(owner)));
    },
  };
}
