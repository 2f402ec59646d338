import type { ImagePickerResult } from 'expo-image-picker';
import { Platform } from 'react-native';
import { storage } from '@/platform/storage/storage';
import type { PickedFile } from './PickedFile';

export interface GalleryOptions {
  pictures: boolean;
  videos: boolean;
  multiple?: boolean;
  owner?: string;
  /** Called on iPhones alone: they may fetch a film from the cloud for minutes after their picker has closed. */
  onOpen?: () => void;
}

/** Waits until a dialog has closed: it would close the picker, too. */
const untilDialogIsClosed = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** iOS returns the files before its picker has closed, and drops a dialog that opens then. */
async function untilPickerIsClosed<Answer>(picking: Promise<Answer>) {
  const answer = await picking;
  if (Platform.OS === 'ios') await untilDialogIsClosed(700);
  return answer;
}

const lastPart = (uri: string) => uri.split('/').pop() ?? '';

const filesOf = ({ assets }: ImagePickerResult): PickedFile[] =>
  (assets ?? []).map(({ uri, fileName, mimeType, type, fileSize }) => ({
    uri,
    name: fileName || lastPart(uri),
    type: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
    size: fileSize,
  }));

/** Android may end the app while its camera or gallery is open. The files are then kept for `owner`. */
async function pickFor(owner: string, pick: () => Promise<ImagePickerResult>) {
  try {
    storage.set('picksFor', owner);
  } catch {
    // The device is full. Photos can be taken all the same.
  }
  try {
    return filesOf(await untilPickerIsClosed(pick()));
  } finally {
    storage.delete('picksFor');
  }
}

/** Files for `owner` that were picked when the last launch was ended. */
export async function pickedBefore(owner: string): Promise<PickedFile[]> {
  if (storage.getString('picksFor') !== owner) return [];
  storage.delete('picksFor');
  const { getPendingResultAsync } = await import('expo-image-picker');
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? filesOf(result) : [];
}

/** Empty when the member takes no photo, or doesn't allow it. */
export async function takePhoto(owner = ''): Promise<PickedFile[]> {
  await untilDialogIsClosed(1000);
  const { launchCameraAsync, requestCameraPermissionsAsync } = await import('expo-image-picker');
  const { granted } = await requestCameraPermissionsAsync();
  return granted ? pickFor(owner, () => launchCameraAsync({ mediaTypes: ['images'] })) : [];
}

export async function chooseFromGallery({ pictures, videos, multiple = false, owner = '', onOpen }: GalleryOptions): Promise<PickedFile[]> {
  await untilDialogIsClosed(1000);
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const mediaTypes = (['images', 'videos'] as const).filter((kind) => (kind === 'images' ? pictures : videos));
  if (Platform.OS === 'ios') onOpen?.();
  return pickFor(owner, () => launchImageLibraryAsync({
    mediaTypes,
    allowsMultipleSelection: multiple,
    orderedSelection: true,
    shouldDownloadFromNetwork: true, // an iPhone may have moved its films to the cloud
  }));
}

export async function chooseDocument(type: 'application/pdf' | '*/*'): Promise<PickedFile | undefined> {
  await untilDialogIsClosed(500);
  const { getDocumentAsync } = await import('expo-document-picker');
  const [document] = (await untilPickerIsClosed(getDocumentAsync({ type }))).assets ?? [];
  return document && { uri: document.uri, name: document.name, type: document.mimeType ?? 'application/octet-stream', size: document.size };
}
