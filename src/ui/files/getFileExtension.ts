import type { DocumentRecord } from '@/api/documents';

export type FileKind = 'pdf' | 'image' | 'video' | 'audio' | 'file';

const namedInType = ['pdf', 'image', 'video', 'audio'] as const;

const kinds = new Map<string | undefined, FileKind>([
  ['pdf', 'pdf'],
  ...['jpg', 'jpeg', 'png', 'gif', 'bmp', 'webp'].map((ending) => [ending, 'image'] as const),
  ...['mp4', 'mov', 'avi', 'mkv', 'webm'].map((ending) => [ending, 'video'] as const),
  ...['mp3', 'wav', 'ogg', 'aac', 'flac'].map((ending) => [ending, 'audio'] as const),
]);

/** The file name counts only without a known type. */
export function getFileExtension({ mimetype, filename }: Pick<DocumentRecord, 'mimetype' | 'filename'>): FileKind {
  if (mimetype) return namedInType.find((kind) => mimetype.includes(kind)) ?? 'file';
  return kinds.get(filename?.split('.').pop()?.toLowerCase()) ?? 'file';
}
