import { useState } from 'react';
import { Text, View } from 'react-native';
import type { AttachmentRecord } from '@/api/AttachmentRecord';
import type { DocumentRecord } from '@/api/documents';
import { State } from '@/app/development/State';
import { socialMedia } from '@/editions/socialMedia';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { DocumentsGallery } from '@/ui/files/DocumentsGallery';
import { getFileExtension } from '@/ui/files/getFileExtension';
import { RenderFileView } from '@/ui/files/RenderFileView';
import { SocialIcon } from '@/ui/icons/SocialIcon';
import { Touchable } from '@/ui/press/Touchable';

const networks = ['globe', ...socialMedia.map(({ id }) => id)] as const;
const files = `${globalThis.location.origin}/files`;
const images = ['bridge', 'street', 'skyline', 'tower', 'river', 'model', 'tram'].map((name) => ({
  url: `${files}/feeds/${name}.webp`,
  thumb: `${files}/feeds/thumb/${name}.webp`,
  fileName: `${name}.webp`,
}));
const pdf = (folder: string): AttachmentRecord => ({
  url: `${files}/documents/${folder}/Programm.pdf`,
  thumb: `${files}/documents/${folder}/thumb.webp`,
  fileName: 'Programm.pdf',
});
const guide = {
  url: `${files}/documents/leitfaden/Leitfaden Regenwasser für Straßen & Plätze.pdf`,
  fileName: 'Leitfaden Regenwasser für Straßen & Plätze.pdf',
};
const video = { url: `${files}/videos/mulde.mp4`, thumb: `${files}/videos/mulde.webp`, fileName: 'mulde.mp4' };
const missing = (name: string) => ({ url: `${files}/missing/${name}`, fileName: name });

const stored: DocumentRecord[] = [
  { _id: '1', filename: 'Wer zahlt? 100% Förderung #2.pdf', path: 'documents/alle/Wer zahlt? 100% Förderung #2.pdf' },
  { _id: '2', filename: 'Lageplan 50%25 ?.webp', path: 'documents/tagung/Lageplan 50%25 ?.webp' },
  { _id: '3', filename: 'Die Mulde nach dem Regen.mp4', path: `${files}/videos/mulde.mp4` },
  { _id: '4', filename: 'Fehlt.pdf', path: 'Fehlt.pdf' },
];

function Stored() {
  const [opened, setOpened] = useState<DocumentRecord>();
  return (
    <>
      {stored.map((document) => (
        <Touchable key={document._id} hasText onPress={() => setOpened(document)} className="px-4">
          <Text className="font-regular text-base text-link">{document.filename}</Text>
        </Touchable>
      ))}
      {opened && <RenderFileView fileExtention={getFileExtension(opened)} document={opened} showModal onClose={() => setOpened(undefined)} />}
    </>
  );
}

export const Media = () => (
  <View className="-mx-4">
    {[1, 2, 3, 4, 5, 7].map((count) => (
      <State key={count} name={`${count} pictures`}>
        <AttachmentsGallery images={images.slice(-count)} />
      </State>
    ))}
    <State name="A tall one, and one that is being uploaded">
      <AttachmentsGallery images={[{ renderUrl: 'file://picture' }, { url: 'tower.webp' }]} />
    </State>
    <State name="A video">
      <AttachmentsGallery videos={[video]} />
    </State>
    <State name="Documents: two of one name, and one without a picture">
      <AttachmentsGallery documents={[pdf('fruehjahr'), pdf('herbst'), guide]} />
    </State>
    <State name="Documents as links, and in a chat">
      <DocumentsGallery documents={[guide]} simpleLink />
      <DocumentsGallery documents={[pdf('herbst'), guide]} />
    </State>
    <State name="As attachments">
      <AttachmentsGallery images={images.slice(0, 2)} videos={[video]} documents={[pdf('herbst'), guide]} showAsAttachment />
    </State>
    <State name="RenderFileView: one of each kind, and one that is gone">
      <Stored />
    </State>
    <State name="SocialIcon">
      {networks.map((network) => network !== 'custom' && <SocialIcon key={network} network={network} />)}
    </State>
    <State name="Files that are gone">
      <AttachmentsGallery
        images={[missing('bild.webp'), missing('bild2.webp')]}
        videos={[missing('film.mp4')]}
        documents={[missing('Satzung.pdf')]}
      />
    </State>
  </View>
);
