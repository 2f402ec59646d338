import { Suspense, useState, type ComponentProps } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { captureException } from '@/platform/device/crash';
import type { PickedFile } from '@/platform/files/PickedFile';
import { chooseFromGallery, takePhoto } from '@/platform/files/pickFiles';
import { useAppSelector } from '@/state/store';
import { selectUserIsLoading } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { unreadablePicture } from '@/texts/sentences/unreadablePicture';
import { ImagePickerModal } from '@/ui/files/ImagePickerModal';
import { imagePath } from '@/ui/files/imagePath';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { Loader } from '@/ui/frame/Loader';
import { Avatar } from '@/ui/people/Avatar';
import { Touchable } from '@/ui/press/Touchable';
import { useBusyPress } from '@/ui/press/useBusyPress';
import type { CropPhoto as Crop } from './CropPhoto';
import type { Photo } from './photo';

const CropPhoto = lazyScreen<ComponentProps<typeof Crop>>(async () => (await import('./CropPhoto')).CropPhoto);

const photoFrom = async (file: PickedFile) => (await import('./photo')).readPhoto(file);

export function ProfilePicture({ user }: { user: UserProfile }) {
  const { profile, key } = useLanguage();
  const isLoading = useAppSelector(selectUserIsLoading);
  const [isOpen, setIsOpen] = useState(false);
  const [isReading, setIsReading] = useState(false);
  const [photo, setPhoto] = useState<Photo>();

  // The picker may never say that it was closed, so nothing waits for it.
  const read = async ([file]: PickedFile[]) => {
    if (!file) return;
    setIsReading(true);
    const refuse = () => {
      throw { message: unreadablePicture[key] };
    };
    await photoFrom(file).then(setPhoto, refuse).finally(() => setIsReading(false));
  };
  const { press: take } = useBusyPress(read);
  const pickWith = (pick: () => Promise<PickedFile[]>) => () => {
    setIsOpen(false);
    void pick().then(take, captureException);
  };

  return (
    <>
      <Touchable hasText onPress={() => setIsOpen(true)} className="items-center self-center">
        {isLoading || isReading ? (
          <View className="h-[100px] w-[100px] items-center justify-center rounded-full border-2 border-surface">
            <ActivityIndicator size="large" color={theme.BUTTON_SECONDARY} />
          </View>
        ) : (
          <Avatar size={100} image={imagePath('small', user.photo)?.uri} className="border-2 border-surface" />
        )}
        <Text className="mt-1 font-heading-medium text-sm text-button">{profile.addPhotoLabel}</Text>
      </Touchable>
      <ImagePickerModal
        showModal={isOpen}
        onClose={() => setIsOpen(false)}
        onTakePhoto={pickWith(takePhoto)}
        onTakeFromGallery={pickWith(() => chooseFromGallery({ pictures: true, videos: false }))}
      />
      {photo && (
        <Suspense fallback={<Loader isLoading />}>
          <CropPhoto photo={photo} onClose={() => setPhoto(undefined)} />
        </Suspense>
      )}
    </>
  );
}
