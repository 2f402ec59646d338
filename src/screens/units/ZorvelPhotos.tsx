/*
 * Shows the photos of a unit as a gallery or, once there is an owner, as attachments that can be
 * changed and added to. The list and the upload button get the same owner, which ties them
 * together.
 */
import { View } from 'react-native';
import type { ZorvelRecord } from '@/api/zorvel';
import { useLanguage } from '@/texts/LanguageContext';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { photosOf } from '@/ui/files/photosOf';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { smallPhotos } from '@/ui/files/usePickedUploads';

interface Props {
  unit: ZorvelRecord;
  /** The owner of the files while they are edited. */
  owner?: string;
  onDrag: (isDragged: boolean) => void;
}

export function ZorvelPhotos({ unit, owner, onDrag }: Props) {
  // Stands before the early return, because a hook has to run in both modes.
  const { profile } = useLanguage();
  if (!owner) return <AttachmentsGallery images={photosOf(unit)} />;
  return (
    <View>
      <RenderAttachments owner={owner} onDrag={onDrag} />
      <UploadMedia owner={owner} icon="text" text={profile.addPhotoLabel} addPDFDisabled addVideoDisabled fileOptions={smallPhotos} />
    </View>
  );
}
