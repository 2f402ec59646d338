import { useEffect, useEffectEvent } from 'react';
import Sortable from 'react-native-sortables';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { mediaActions } from '@/state/media/media';
import { useAppDispatch } from '@/state/store';
import { ColumnImage } from './attachmentTiles';

interface Props {
  owner: string;
  images: AttachmentRecord[];
  /** The list around the photos must not scroll during a drag. */
  onDrag: (isDragged: boolean) => void;
}

/** The photos, to be sorted by a long press and a drag. */
export function PhotoGrid({ owner, images, onDrag }: Props) {
  const dispatch = useAppDispatch();
  const letGo = useEffectEvent(() => onDrag(false));
  useEffect(() => () => letGo(), []); // the drag may never end
  return (
    <Sortable.Grid
      columns={3}
      rowGap={5}
      data={images}
      keyExtractor={({ key = '' }) => key}
      renderItem={({ item, index }) => <ColumnImage owner={owner} file={item} i={index} />}
      dragActivationDelay={300}
      onDragStart={() => onDrag(true)}
      onDragEnd={({ data: order }) => {
        dispatch(mediaActions.setAttachments({ owner, type: 'images', order }));
        onDrag(false);
      }}
    />
  );
}
