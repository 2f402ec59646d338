/*
 * Lists uploaded documents as rows that can be pressed, drawn as plain links or as cards, and
 * opens the pressed one in a PDF dialog. The only state is the opened record: a press sets it, and
 * the dialog's handler clears it, so one dialog serves the whole list. The look options pass
 * through the gallery to the card, which turns them into the box that the preview has to fill.
 */
import { useState } from 'react';
import { Text, View, type ViewStyle } from 'react-native';
import { joinAddress } from '@/api/address';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import { environment } from '@/platform/environment';
import { Picture } from '@/platform/pictures/Picture';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { PdfIcon } from '@/ui/icons/PdfIcon';
import { Touchable } from '@/ui/press/Touchable';
import { AutoSizingImage } from './AutoSizingImage';
import { encodePath } from './encodePath';
import { isFullAddress } from './imagePath';
import { mediaHeight, type MediaSize } from './mediaSizes';
import { PDFModal } from './PDFModal';

interface Look {
  /** Without a size, a card shows its picture alone. */
  size?: MediaSize;
  /**
   * Wins over `size`: the card returns its row with an 80 by 80 preview before `size` is read.
   */
  showAsAttachment?: boolean;
}

interface Props extends Look {
  documents?: AttachmentRecord[];
  /** Draws the names alone, as links. */
  simpleLink?: boolean;
}

/**
 * A full address is used as it stands. Anything else counts as a path on the public file host, and
 * is encoded before it is joined to the host.
 */
const thumbAddress = (thumb: string) => (isFullAddress(thumb) ? thumb : joinAddress(environment.PUBLIC_FILES ?? '', encodePath(thumb)));

/** Without a `box`, the picture keeps its proportions. */
function Preview({ thumb, box }: { thumb?: string; box?: ViewStyle }) {
  // Without a thumb the icon is drawn at its own size, and `box` has no effect.
  if (!thumb) return <PdfIcon />;
  const address = thumbAddress(thumb);
  if (!box) return <AutoSizingImage address={address} />;
  return (
    <View className="overflow-hidden rounded bg-background-primary" style={box}>
      <Picture address={address} keeps="top" />
    </View>
  );
}

function Card({ document: { thumb, fileName }, size, showAsAttachment = false }: Look & { document: AttachmentRecord }) {
  const { post } = useLanguage();
  if (showAsAttachment) {
    return (
      <View className="flex-row items-center gap-4">
        <Preview thumb={thumb} box={{ width: 80, height: 80 }} />
        <Text className="flex-1 font-regular text-sm text-text">{fileName}</Text>
      </View>
    );
  }
  // Without a `size` the box stays undefined, so the preview keeps the picture's proportions. "lg"
  // gives a box 150 high and is the only size that adds the name and the hint below; other sizes
  // take their height from `mediaHeight`.
  return (
    <View className={cn('w-full border border-surface bg-background-primary', !thumb && 'flex-row items-center gap-4 p-3')}>
      <Preview thumb={thumb} box={size && { width: '100%', height: size === 'lg' ? 150 : mediaHeight[size] }} />
      {size === 'lg' && (
        <View className={cn('shrink', thumb && 'px-4 py-2')}>
          <Text className="font-regular text-sm text-text">{fileName}</Text>
          <Text className="font-heading text-xs text-muted">{post.openPdf}</Text>
        </View>
      )}
    </View>
  );
}

export function DocumentsGallery({ documents = [], simpleLink = false, ...look }: Props) {
  const [opened, setOpened] = useState<AttachmentRecord>();
  // A record without an address is left out, since the dialog gets nothing but the record here and
  // would stay closed for it.
  const uploaded = documents.filter(({ url }) => url);
  if (uploaded.length === 0) return null;
  return (
    <>
      {uploaded.map((document, index) => (
        <Touchable key={index} label={document.fileName ?? 'PDF'} onPress={() => setOpened(document)} className="mb-px w-full">
          {simpleLink ? <Text className="font-heading text-sm text-link">{document.fileName}</Text> : <Card document={document} {...look} />}
        </Touchable>
      ))}
      <PDFModal showModal={opened !== undefined} file={opened} modalHandler={() => setOpened(undefined)} />
    </>
  );
}
