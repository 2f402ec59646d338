import { useRef } from 'react';
import { Image, useWindowDimensions, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { CropZoom, type CropZoomRefType } from 'react-native-zoom-toolkit';
import { theme } from '@/platform/config';
import { answered } from '@/state/actions/watch';
import { useAppDispatch } from '@/state/store';
import { editOwnerAvatarRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { cutPhoto, type Photo } from './photo';

/** Darkens what lies outside of the round photo, up to the corners. */
const Mask = ({ size }: { size: number }) => (
  <View pointerEvents="none" className="absolute rounded-full border-[#000000a0]" style={{ inset: -size / 4, borderWidth: size / 4, borderRadius: size }} />
);

/** The photo is moved and enlarged under a round mask. The square around the mask is stored. */
export function CropPhoto({ photo, onClose }: { photo: Photo; onClose: () => void }) {
  const { imageCropper: texts, profile } = useLanguage();
  const dispatch = useAppDispatch();
  const screen = useWindowDimensions();
  const cropper = useRef<CropZoomRefType>(null);
  const size = Math.min(300, screen.width - 60, screen.height - 260);

  const choose = async () => {
    if (!cropper.current) return;
    const { address } = await cutPhoto(photo, cropper.current.crop().crop);
    await dispatch(answered(editOwnerAvatarRequest(photo.address, address)));
    onClose();
  };

  return (
    <DialogFrame title={profile.addPhotoLabel} onClose={onClose} closesBeside={false}>
      <GestureHandlerRootView style={{ alignSelf: 'center', width: size, height: size, marginVertical: 16, overflow: 'hidden' }}>
        <CropZoom ref={cropper} cropSize={{ width: size, height: size }} resolution={photo}>
          <Image accessibilityIgnoresInvertColors source={{ uri: photo.uri }} style={{ width: '100%', height: '100%' }} />
        </CropZoom>
        <Mask size={size} />
      </GestureHandlerRootView>
      <View className="px-4">
        <ButtonBackground label={texts.chooseLabel} onPress={choose} />
        <ButtonBackground label={texts.cancelLabel} background={theme.BUTTON_SECONDARY} onPress={onClose} />
      </View>
    </DialogFrame>
  );
}
