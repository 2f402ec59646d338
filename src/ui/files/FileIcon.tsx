/*
 * Draws a small tile for a stored document: a spinner while it is downloaded, else its picture,
 * else an icon for its kind. The picture's address is derived from the record on each render, and
 * the one that failed to load is remembered, which moves the tile on to the icon.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { DocumentRecord } from '@/api/documents';
import { Picture } from '@/platform/pictures/Picture';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { PdfIcon } from '@/ui/icons/PdfIcon';
import { documentAddress } from './documentAddress';
import type { FileKind } from './getFileExtension';

/**
 * PDFs are excluded because they have an icon component of their own. A kind added to `FileKind`
 * won't compile until it gets an entry here.
 */
const icons: Record<Exclude<FileKind, 'pdf'>, IconName> = { image: 'image-outline', video: 'file-video-outline', audio: 'music-note', file: 'file-document-outline' };

/** The file host keeps a picture of each film beside it. */
const stillOf = (path = '') => path.replace('/videos/', '/thumbnails/').replace('.mp4', '_thumb.jpg');

function pictureOf(kind: FileKind, { thumb, path }: DocumentRecord) {
  if (kind === 'audio' || kind === 'file') return undefined;
  if (thumb) return thumb;
  if (kind === 'image') return path;
  // A film at "/videos/a.mp4" gives "/thumbnails/a_thumb.jpg". If neither replacement matches, the
  // path comes back unchanged and would point at the film itself, so no picture is used. A PDF has
  // a picture only through its `thumb`.
  return kind === 'video' && stillOf(path) !== path ? stillOf(path) : undefined;
}

interface Props {
  fileExtention: FileKind;
  document: DocumentRecord;
  isDownloading?: boolean;
  color?: string;
}

export function FileIcon({ fileExtention: kind, document, isDownloading, color }: Props) {
  // Holds the failed address instead of a flag, so a tile that gets another document tries that
  // one's picture.
  const [missing, setMissing] = useState<string>();
  const address = documentAddress(pictureOf(kind, document));
  if (isDownloading) return <View className="h-10 w-10 justify-center"><ActivityIndicator size="large" color={color} /></View>;
  if (address && address !== missing) {
    return (
      <View className="h-10 w-10 overflow-hidden rounded bg-surface">
        <Picture address={address} onError={() => setMissing(address)} />
      </View>
    );
  }
  return kind === 'pdf' ? <PdfIcon fill={color} /> : <Icon name={icons[kind]} size={40} color={color} />;
}
