import { Text, View } from 'react-native';
import type { KreisRecord } from '@/api/kreise';
import { getConfig } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { Icon } from '@/ui/icons/Icon';
import { kreisPictures } from './kreisPicture';
import { SwithComp } from './SwithComp';

const { theme } = getConfig();

/** What an administrator is changing. */
export interface KreisEntries {
  name: string;
  description: string;
  error?: string;
}

interface Props {
  kreis: KreisRecord;
  /** Whose pictures are being changed. */
  owner: string;
  entries: KreisEntries | undefined;
  setEntries: (entries: KreisEntries) => void;
}

/** Description, pictures and notifications of a circle, above its members. */
export function KreisAbout({ kreis, owner, entries, setEntries }: Props) {
  const { circles, kreiseSettings: texts, profile, search } = useLanguage();
  const { description, onlyAdminsPost } = kreis;
  return (
    <View className="gap-3 px-4 py-4">
      {onlyAdminsPost && (
        <View className="flex-row items-center gap-2">
          <Icon name="information-outline" color={theme.ACTIVE_INPUT} />
          <Text className="flex-1 font-regular text-sm text-muted">{circles.readOnlyKreise}</Text>
        </View>
      )}
      {entries ? (
        <>
          <Input label={search.name} placeholder={search.name} value={entries.name} error={entries.error} onChangeText={(name) => setEntries({ ...entries, name, error: undefined })} />
          <Input
            multiline
            radius={16}
            label={texts.description}
            placeholder={texts.description}
            value={entries.description}
            onChangeText={(changed) => setEntries({ ...entries, description: changed })}
          />
          <RenderAttachments owner={owner} />
          <UploadMedia owner={owner} icon="text" text={profile.addPhotoLabel} addVideoDisabled addPDFDisabled />
        </>
      ) : (
        <>
          {description ? (
            <View>
              <Text role="heading" aria-level={2} className="font-heading-bold text-base text-text">{texts.description}</Text>
              <Text selectable className="font-regular text-base text-text">{description}</Text>
            </View>
          ) : null}
          <AttachmentsGallery images={kreisPictures(kreis)} />
        </>
      )}
      {(['push', 'email', 'statistic', 'newUser'] as const).map((type) => <SwithComp key={type} kreis={kreis} type={type} />)}
    </View>
  );
}
