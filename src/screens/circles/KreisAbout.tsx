import { Text, View } from 'react-native';
import type { KreisRecord } from '@/api/kreise';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Input } from '@/ui/fields/Input';
import type { useKeptForm } from '@/ui/fields/useKeptForm';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { photosOf } from '@/ui/files/photosOf';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { smallPhotos } from '@/ui/files/usePickedUploads';
import { Icon } from '@/ui/icons/Icon';
import { SwithComp } from './SwithComp';

interface Props {
  kreis: KreisRecord;
  /** The owner of the changed pictures. */
  owner: string;
  /** Given while an administrator edits the circle. */
  form?: ReturnType<typeof useKeptForm<{ name: string; description: string }>>;
}

/** The description, pictures and notifications of a circle. */
export function KreisAbout({ kreis, owner, form }: Props) {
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
      {form ? (
        <>
          <Input label={search.name} placeholder={search.name} value={form.values.name} error={form.errors.name} onChangeText={form.handleChange('name')} />
          <Input
            multiline
            radius={16}
            label={texts.description}
            placeholder={texts.description}
            value={form.values.description}
            onChangeText={form.handleChange('description')}
          />
          <RenderAttachments owner={owner} />
          <UploadMedia owner={owner} icon="text" text={profile.addPhotoLabel} addVideoDisabled addPDFDisabled fileOptions={smallPhotos} />
        </>
      ) : (
        <>
          {description ? (
            <View>
              <Text role="heading" aria-level={2} className="font-heading-bold text-base text-text">{texts.description}</Text>
              <Text selectable className="font-regular text-base text-text">{description}</Text>
            </View>
          ) : null}
          <AttachmentsGallery images={photosOf(kreis)} />
        </>
      )}
      {(['push', 'email', 'statistic', 'newUser'] as const).map((type) => <SwithComp key={type} kreis={kreis} type={type} />)}
    </View>
  );
}
