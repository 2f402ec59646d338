import { useEffect, useEffectEvent } from 'react';
import Sortable from 'react-native-sortables';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { mediaActions } from '@/state/media/media';
import { useAppDispatch } from '@/state/store';
import { ColumnImage } from './attachmentTiles';

interface Props {
  owner: string;
  images: AttachmentRecord[];
  /** While a photo is dragged, nothing scrolls. */
  onDrag: (isDragged: boolean) => void;
}

/** The photos in their order, which a long press and a drag change. */
export function PhotoGrid({ owner, images, onDrag }: Props) {
  const dispatch = useAppDispatch();
  const letGo = useEffectEvent(() => onDrag(false));
  useEffect(() => () => letGo(), []); // a drag that is never finished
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
