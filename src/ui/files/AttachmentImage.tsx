import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { theme } from '@/platform/config';
import { Picture } from '@/platform/pictures/Picture';
import { Icon } from '@/ui/icons/Icon';
import { PdfIcon } from '@/ui/icons/PdfIcon';
import { postImagePath } from './imagePath';

interface Props {
  file: AttachmentRecord;
  type: 'image' | 'document' | 'file';
}

export function AttachmentImage({ file: { renderUrl, url, mimetype }, type }: Props) {
  const isPicture = type === 'image' || mimetype?.includes('image') || renderUrl;
  const address = renderUrl ?? postImagePath('full', url)?.uri;
  if (isPicture) return address ? <Picture address={address} keeps="all" /> : null;
  return type === 'document' ? <PdfIcon /> : <Icon name="file-document-outline" size={40} color={theme.ACTIVE_INPUT} />;
}
