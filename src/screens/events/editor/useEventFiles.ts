import type { EventRecord } from '@/api/EventRecord';
import { isUploading, selectMediaState, trimMedia, type Media } from '@/state/media/media';
import { useChangedFiles } from '@/state/media/useChangedFiles';
import { store } from '@/state/store';
import { clearDraft } from '@/state/writing';

/** The pictures and the document of an event while it's edited; its films stay as they are. The first picture is the title image. */
export function useEventFiles(about: string, event?: EventRecord) {
  const { images = [], documents = [] } = event ?? {};
  const owners = { title: `${about}/title`, documents: `${about}/documents` };
  const both = [useChangedFiles(owners.title, { images }), useChangedFiles(owners.documents, { documents })];

  /** The present files. Those that weren't changed here are taken from `latest`. */
  const read = (latest: Partial<Media> = {}): Media => {
    const [pictures, papers] = [owners.title, owners.documents].map((owner, place) =>
      both[place]?.hasChanged ? trimMedia(selectMediaState(store.getState(), owner)) : latest);
    return { images: pictures?.images ?? [], videos: latest.videos ?? [], documents: papers?.documents ?? [] };
  };
  return {
    owners,
    hasChanged: both.some((files) => files.hasChanged),
    isUploading: both.some(({ media }) => isUploading(media)),
    read,
    clear: () => {
      both.forEach((files) => files.clear());
      Object.values(owners).forEach((owner) => store.dispatch(clearDraft(owner)));
    },
  };
}
