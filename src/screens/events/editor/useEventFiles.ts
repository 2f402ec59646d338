import type { EventRecord } from '@/api/EventRecord';
import { clearDraft } from '@/state/drafts/writing';
import { isUploading, type Media } from '@/state/media/media';
import { useChangedFiles } from '@/state/media/useChangedFiles';
import { store } from '@/state/store';
import { useDraftFiles } from '@/ui/writing/useDraftFiles';

/** The pictures and the document of an event while it's edited; its films stay as they are. The first picture is the title image. */
export function useEventFiles(about: string, event?: EventRecord) {
  const { images = [], documents = [] } = event ?? {};
  const owners = { title: `${about}/title`, documents: `${about}/documents` };
  const title = useChangedFiles(owners.title, { images });
  const papers = useChangedFiles(owners.documents, { documents });
  // Those of a stored event may be outdated by the next launch.
  useDraftFiles(owners.title, event ? undefined : '');
  useDraftFiles(owners.documents, event ? undefined : '');

  return {
    owners,
    hasChanged: title.hasChanged || papers.hasChanged,
    isUploading: isUploading(title.media) || isUploading(papers.media),
    /** Those of the latest event, with what was changed here. */
    read: ({ images, videos = [], documents }: Partial<Media> = {}): Media => ({ images: title.read({ images }).images, videos, documents: papers.read({ documents }).documents }),
    clear: () => Object.values(owners).forEach((owner) => store.dispatch(clearDraft(owner))),
  };
}
